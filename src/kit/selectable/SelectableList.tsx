import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
} from 'react';
import { latestLifetime, runAfter, useLifetime } from '@/platform/lifetime';
import { createSelection, type ListedItem, type Selection } from './selection';

interface SelectableListProps {
  /** Receives all items once the selection rests. */
  onChange?: ((items: ListedItem[]) => void) | undefined;
  /** Lets the screen around the list clear its selection. */
  ref?: Ref<Pick<Selection, 'uncheckAll'>> | undefined;
  children?: ReactNode;
}

const REPORT_PAUSE = 100;

const SelectionContext = createContext<Selection | null>(null);

/** Joins the check boxes below it, wherever they stand, with their "Select All". */
export function SelectableList({ onChange, ref, children }: SelectableListProps) {
  const [selection] = useState(createSelection);
  useImperativeHandle(ref, () => selection);
  const lifetime = useLifetime();
  const report = useEffectEvent(() => onChange?.(selection.report()));
  useEffect(() => {
    const restartPause = latestLifetime(lifetime);
    const wait = () => runAfter(REPORT_PAUSE, report, restartPause());
    wait();
    return selection.subscribe(wait);
  }, [selection, lifetime]);
  return <SelectionContext value={selection}>{children}</SelectionContext>;
}

/** The selection of the list around a component, or one of its own. */
export function useSelection(): Selection {
  const list = use(SelectionContext);
  const [own] = useState(createSelection);
  useEffect(() => {
    if (list) return;
    console.log('%c missing SelectableListComponent', 'color: red; font-size: 18px;');
  }, [list]);
  return list ?? own;
}
