import { useId } from 'react';
import { Box } from '../Box';
import { listKeys } from '../listKeys';
import { findOption, type SelectGroup } from './option';
import { SelectOptions } from './SelectOptions';
import './Select.css';

interface OptionListProps {
  groups: SelectGroup[];
  value?: string | undefined;
  onChange: (value: string) => void;
  /** The hint of the filter field; without it there is none. */
  filterPlaceholder?: string | undefined;
  /** Stands there until somebody types; only what matches is listed then. */
  searchHint?: string | undefined;
  'aria-label': string;
}

const OPTION = 'input[type="radio"]';

/** The options of a select that stand open, in a popup of their own. */
export function OptionList({ groups, value, onChange, ...options }: OptionListProps) {
  const name = useId();
  return (
    <Box
      flexDirection="column"
      className="tvx-option-list"
      onKeyDown={(event) => listKeys(event, OPTION)}
      // Also when the chosen option is chosen once more.
      onClick={({ target }) => {
        const option = target as HTMLInputElement;
        if (option.matches(OPTION)) onChange(option.value);
      }}
    >
      <SelectOptions
        {...options}
        name={name}
        groups={groups}
        selected={value === undefined ? undefined : findOption(value, groups)}
        setSelected={() => {}}
      />
    </Box>
  );
}
