import {
  type ComponentProps,
  createContext,
  type ReactNode,
  useCallback,
  useEffect,
  useRef,
} from 'react';
import { SelectableList, useSelection } from '@/kit/selectable/SelectableList';
import type { ListedItem } from '@/kit/selectable/selection';
import { rootScope } from '@/platform/rootScope';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** Classic lists forget what is selected in them. */
    CleanListSelection: [];
  }
}

interface TvxSelectableListProps<Item> {
  /** Receives the selected items in the order in which they were selected. */
  onSelectionChange?: ((selectedItems: Item[]) => void) | undefined;
  /** Its `uncheckAll` clears the selection. */
  ref?: ComponentProps<typeof SelectableList>['ref'];
  children?: ReactNode;
}

/** Lets `TvxSelectAll` select in the order of the list, not in that of earlier ticks. */
export const ForgetOrder = createContext(() => {});

/** The list of classic screens around `SelectItemCheckbox` and `TvxSelectAll`. */
export function TvxSelectableList<Item>({
  onSelectionChange,
  ref,
  children,
}: TvxSelectableListProps<Item>) {
  const selected = useRef<unknown[]>([]);
  function tell(listed: ListedItem[]) {
    const checked = new Set(listed.filter((one) => one.checked).map(({ item }) => item));
    const before = selected.current.filter((item) => checked.delete(item));
    selected.current = [...before, ...checked];
    onSelectionChange?.(selected.current as Item[]);
  }
  const forgetOrder = useCallback(() => {
    selected.current = [];
  }, []);
  return (
    <SelectableList ref={ref} onChange={tell}>
      <ClearedByEvent />
      <ForgetOrder value={forgetOrder}>{children}</ForgetOrder>
    </SelectableList>
  );
}

function ClearedByEvent() {
  const { uncheckAll } = useSelection();
  useEffect(() => rootScope.$on('CleanListSelection', uncheckAll), [uncheckAll]);
  return null;
}
