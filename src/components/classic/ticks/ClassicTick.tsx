import type { MouseEventHandler } from 'react';
import { Checkbox } from '@/kit/Checkbox';
import type { ColorName } from '@/kit/colors';

export interface ClassicTickProps {
  value: boolean;
  onChange: (value: boolean) => void;
  /** Some of what it stands for is ticked; the first press takes that away. */
  isIndeterminate?: boolean | undefined;
  disabled?: boolean | undefined;
  loading?: boolean | undefined;
  required?: boolean | undefined;
  name?: string | undefined;
  borderColor?: ColorName | undefined;
  /** Called once for a press, on the box or on its text. */
  onClick?: MouseEventHandler<HTMLInputElement> | undefined;
  'aria-label'?: string | undefined;
}

export function ClassicTick({
  value,
  onChange,
  isIndeterminate,
  borderColor,
  ...props
}: ClassicTickProps) {
  return (
    <Checkbox
      {...props}
      className={borderColor && `border-color-${borderColor}`}
      checked={value}
      indeterminate={isIndeterminate}
      onChange={({ target }) => onChange(!isIndeterminate && target.checked)}
    />
  );
}
