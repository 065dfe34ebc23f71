import type { ChangeEvent } from 'react';
import { Checkbox } from '../Checkbox';
import { tickPart } from './gridParts';

interface TickCellProps {
  name: string;
  checked: boolean;
  indeterminate?: boolean | undefined;
  /** Those of the rows are heard further up. */
  onChange?: (event: ChangeEvent<HTMLInputElement>) => void;
}

/** The box that selects a row, or all of them. */
export function TickCell({ name, checked, indeterminate, onChange }: TickCellProps) {
  return (
    <div {...tickPart} className="tvx-table-tick">
      <Checkbox
        aria-label={name}
        checked={checked}
        indeterminate={indeterminate}
        onChange={onChange}
      />
    </div>
  );
}

/** Keeps the columns in line. */
export const NoTickCell = () => <div {...tickPart} className="tvx-table-tick" />;
