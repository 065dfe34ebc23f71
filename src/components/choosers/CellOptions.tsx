import { useEffect, useEffectEvent, useState } from 'react';
import type { FieldControl } from '@/kit/form/Field';
import { RadioGroup } from '@/kit/form/RadioGroup';
import { translate } from '../forms.texts';

interface CellOptionsProps extends FieldControl<string> {
  /** Which regions are open to the person who signs up. */
  getUserCells: () => Promise<string[]>;
}

const labels = { eu: 'CELL.EU', us: 'CELL.US', rotw: 'CELL.ROTW' } as const;

/** The region whose data centres serve a new account. A single one is chosen at once. */
export function CellOptions({ getUserCells, ...control }: CellOptionsProps) {
  const [cells, setCells] = useState(['eu']);
  const load = useEffectEvent(async () => {
    const open = await getUserCells().catch(() => undefined);
    const [only, ...others] = open ?? cells;
    const isOnly = only !== undefined && others.length === 0;
    if (open) setCells(isOnly ? open : [...open, 'rotw']);
    if (isOnly) control.onChange(only);
  });
  useEffect(() => void load(), []);

  const options = cells.map((cell) => ({
    value: cell,
    title: cell in labels ? translate(labels[cell as keyof typeof labels]) : cell,
  }));
  return <RadioGroup {...control} options={options} />;
}
