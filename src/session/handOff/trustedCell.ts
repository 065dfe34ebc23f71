import { isTrustedHost } from '@/api/ownOrigins';
import { inject } from '@/platform/injector';

/**
 * A link may name the cell of the session that it hands over. The session's key goes there, so it must
 * be a host of the service: the deployment names it, it stands below the page or the pivot, or the
 * pivot itself has named it.
 */
export function isTrustedCell(url: string, expected: readonly string[] = []): boolean {
  if (!URL.canParse(url)) return false;
  const { hostname, protocol } = new URL(url);
  const isSafe = ['https:', 'wss:'].includes(protocol) || location.protocol === 'http:';
  const own = [location.hostname, hostOf(inject('configService').getPivotUrl())];
  const isBelow = own.some((host) => hostname === host || hostname.endsWith(`.${host}`));
  return isTrustedHost(url) || (isSafe && (isBelow || namedByPivot(expected).includes(hostname)));
}

function namedByPivot(expected: readonly string[]): string[] {
  const storage = inject('$localStorage');
  const stored = [storage.get('tarvex.cellApiEndpoint'), storage.get('tarvex.wssEndpoint')];
  return [...stored, ...expected].filter((url) => url !== undefined).map(hostOf);
}

const hostOf = (url: string): string => new URL(url, location.href).hostname;
