import { isTrustedHost } from '@/api/ownOrigins';
import { inject } from '@/platform/injector';
import { tabStorage } from '@/platform/tabStorage';

/** Lasts as long as the tab, so it outlives the way to the identity provider and back. */
const EXPECTED = 'tarvex.expectedCell';

/** The cell that the pivot named for somebody who now leaves the page to sign in. */
export function expectCell(): void {
  const config = inject('configService');
  const endpoints = [config.getUrl(), config.getWssEndpoint()].filter(Boolean);
  tabStorage.set(EXPECTED, endpoints);
}

/** Nothing, unless somebody has just come back from there. Good for one sign-in. */
export function takeExpectedCell(): readonly string[] {
  const endpoints = tabStorage.get<string[]>(EXPECTED) ?? [];
  tabStorage.remove(EXPECTED);
  return endpoints;
}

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
