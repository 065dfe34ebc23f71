import type { ReactNode } from 'react';
import { PathHeader } from '@/components/header/PathHeader';
import { translate } from './map.labels.texts';
import './MapPanel.css';

interface PageBelowMapProps {
  title: string;
  children: ReactNode;
}

/** What stands beside the map where there is room, on a screen of its own. */
export function PageBelowMap({ title, children }: PageBelowMapProps) {
  const map = { label: translate('NETWORK_TOPOLOGY.TITLE'), to: 'app.agent.network_topology' };
  return (
    <div className="tvx-below-map">
      <PathHeader path={[map]} title={title} />
      {children}
    </div>
  );
}
