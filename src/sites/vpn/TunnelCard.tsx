/*
 * Shows the tunnel of the open site, or a button to open one, with the traffic usage of the site
 * below. TunnelCard asks for the list of tunnels and passes its first entry to Tunnel, which tells
 * how long it is open and offers to close it. Opening and closing are left to askForTunnel and
 * closeTunnel, which both name siteTunnels among the questions to renew.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { TrafficUsage } from '@/devices/connect/TrafficUsage';
import { Badge } from '@/kit/Badge';
import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { momentText, now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { VpnTunnel } from '@/requests/sites/siteConnectionHandlers';
import { closeTunnel } from './closeTunnel';
import { askForTunnel } from './openTunnel';
import { siteTunnels } from './siteTunnels';
import { useOpenSite } from './useOpenSite';
import { translate } from './vpn.texts';

const MINUTE = 60_000;

/** The way into the network of the site for one's own computer. */
export function TunnelCard() {
  const { siteId, hasTunnels } = useOpenSite();
  // While no site is open, siteId is 0 and hasTunnels is false, so nothing is asked for that id.
  const reply = useAnswer(hasTunnels ? siteTunnels(siteId) : undefined, { every: MINUTE });
  return (
    <TitledCard title={translate('VPN.TITLE')} hint={translate('VPN.HINT')}>
      {hasTunnels ? (
        <Loaded reply={reply}>
          {([tunnel]) => (tunnel ? <Tunnel {...tunnel} /> : <OpenTunnel />)}
        </Loaded>
      ) : (
        <p>{translate('VPN.NOT_OFFERED')}</p>
      )}
      <TrafficUsage siteId={siteId} />
    </TitledCard>
  );
}

function OpenTunnel() {
  function open() {
    // Read at the click, since askForTunnel needs the whole site and useOpenSite hands out only a
    // few values of it.
    const site = inject('agentService').getCurrentAgent();
    if (site) askForTunnel(site);
  }
  return (
    <Button variant="positive" onClick={open}>
      {translate('VPN.OPEN')}
    </Button>
  );
}

/**
 * A tunnel past its time keeps its close button and gets a second one that opens a new tunnel.
 */
function Tunnel({ id, expiration_time, details }: VpnTunnel) {
  const { siteId, zone } = useOpenSite();
  // A time that can't be parsed gives NaN, which is not greater than anything, so such a tunnel
  // counts as ended.
  const isOpen = useLive(() => Date.parse(expiration_time) > now());
  const time = momentText(expiration_time, zone);
  return (
    <>
      <Badge variant={isOpen ? 'success' : 'neutral'} iconName={isOpen ? 'online' : 'idle'}>
        {translate(isOpen ? 'VPN.OPEN_UNTIL' : 'VPN.ENDED_AT', { time })}
      </Badge>
      <p>
        {translate(details?.routing_policy === 'local' ? 'VPN.INFO.ONLY_LAN' : 'VPN.INFO.GLOBAL')}
      </p>
      <Box gap="sm">
        {!isOpen && <OpenTunnel />}
        <Button onClick={() => void closeTunnel(siteId, id)}>{translate('VPN.CLOSE')}</Button>
      </Box>
    </>
  );
}
