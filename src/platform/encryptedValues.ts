import { isDemo } from './demo';
import { nativeBridge, platformReady } from './nativeBridge';
import { seal, unseal } from './sealedText';
import { readEntry, removeEntry, storedName, writeEntry } from './storedEntries';

/** Where nothing can be encrypted, and in the demo, a value lasts until the page is left. */
const inMemory = new Map<string, string>();

let last: Promise<unknown> = Promise.resolve();

/**
 * One at a time: a key that is still being encrypted must not be written after the sign-out. The key store of a
 * phone answers once the platform is ready; before, a stored key would count as gone.
 */
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const result = last.then(platformReady).then(work);
  last = result.catch(() => {});
  return result;
}

/** The demo leaves alone what a phone keeps there. */
const findKeyStore = () => (isDemo() ? undefined : nativeBridge()?.keyStore);

async function readKeyStore(name: string): Promise<string | undefined> {
  try {
    return await findKeyStore()?.get(name);
  } catch (error) {
    console.error(error);
    return undefined;
  }
}

/** Values that must not lie readable on the device: in its secure key store, else encrypted. */
export const encryptedValues = {
  setEncrypted: (key: string, value: string, noPrefix?: boolean): Promise<void> =>
    inTurn(async () => {
      const name = storedName(key, noPrefix);
      const keyStore = findKeyStore();
      inMemory.delete(name);
      try {
        if (keyStore) {
          removeEntry(name);
          await keyStore.set(name, value);
          console.log(`Saved: ${key}`);
        } else if (isDemo()) {
          inMemory.set(name, value);
        } else {
          writeEntry(name, await seal(value));
        }
      } catch (error) {
        console.error('The app has problems to save encrypted data', error);
        removeEntry(name);
        inMemory.set(name, value);
      }
    }),

  /** Rejects without a reason when there is no value. */
  getEncrypted: (key: string, _unused?: unknown, noPrefix?: boolean): Promise<string> =>
    inTurn(async () => {
      const name = storedName(key, noPrefix);
      const value =
        (await readKeyStore(name)) ||
        inMemory.get(name) ||
        (await unseal(readEntry(name) ?? '').catch(() => ''));
      return value || Promise.reject();
    }),

  /** Also takes away a copy of an older version, or the next start would sign in with it. */
  removeEncrypted: (key: string, noPrefix?: boolean): Promise<void> =>
    inTurn(async () => {
      const name = storedName(key, noPrefix);
      inMemory.delete(name);
      removeEntry(name);
      await findKeyStore()
        ?.remove(name)
        .catch((error) => console.error(error));
    }),
};
