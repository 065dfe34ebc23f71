import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';

type Destination = 'pivot' | 'cell' | 'foreign';

/** Whose address it is decides which headers travel, so origins are parsed, never searched for as text. */
export function destinationOf(url: string): Destination {
  const config = inject('configService');
  const { href, origin } = new URL(url, location.href);
  const isBelow = (base: string) =>
    base !== '' && href.startsWith(new URL(base, location.href).href);
  if (isBelow(config.getPivotUrl()) || isBelow(config.getRegistryApiUrl())) return 'pivot';
  // Each API of a cell may have a host of its own.
  const cells = [
    config.getUrl(),
    config.getKeyApiUrl(),
    config.getHubApiUrl(),
    config.getVariableApiUrl(),
    config.getBillingHost(),
  ].filter(Boolean);
  const isCell = cells.some((cell) => new URL(cell, location.href).origin === origin);
  return isCell || isTrustedHost(url) ? 'cell' : 'foreign';
}

/** Hosts that the deployment names; a leading dot stands for every subdomain. */
export function isTrustedHost(url: string): boolean {
  const { hostname, protocol } = new URL(url, location.href);
  return (
    protocol === 'https:' &&
    settings.TRUSTED_HOSTS.some((host) =>
      host.startsWith('.') ? hostname.endsWith(host) : hostname === host,
    )
  );
}
