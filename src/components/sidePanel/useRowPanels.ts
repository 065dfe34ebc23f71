import { useRouter } from '@uirouter/react';
import { type ReactNode, use } from 'react';
import type { RowId } from '@/kit/table/useRows';
import { OpenRecordContext, useSidePanelManager } from './sidePanelManager';

interface RowPanelOptions {
  /** The panel was closed, or another one took its place. */
  onClose?: (() => void) | undefined;
  /** For what the table opens by itself while people go on pressing there. */
  menu?: 'stays';
}

/**
 * The panel beside a table, for its cells and for the table itself: `openRow` marks the row whose details
 * it shows. It stays with the screen that it was opened on.
 */
export function useRowPanels() {
  const { globals } = useRouter();
  const { open, close, forget } = useSidePanelManager();
  return {
    openRow: use(OpenRecordContext),
    open(panelId: string, row: RowId, content: ReactNode, more: RowPanelOptions = {}): void {
      // A table can use all the room that the menu leaves.
      const { onClose, menu = 'shrinks' } = more;
      const stateNames = [globals.current.name ?? ''];
      const options = { stateNames, forceExpand: true, menu } as const;
      open({ panelId, record: row, content, onClose, options });
    },
    close,
    /** The rows are gone: closes the panel if it shows one of them. */
    forget,
  };
}
