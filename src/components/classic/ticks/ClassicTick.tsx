import { Checkbox } from '@/kit/Checkbox';

export interface ClassicTickProps {
  value: boolean;
  onChange: (value: boolean) => void;
  /** Some of what it stands for is ticked; the first press takes that away. */
  isIndeterminate?: boolean | undefined;
  disabled?: boolean | undefined;
  loading?: boolean | undefined;
  required?: boolean | undefined;
  name?: string | undefined;
  'aria-label'?: string | undefined;
}

export function ClassicTick({ value, onChange, isIndeterminate, ...props }: ClassicTickProps) {
  return (
    <Checkbox
      {...props}
      checked={value}
      indeterminate={isIndeterminate}
      onChange={({ target }) => onChange(!isIndeterminate && target.checked)}
    />
  );
}
