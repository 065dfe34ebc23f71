import type { ReactNode } from 'react';
import type { RowId } from '@/kit/table/useRows';
import { DetailsCell } from './DetailsCell';
import { usePanelOpener } from './usePanelOpener';

interface PanelCellProps {
  panelId: string;
  row: RowId;
  panel: (close: () => void) => ReactNode;
  /** Without a value the cell is a button itself. */
  hasValue: boolean;
  'data-testid'?: string;
  children: ReactNode;
}

/** A value whose details stand in a panel beside the table. */
export function PanelCell({ panelId, row, panel, ...props }: PanelCellProps) {
  const show = usePanelOpener(panelId, row);
  return <DetailsCell {...props} onClick={() => show(panel)} />;
}
