/*
 * Hands the selected rows to `deleteMany` and then brings the page in line with its outcome: first
 * the side panels, then the selection, and the caller's `onDeleted` last.
 */
import type { Outcome } from '@/api/writeAll';
import { Button } from '@/kit/Button';
import { type Deletion, deleteMany } from '../outcome/deleteMany';
import { translate } from '../outcome/outcome.texts';
import { useTellOutcome } from '../outcome/outcomeContext';
import { useSidePanelManager } from '../sidePanel/sidePanelManager';
import type { ServedList } from './useServedList';

interface DeleteSelectedProps<Row> extends Deletion<Row> {
  list: Pick<ServedList<Row>, 'selected' | 'select' | 'rowId'>;
  remove: (row: Row) => Promise<unknown>;
  /** What was refused is still selected; the panel of what has gone is closed. */
  onDeleted?: (outcome: Outcome<Row>) => void;
}

/** Among the `actions` of a table: deletes the selected rows. */
export function DeleteSelected<Row>({
  list,
  remove,
  onDeleted,
  ...deletion
}: DeleteSelectedProps<Row>) {
  const tell = useTellOutcome();
  const { forget } = useSidePanelManager();

  async function askAndDelete() {
    const outcome = await deleteMany(list.selected, remove, deletion, tell);
    // Without an outcome nothing is touched, so the selection stays as it was.
    if (!outcome) return;
    forget(outcome.done.map(list.rowId));
    // Only refused rows remain: of 1, 2 and 3 with 2 refused, 2 is still selected and can be tried
    // again.
    list.select(outcome.failed.map(({ item }) => item));
    onDeleted?.(outcome);
  }

  return (
    <Button height="small" variant="negative" onClick={() => void askAndDelete()}>
      {translate('OUTCOME.DELETE')}
    </Button>
  );
}
