import type { ReactNode } from 'react';
import { RowPanel } from '@/inventory/panels/RowPanel';
import { SitePanelHeader } from '@/inventory/panels/SitePanelHeader';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import type { MonitoredSite } from '../table/monitoredRow';
import './ValuePanel.css';

/** What a panel is opened with: the cell as it was then. */
export interface ValuePanelProps {
  column: WidgetColumn;
  row: MonitoredSite;
  onClose: () => void;
}

interface FrameProps {
  title: string;
  site: MonitoredSite;
  onClose: () => void;
  children: ReactNode;
}

/** More about one value of a site than its cell has room for. */
export const ValuePanel = ({ title, site, onClose, children }: FrameProps) => (
  <RowPanel title={title} onClose={onClose} header={<SitePanelHeader site={site} />}>
    {children}
  </RowPanel>
);
