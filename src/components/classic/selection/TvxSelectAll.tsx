import { SelectAll } from '@/kit/selectable/SelectAll';
import { useSelection } from '@/kit/selectable/SelectableList';

/** Unlike the kit's, it takes the ticks of disabled items away too. */
export function TvxSelectAll() {
  const selection = useSelection();
  return <SelectAll onChange={({ target }) => target.checked || selection.uncheckAll()} />;
}
