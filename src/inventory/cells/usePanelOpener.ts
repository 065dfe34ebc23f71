import type { ReactNode } from 'react';
import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import type { RowId } from '@/kit/table/useRows';
import { trackItemClick, trackPanelOpen } from '../tracking';

/** Opens a panel beside the table for the row of a cell; the content gets what closes it. */
export function usePanelOpener(panelId: string, row: RowId, onClose?: () => void) {
  const panels = useRowPanels();
  return (content: (close: () => void) => ReactNode) => {
    trackItemClick();
    trackPanelOpen(panelId);
    panels.open(
      panelId,
      row,
      content(() => panels.close(panelId)),
      { onClose },
    );
  };
}
