import { isTrustedHost } from '@/api/ownOrigins';
import { inject } from '@/platform/injector';
import { expectedReturn } from './expectedReturn';

/**
 * A link may name the cell of the session that it hands over. The session's key goes there, so it must
 * be a host of the service: the deployment names it, it stands below the page or the pivot, or the
 * pivot itself has named it.
 */
export function isTrustedCell(url: string): boolean {
  if (!URL.canParse(url)) return false;
  const { hostname, protocol } = new URL(url);
  const isSafe = ['https:', 'wss:'].includes(protocol) || location.protocol === 'http:';
  const own = [location.hostname, hostOf(inject('configService').getPivotUrl())];
  const isBelow = own.some((host) => hostname === host || hostname.endsWith(`.${host}`));
  return isTrustedHost(url) || (isSafe && (isBelow || namedByPivot().includes(hostname)));
}

function namedByPivot(): string[] {
  const storage = inject('$localStorage');
  const stored = [storage.get('tarvex.cellApiEndpoint'), storage.get('tarvex.wssEndpoint')];
  const { endpoints = [] } = expectedReturn();
  return [...stored, ...endpoints].filter((url) => url !== undefined).map(hostOf);
}

const hostOf = (url: string): string => new URL(url, location.href).hostname;
