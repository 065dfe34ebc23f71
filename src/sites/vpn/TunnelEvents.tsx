/*
 * Shows the activity of the open site, narrowed to remote connections, and hands on the time zone
 * of the site.
 */
import { TitledCard } from '@/kit/cards/TitledCard';
import { Logging } from '../activity/Logging';
import { useOpenSite } from './useOpenSite';
import { translate } from './vpn.texts';

export function TunnelEvents() {
  const { siteId, zone } = useOpenSite();
  return (
    <TitledCard title={translate('VPN.EVENTS')}>
      <Logging siteId={siteId} zone={zone} category="remote-connection" />
    </TitledCard>
  );
}
