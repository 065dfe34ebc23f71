/*
 * Registers a check box with the selection around it and draws the state that the selection holds.
 * Props flow in through layout effects, and ticks through onChange.
 */
import { type ComponentProps, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Checkbox } from '../Checkbox';
import { useSelection } from './SelectableList';

interface SelectCheckboxItemProps
  extends Omit<ComponentProps<typeof Checkbox>, 'id' | 'indeterminate'> {
  /** Unique in its list. */
  id?: string | number | undefined;
  /** What it stands for; the list reports it. */
  item?: unknown;
}

let lastId = 0;

/** The check box of an item, anywhere inside its `SelectableList`. */
export function SelectCheckboxItem({
  id,
  item,
  checked = false,
  disabled = false,
  onChange,
  ...props
}: SelectCheckboxItemProps) {
  const selection = useSelection();
  // Taken once per mounted item, so the key stays the same over renders.
  const [ownId] = useState(() => ++lastId);
  const key = id ?? ownId;
  const isChecked = useSyncExternalStore(
    selection.subscribe,
    () => selection.isChecked(key) ?? checked,
  );
  // Must stay the first effect: effects run in order, and the later ones write to the entry under
  // this key.
  useLayoutEffect(() => selection.add(key), [selection, key]);
  useLayoutEffect(() => selection.describe(key, props));
  // Kept apart from item and disabled, so that a change of those does not undo the user's tick.
  useLayoutEffect(() => selection.change(key, { checked }), [selection, key, checked]);
  useLayoutEffect(
    () => selection.change(key, { item, disabled }),
    [selection, key, item, disabled],
  );
  return (
    <Checkbox
      {...props}
      id={id === undefined ? undefined : String(id)}
      checked={isChecked}
      disabled={disabled}
      onChange={(event) => {
        selection.change(key, { checked: event.target.checked });
        onChange?.(event);
      }}
    />
  );
}
