import { answerOf } from './answerOf';
import { base64ToBytes, bytesToBase64 } from './tvxBase64';

const MARK = 'sealed:';
const ALGORITHM = { name: 'AES-GCM', length: 256 };
const VECTOR_LENGTH = 12;
const KEYS = 'keys';
const KEY_NAME = 'storage';

/** The browser keeps the key and lets scripts use it, but never read it. */
async function sealingKey(): Promise<CryptoKey> {
  const fresh = await crypto.subtle.generateKey(ALGORITHM, false, ['encrypt', 'decrypt']);
  const opening = indexedDB.open('tarvex', 1);
  opening.onupgradeneeded = () => {
    endWithPage(opening.transaction);
    opening.result.createObjectStore(KEYS);
  };
  const database = await answerOf(opening);
  try {
    // One transaction: another tab that starts at the same time must end up with the same key.
    const transaction = database.transaction(KEYS, 'readwrite');
    endWithPage(transaction);
    const keys = transaction.objectStore(KEYS);
    const known: CryptoKey | undefined = await answerOf(keys.get(KEY_NAME));
    if (!known) await answerOf(keys.add(fresh, KEY_NAME));
    return known ?? fresh;
  } finally {
    database.close();
  }
}

/** Safari keeps the database locked for good, and with it the next page, when one is left in the middle. */
function endWithPage(transaction: IDBTransaction | null): void {
  const abort = () => transaction?.abort();
  const end = () => removeEventListener('pagehide', abort);
  addEventListener('pagehide', abort);
  transaction?.addEventListener('complete', end);
  transaction?.addEventListener('abort', end);
}

/** Encrypts a text so that only this browser can read it. Fails on pages without secure origin. */
export async function seal(text: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(VECTOR_LENGTH));
  const sealed = await crypto.subtle.encrypt(
    { name: ALGORITHM.name, iv },
    await sealingKey(),
    new TextEncoder().encode(text),
  );
  return MARK + bytesToBase64(iv) + bytesToBase64(new Uint8Array(sealed));
}

/** Texts that earlier versions stored in clear come back as they are. */
export async function unseal(stored: string): Promise<string> {
  if (!stored.startsWith(MARK)) return stored;
  const bytes = base64ToBytes(stored.slice(MARK.length));
  const text = await crypto.subtle.decrypt(
    { name: ALGORITHM.name, iv: bytes.slice(0, VECTOR_LENGTH) },
    await sealingKey(),
    bytes.slice(VECTOR_LENGTH),
  );
  return new TextDecoder().decode(text);
}
