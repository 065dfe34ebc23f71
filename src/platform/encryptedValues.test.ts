/*
 * Checks where encrypted values end up and when they are gone again: sealed in the browser's
 * storage, in the memory of the page on plain http, or in the key store of a phone. Each test
 * starts with an empty localStorage and a new database. A reload is played by importing the
 * modules afresh, which drops what they hold in memory but leaves both stores.
 */
import { IDBFactory } from 'fake-indexeddb';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { $localStorage } from './localStorage';

const KEY = 'tarvex.key';
const SECRET = 'f3a9-auth-key-ü';

beforeEach(async () => {
  vi.stubGlobal('indexedDB', new IDBFactory());
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'log').mockReturnValue();
  localStorage.clear();
});
afterEach(async () => {
  // Comes before the bridge and the stubs are taken away. The module's memory outlives a test, so
  // a value left there would be found by the next one.
  await $localStorage.removeEncrypted(KEY);
  delete window.tarvexNative;
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/** The application as the next page load finds it: nothing left but what the browser stored. */
async function afterReload(): Promise<typeof $localStorage> {
  vi.resetModules();
  return (await import('./localStorage')).$localStorage;
}

/**
 * Opening without a version takes the database as it stands, so a value has to be stored first, or
 * there is no "keys" store to read.
 */
function storedKey(): Promise<CryptoKey> {
  return new Promise((resolve, reject) => {
    const opening = indexedDB.open('tarvex');
    opening.onerror = reject;
    opening.onsuccess = () => {
      const reading = opening.result.transaction('keys').objectStore('keys').getAll();
      reading.onsuccess = () => resolve(reading.result[0]);
    };
  });
}

test('the auth key lies encrypted in the storage, by a key that nobody can read out', async () => {
  await $localStorage.setEncrypted(KEY, SECRET);
  const atRest = JSON.stringify({ ...localStorage });
  expect(atRest).toContain(KEY);
  expect(atRest).not.toContain(SECRET);
  // atob gives one character per byte, so a piece of plain ASCII is sought rather than the whole
  // secret with its "ü".
  expect(atob(localStorage.getItem(KEY)?.split(':')[1] ?? '')).not.toContain('auth-key');
  await expect(crypto.subtle.exportKey('raw', await storedKey())).rejects.toThrow();

  expect(await (await afterReload()).getEncrypted(KEY)).toBe(SECRET);
});

test('two tabs that start together can read what each other stored', async () => {
  // inTurn orders the work of one module instance only. This second instance has its own queue, so
  // the two writes below overlap.
  const otherTab = await afterReload();
  await Promise.all([
    $localStorage.setEncrypted(KEY, SECRET),
    otherTab.setEncrypted('tarvex.start', 'started'),
  ]);
  expect(await otherTab.getEncrypted(KEY)).toBe(SECRET);
  expect(await $localStorage.getEncrypted('tarvex.start')).toBe('started');
});

test('a sign-out during the encryption leaves no key behind', async () => {
  // Deliberately not awaited: the removal has to queue behind a write that is still under way, and
  // so clears what it wrote.
  const writing = $localStorage.setEncrypted(KEY, SECRET);
  await $localStorage.removeEncrypted(KEY);
  await writing;
  expect(localStorage).toHaveLength(0);
  await expect($localStorage.getEncrypted(KEY)).rejects.toBeUndefined();
});

test('a value in clear from an earlier version is read, then replaced', async () => {
  localStorage.setItem(KEY, 'old key');
  expect(await $localStorage.getEncrypted(KEY)).toBe('old key');
  await $localStorage.setEncrypted(KEY, SECRET);
  expect(localStorage.getItem(KEY)).not.toContain('old key');
  expect(await $localStorage.getEncrypted(KEY)).toBe(SECRET);
});

test('a value whose encryption key is gone counts as not stored', async () => {
  await $localStorage.setEncrypted(KEY, SECRET);
  // The sealed text stays in localStorage while its key goes. The failed unsealing counts as an
  // empty text, and getEncrypted rejects without a reason.
  vi.stubGlobal('indexedDB', new IDBFactory());
  await expect($localStorage.getEncrypted(KEY)).rejects.toBeUndefined();
});

test('on plain http nothing is written, and the value lasts as long as the page', async () => {
  localStorage.setItem(KEY, 'key of the former user');
  // Without crypto.subtle sealing fails, and setEncrypted removes the stored entry and keeps the
  // value in memory. getRandomValues is bound because it throws on another "this".
  vi.stubGlobal('crypto', { getRandomValues: crypto.getRandomValues.bind(crypto) });
  await $localStorage.setEncrypted(KEY, SECRET);
  expect(localStorage).toHaveLength(0);
  expect(await $localStorage.getEncrypted(KEY)).toBe(SECRET);
  await expect((await afterReload()).getEncrypted(KEY)).rejects.toBeUndefined();
});

function deviceWithKeyStore(): Map<string, string> {
  const held = new Map<string, string>();
  // Until the platform is ready, it knows of nothing.
  let isReady = false;
  const refuse = () => Promise.reject(new Error('no such entry'));
  window.tarvexNative = {
    ready: new Promise<void>((settle) => {
      // Ready comes a timer later, so a read that did not wait for platformReady would be refused.
      setTimeout(() => {
        isReady = true;
        settle();
      });
    }),
    keyStore: {
      get: (name) => (isReady && held.has(name) ? Promise.resolve(held.get(name) ?? '') : refuse()),
      set: async (name, value) => void held.set(name, value),
      remove: (name) => (held.delete(name) ? Promise.resolve() : refuse()),
    },
  };
  return held;
}

test('the native application keeps the value in the key store of the device alone', async () => {
  const held = deviceWithKeyStore();
  localStorage.setItem(KEY, 'old key');
  // The key store is still empty, so the read falls through to the entry in localStorage, which
  // the next write removes.
  expect(await $localStorage.getEncrypted(KEY)).toBe('old key');
  await $localStorage.setEncrypted(KEY, SECRET);
  expect([...held]).toEqual([[KEY, SECRET]]);
  expect(localStorage).toHaveLength(0);
  expect(await $localStorage.getEncrypted(KEY)).toBe(SECRET);
});

test('a removed value does not come back from an older copy', async () => {
  const held = deviceWithKeyStore();
  held.set(KEY, SECRET);
  // Both places hold a value: were only the key store cleared, the next read would fall back to
  // this one.
  localStorage.setItem(KEY, 'old key');
  await $localStorage.removeEncrypted(KEY);
  await expect($localStorage.getEncrypted(KEY)).rejects.toBeUndefined();
});
