import { settings } from './settings';

export const NOT_SUPPORTED = 'Your web browser does not support storing settings locally.';
const NOT_READABLE = 'Cannot read localstorage. Third-party cookie may be disabled';

/** What a session needs to go on after a full storage was cleared. */
const KEPT_KEYS = [
  'cellApiEndpoint',
  'wssEndpoint',
  'key',
  'keyId',
  'userId',
  'username',
  'lastPersonId',
].map((name) => `tarvex.${name}`);

/** Their entries carry the edition's name, so that editions on one origin stay apart. */
export function isPartnerEdition(): boolean {
  return ['cobalt', 'saffron'].includes(settings.APPLICATION_IDENTIFIER);
}

export function storedName(key: string, noPrefix = false): string {
  return isPartnerEdition() && !noPrefix ? `${settings.APPLICATION_IDENTIFIER}.${key}` : key;
}

export function entryNames(): string[] {
  try {
    return Array.from({ length: localStorage.length }, (_, index) => localStorage.key(index) ?? '');
  } catch {
    console.warn(NOT_READABLE);
    return [];
  }
}

/** Undefined when there is no entry, or none can be read. */
export function readEntry(name: string): string | null | undefined {
  try {
    return localStorage.getItem(name);
  } catch {
    console.warn(NOT_READABLE);
    return undefined;
  }
}

export function writeEntry(name: string, text: string): void {
  try {
    localStorage.setItem(name, text);
    return;
  } catch {
    console.error('Cannot set data, cleaning and retrying...');
  }
  const kept = KEPT_KEYS.map((key) => storedName(key));
  // Earlier versions have left a copy of all sites, which takes most of the room and is never read.
  const isOldCopy = (other: string) => other.includes('tarvex.my_agents.');
  for (const isSpare of [isOldCopy, (other: string) => !kept.includes(other)]) {
    try {
      for (const other of entryNames().filter(isSpare)) localStorage.removeItem(other);
      localStorage.setItem(name, text);
      return;
    } catch {
      // Still full: more has to go.
    }
  }
  console.error(NOT_READABLE);
}

export function removeEntry(name: string): void {
  try {
    localStorage.removeItem(name);
  } catch {
    console.error(NOT_SUPPORTED);
  }
}
