import { type ComponentProps, useEffect, useSyncExternalStore } from 'react';
import { Box } from '../Box';
import { Checkbox } from '../Checkbox';
import { translate } from '../kit.texts';
import { Label } from '../Label';
import { useSelection } from './SelectableList';

interface SelectAllProps extends ComponentProps<typeof Checkbox> {
  /** Given, it checks all items or none whenever it changes. */
  checked?: boolean | undefined;
  /** Given, it marks some as checked until an item changes. */
  indeterminate?: boolean | undefined;
}

/** Checks all items of its `SelectableList` that can be checked, or none. */
export function SelectAll({ checked, indeterminate, onChange, ...props }: SelectAllProps) {
  const selection = useSelection();
  const isChecked = useSyncExternalStore(selection.subscribe, selection.areAllChecked);
  const isMixed = useSyncExternalStore(selection.subscribe, selection.isMixed);
  // The items are there by then.
  useEffect(() => {
    if (checked !== undefined) selection.checkAll(checked);
  }, [selection, checked]);
  useEffect(() => {
    if (indeterminate !== undefined) selection.markMixed(indeterminate);
  }, [selection, indeterminate]);
  return (
    <Box Component="label" alignItems="center" justifyContent="flex-end" gap="xs">
      <Checkbox
        {...props}
        checked={isChecked}
        indeterminate={isMixed}
        onChange={(event) => {
          selection.checkAll(event.target.checked);
          onChange?.(event);
        }}
      />
      <Label color="medium-gray">
        {translate(isChecked ? 'KIT.DESELECT_ALL' : 'KIT.SELECT_ALL')}
      </Label>
    </Box>
  );
}
