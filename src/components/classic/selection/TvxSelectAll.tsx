import { use } from 'react';
import { SelectAll } from '@/kit/selectable/SelectAll';
import { useSelection } from '@/kit/selectable/SelectableList';
import { ForgetOrder } from './TvxSelectableList';

/** Unlike the kit's, it takes the ticks of disabled items away too. */
export function TvxSelectAll() {
  const selection = useSelection();
  const forgetOrder = use(ForgetOrder);
  return (
    <SelectAll
      onChange={({ target }) => {
        forgetOrder();
        selection.uncheckAll();
        if (target.checked) selection.checkAll(true);
      }}
    />
  );
}
