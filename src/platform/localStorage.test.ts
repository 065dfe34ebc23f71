import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { $localStorage } from './localStorage';
import { settings } from './settings';

// Entries and the edition outlive a test, so both are set anew; "tarvex" writes names without a
// prefix.
beforeEach(() => {
  localStorage.clear();
  settings.APPLICATION_IDENTIFIER = 'tarvex';
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test.each([
  ['tarvex', false, 'tarvex.username'],
  ['norbek', false, 'tarvex.username'],
  ['cobalt', false, 'cobalt.tarvex.username'],
  ['saffron', false, 'saffron.tarvex.username'],
  ['saffron', true, 'tarvex.username'],
] as const)('the %s edition names its entries (shared: %s)', (edition, noPrefix, name) => {
  settings.APPLICATION_IDENTIFIER = edition;
  $localStorage.set('tarvex.username', 'ada@example.com', noPrefix);
  expect(localStorage.getItem(name)).toBe('ada@example.com');
  // Reading and removing need the same flag as writing: for "saffron" another flag means another
  // name.
  expect($localStorage.get('tarvex.username', undefined, noPrefix)).toBe('ada@example.com');
  $localStorage.remove('tarvex.username', noPrefix);
  expect(localStorage).toHaveLength(0);
});

test('what is missing, empty or no JSON gives the default', () => {
  localStorage.setItem('empty', '');
  localStorage.setItem('broken', '{"sites":');
  expect($localStorage.get('missing')).toBeUndefined();
  expect($localStorage.get('empty', 'default')).toBe('default');
  expect($localStorage.getObject('missing')).toEqual({});
  expect($localStorage.getObject('broken', [7])).toEqual([7]);
  // A stored false is a value and must win over the default true.
  $localStorage.setObject('off', false);
  expect($localStorage.getObject('off', true)).toBe(false);
});

test('objects of one family are found by the start of their name, broken ones left out', () => {
  $localStorage.setObject('tarvex.filter.1', { name: 'Offline' });
  // This name lacks the dot after "filter", so it is not of the family; `keyEnd` is what follows
  // the searched start.
  $localStorage.setObject('tarvex.filters', { name: 'Other' });
  localStorage.setItem('tarvex.filter.2', 'broken');
  expect($localStorage.getObjectsStartingWith('tarvex.filter.')).toEqual([
    { value: { name: 'Offline' }, keyEnd: '1' },
  ]);
});

test('what has no text is not stored, and nobody fails over it', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const site = { device: {} };
  // An object that contains itself makes `JSON.stringify` throw; the error is logged once and
  // nothing is written.
  site.device = site;
  $localStorage.setObject('tarvex.site', site);
  expect(localStorage).toHaveLength(0);
  expect(log).toHaveBeenCalledOnce();
});

// For "cobalt" the entry is dropped without an error, not stored under a prefixed name.
test.each([
  ['tarvex', 1],
  ['cobalt', 0],
] as const)('the %s edition stores %i proposals of other editions', (edition, stored) => {
  settings.APPLICATION_IDENTIFIER = edition;
  $localStorage.setObject('tarvex.proposedForeign.7', {});
  expect(localStorage).toHaveLength(stored);
});

/** A storage that takes no more than so many entries. */
function smallStorage(limit: number) {
  const entries = new Map<string, string>();
  return {
    entries,
    get length() {
      return entries.size;
    },
    // The keys are listed anew at each call, so indexes shift when an entry goes: code that
    // removes while counting up would skip some.
    key: (index: number) => [...entries.keys()][index] ?? null,
    getItem: (name: string) => entries.get(name) ?? null,
    removeItem: (name: string) => entries.delete(name),
    setItem(name: string, text: string) {
      // At the limit even a new text for a known name is refused.
      if (entries.size === limit) throw new DOMException('full', 'QuotaExceededError');
      entries.set(name, text);
    },
  };
}

test('a full storage is cleared of everything but the session', () => {
  settings.APPLICATION_IDENTIFIER = 'saffron';
  // Six entries of the session, the foreign key and the map make 8, so the ninth write meets a
  // full storage.
  const storage = smallStorage(8);
  vi.stubGlobal('localStorage', storage);
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const session = ['cellApiEndpoint', 'wssEndpoint', 'key', 'keyId', 'userId', 'username'];
  for (const name of session) $localStorage.set(`tarvex.${name}`, name);
  // Written without the prefix, it is not the key of this edition's session and has to go with the
  // map.
  $localStorage.set('tarvex.key', 'of another edition', true);
  $localStorage.set('tarvex.map', 'large');

  $localStorage.set('tarvex.rootState', 'app.overview');

  expect([...storage.entries.keys()]).toEqual(
    [...session, 'rootState'].map((name) => `saffron.tarvex.${name}`),
  );
  // A single message shows that the second attempt succeeded.
  expect(log).toHaveBeenCalledExactlyOnceWith('Cannot set data, cleaning and retrying...');
});

test('of a full storage the copies of all sites go first, and all else stays if that is enough', () => {
  const storage = smallStorage(3);
  vi.stubGlobal('localStorage', storage);
  vi.spyOn(console, 'error').mockReturnValue();
  // These three fill the storage. Without the two `my_agents` entries one is left, and the new one
  // fits beside it.
  for (const name of ['gridLayout.7', 'my_agents.71001', 'my_agents.71003']) {
    $localStorage.set(`tarvex.${name}`, name);
  }
  $localStorage.set('tarvex.rootState', 'app.overview');
  expect([...storage.entries.keys()]).toEqual(['tarvex.gridLayout.7', 'tarvex.rootState']);
});

test('a page without storage goes on without stored values', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.stubGlobal('localStorage', undefined);
  $localStorage.set('tarvex.username', 'ada');
  $localStorage.remove('tarvex.username');
  // Without a storage `get` gives undefined even if a default is named, while `getObject` still
  // gives its default.
  expect($localStorage.get('tarvex.username', 'default')).toBeUndefined();
  expect($localStorage.getObject('tarvex.map', 7)).toBe(7);
  expect($localStorage.getObjectsStartingWith('tarvex.')).toEqual([]);
});
