import type { ComponentProps } from 'react';
import type { Checkbox } from '../Checkbox';

type ItemId = string | number;

type ItemProps = Omit<ComponentProps<typeof Checkbox>, 'id' | 'checked' | 'disabled' | 'onChange'>;

/** An item as its list reports it, with whatever else its check box was given. */
export interface ListedItem extends ItemProps {
  id: ItemId;
  /** What its check box stands for. */
  item?: unknown;
  checked: boolean;
  disabled: boolean;
}

export type Selection = ReturnType<typeof createSelection>;

/** What is checked in a list whose check boxes stand anywhere below it. */
export function createSelection() {
  // Numbered items come first, the others in the order in which they came.
  const items: Record<string, ListedItem> = {};
  const readers = new Set<() => void>();
  const all = { isChecked: false, isMixed: false };
  let isCounted = true;

  function changed(): void {
    isCounted = false;
    for (const read of readers) read();
  }

  function counted() {
    if (isCounted) return all;
    isCounted = true;
    const listed = Object.values(items);
    const count = listed.filter(({ checked }) => checked).length;
    all.isMixed = count > 0 && count < listed.length;
    // While only some are checked, the next press does the opposite of the last one.
    if (!all.isMixed) all.isChecked = count > 0;
    return all;
  }

  return {
    subscribe(reader: () => void) {
      readers.add(reader);
      return () => void readers.delete(reader);
    },
    report: () => Object.values(items).map((item) => ({ ...item })),
    isChecked: (id: ItemId) => items[id]?.checked,
    areAllChecked: () => counted().isChecked,
    isMixed: () => counted().isMixed,

    /** Returns how the item leaves again. */
    add(id: ItemId): () => void {
      if (items[id]) throw new Error('Duplicate ID in selectableList');
      items[id] = { id, checked: false, disabled: false };
      changed();
      return () => {
        delete items[id];
        changed();
      };
    },
    change(id: ItemId, change: Partial<ListedItem>): void {
      Object.assign(items[id] ?? {}, change);
      changed();
    },
    /** Tells nobody: the next report has it. */
    describe(id: ItemId, props: ItemProps): void {
      Object.assign(items[id] ?? {}, props);
    },
    /** Until an item changes. */
    markMixed(isMixed: boolean): void {
      counted().isMixed = isMixed;
      for (const read of readers) read();
    },
    /** Disabled items keep their state. */
    checkAll(checked: boolean): void {
      for (const item of Object.values(items)) if (!item.disabled) item.checked = checked;
      all.isChecked = checked;
      changed();
    },
    /** Disabled ones too. */
    uncheckAll(): void {
      for (const item of Object.values(items)) item.checked = false;
      changed();
    },
  };
}
