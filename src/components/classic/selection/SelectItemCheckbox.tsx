/*
 * Ties a check box of the kit's selectable list to one item and reports a change as that item with
 * its new ticked state, leaving the selection itself to the list around it.
 */
import { SelectCheckboxItem } from '@/kit/selectable/SelectCheckboxItem';

interface SelectItemCheckboxProps<Item> {
  item: Item;
  isDisabled?: boolean | undefined;
  onSelectionChange?: ((item: Item, isSelected: boolean) => void) | undefined;
  'aria-label'?: string | undefined;
}

export function SelectItemCheckbox<Item>({
  item,
  isDisabled,
  onSelectionChange,
  ...props
}: SelectItemCheckboxProps<Item>) {
  return (
    <SelectCheckboxItem
      item={item}
      disabled={isDisabled}
      onChange={({ target }) => onSelectionChange?.(item, target.checked)}
      {...props}
    />
  );
}
