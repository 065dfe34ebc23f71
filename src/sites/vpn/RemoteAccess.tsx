import { CardSections } from '@/components/CardSections';
import './RemoteAccess.css';

/** The ways into the network of the open site from outside, and who has used them. */
export function RemoteAccess() {
  return (
    <div className="tvx-remote-access">
      <CardSections sections={sections} />
    </div>
  );
}

const sections = [
  {
    id: 'tunnel',
    order: 10,
    component: async () => (await import('./TunnelCard')).TunnelCard,
  },
  {
    id: 'connections',
    order: 20,
    component: async () => (await import('./LatestConnections')).LatestConnections,
  },
  {
    id: 'events',
    order: 10,
    isBeside: true,
    component: async () => (await import('./TunnelEvents')).TunnelEvents,
  },
];
