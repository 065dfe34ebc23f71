import type { ReactNode } from 'react';
import { WithHoverCell, WithHoverCellButton } from '@/kit/table/cells/WithHoverCell';
import type { RowId } from '@/kit/table/useRows';
import { translate } from '../inventory.texts';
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
export function PanelCell({ panelId, row, panel, hasValue, children, ...props }: PanelCellProps) {
  const show = usePanelOpener(panelId, row);
  return (
    <WithHoverCell
      {...props}
      onClick={() => show(panel)}
      hoverButton={
        hasValue && <WithHoverCellButton>{translate('VIEW_DETAILS')}</WithHoverCellButton>
      }
    >
      {children}
    </WithHoverCell>
  );
}
