import { inject } from '@/platform/injector';
import { isPrivateAddress } from '@/platform/networkAddress';
import { isNativeApp } from '@/platform/platformDetector';
import { settings } from '@/platform/settings';

const DIGITS = '0123456789abcdefghijklmnopqrstuvwxyz';
const KEY_LENGTH = 5;

/** From the crypto source, so that nobody can guess it from an earlier one. */
function createKey(): string {
  const numbers = crypto.getRandomValues(new Uint32Array(KEY_LENGTH));
  return Array.from(numbers, (number) => DIGITS[number % DIGITS.length]).join('');
}

/**
 * What signs the same person in elsewhere. It contains the sign-in key, so it only ever stands behind
 * the "#" of an address, which never travels in a request, and goes nowhere else.
 */
function handOff() {
  const { getAuthKey, getAuthKeyId } = inject('authService');
  const { getUrl, getWssEndpoint } = inject('configService');
  const { encode } = inject('XORCipher');
  const user = inject('userService').getUser();
  const person = user.getImpersonator();
  const k = createKey();
  const scrambled = (text: string) => encode(k, text);
  const socket = getWssEndpoint();
  return {
    k,
    a: encodeURIComponent(scrambled(getAuthKey() ?? '')),
    e: encodeURIComponent(scrambled(getUrl())),
    w: socket && scrambled(socket),
    kid: getAuthKeyId(),
    id: person?.id ?? user.id,
    iid: person?.id === undefined ? undefined : user.id,
  };
}

function portalBase(): string {
  if (isNativeApp()) return settings.WEB_PORTAL_URL;
  if (location.href.startsWith('http://localhost')) return settings.DEVELOPMENT_PORTAL_URL;
  return `${location.protocol}//${location.host}`;
}

/** The portal reads the parameters in this very form and order. */
export function portalAddress(state: string | null = 'overview', siteId?: number): string {
  const { a, e, id, kid, k, w, iid } = handOff();
  const rest = Object.entries({
    w: w || undefined,
    iid,
    agentid: siteId,
    state: state ?? undefined,
  })
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `&${name}=${value}`)
    .join('');
  return `${portalBase()}/webapp/#/sso?a=${a}&e=${e}&id=${id}&kid=${kid}&k=${k}${rest}`;
}

/** Opens this application, or the portal, as another user whom this person may act as. */
export function aliasAddress(aliasId: number, place: 'webapp' | 'portal'): string {
  const { a, e, w, id, kid, k } = handOff();
  const base = place === 'portal' ? `${portalBase()}/` : location.href.replace(/#.*/, '');
  const socket = w ? `&w=${encodeURIComponent(w)}` : '';
  return `${base}#/sso?a=${a}&e=${e}&id=${id}&kid=${kid}&k=${k}&iid=${aliasId}${socket}`;
}

/**
 * The page on which a new collector is set up, on the person's own network. The collector gets what it
 * needs to register itself for this account; further parameters may follow.
 */
export function agentSetupAddress(base: string): string {
  const { protocol, hostname, host } = new URL(base);
  if (protocol !== 'http:' || !isPrivateAddress(hostname)) {
    throw new Error('A collector is set up only inside the own network');
  }
  const { a, e, id, kid, k, w } = handOff();
  return `http://${host}/#/setup?a=${a}&e=${e}&id=${id}&kid=${kid}&k=${k}${w && `&w=${w}`}`;
}
