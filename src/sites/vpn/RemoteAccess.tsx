/*
 * Lays out the page: a header that links back to the dashboard of the site, and below it the three
 * cards of a table of sections. The code of a card is imported only when the component of its
 * section is asked for.
 */
import { CardSections } from '@/components/CardSections';
import { PathHeader } from '@/components/header/PathHeader';
import { translate as translateSite } from '../sites.labels.texts';
import { translate } from './vpn.labels.texts';
import './RemoteAccess.css';

/** The ways into the network of the open site from outside, and who has used them. */
export function RemoteAccess() {
  return (
    <div className="tvx-remote-access">
      <PathHeader
        path={[{ to: 'app.agent', label: translateSite('SITE.DASHBOARD') }]}
        title={translate('VPN.PAGE')}
      />
      <CardSections sections={sections} />
    </div>
  );
}

/**
 * May stand below the component that reads it, because RemoteAccess runs only after the whole
 * module has been evaluated.
 */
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
