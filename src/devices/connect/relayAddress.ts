import { isHost, isPort } from '@/platform/networkAddress';
import { openableAddress } from '@/platform/openableAddress';

/** Only pages of the web: the link comes from the service, and a window of ours is led there. */
export function relayPage(link: string | undefined): string | undefined {
  const address = link && openableAddress(link);
  return address && /^https?:/.test(address) ? address : undefined;
}

/** "tcp://relay.example:41872" */
export function tunnelAddress(link: string | undefined): string | undefined {
  const [, slashedHost = '', port = ''] = (link ?? '').split(':');
  const host = slashedHost.slice(2);
  return isHost(host) && isPort(port) ? `${host}:${port}` : undefined;
}
