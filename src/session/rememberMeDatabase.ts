import { answerOf } from '@/platform/answerOf';

interface Remembered {
  userId: number;
  rememberMe: boolean;
}

const STORE = 'rememberMe';

/** Who has signed in here, and whether they chose to stay signed in. Each call opens it anew. */
export function getUsersDB(): Promise<IDBDatabase> {
  const opening = indexedDB.open('tarvex-users', 1);
  opening.onupgradeneeded = () => {
    const users = opening.result.createObjectStore(STORE, { keyPath: 'userId' });
    users.createIndex('rememberMe', 'rememberMe');
  };
  return answerOf(opening);
}

async function inStore<T>(
  mode: IDBTransactionMode,
  ask: (store: IDBObjectStore) => IDBRequest<T>,
): Promise<T> {
  const database = await getUsersDB();
  try {
    return await answerOf(ask(database.transaction(STORE, mode).objectStore(STORE)));
  } finally {
    // Ends once what was asked is done.
    database.close();
  }
}

export async function populateRememberMeIDB(userId: number, rememberMe: boolean): Promise<void> {
  await inStore('readwrite', (store) => store.put({ userId, rememberMe }));
}

export const getRememberMeFromIDB = (): Promise<Remembered[]> =>
  inStore('readonly', (store) => store.getAll());
