import type { ReactNode } from 'react';
import { SidePanelFrame } from '@/components/sidePanel/SidePanelFrame';
import { useStateChangeInProgress } from '@/components/useStateChangeInProgress';
import './RowPanel.css';

interface RowPanelProps {
  title: string;
  onClose: () => void;
  /** Which site or device it is about. */
  header: ReactNode;
  isLoading?: boolean;
  'data-testid'?: string;
  children: ReactNode;
}

const TABLES = ['app.inventoryDashboard', 'app.monitoringDashboard'];

/** Cards about the row of a table. On the way to another screen they wait for it. */
export function RowPanel({
  title,
  onClose,
  header,
  isLoading = false,
  children,
  ...props
}: RowPanelProps) {
  const [isLeaving] = useStateChangeInProgress(TABLES);
  return (
    <SidePanelFrame title={title} onClose={onClose} isLoading={isLoading || isLeaving}>
      {header}
      <div {...props} className="tvx-row-panel">
        {children}
      </div>
    </SidePanelFrame>
  );
}
