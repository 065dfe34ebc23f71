import { forgetConnections } from '@/domain/devices/forgetConnections';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { actingAs, forgetActingAs } from './actingAs';
import { addressParameter } from './addressParameter';

/** Stands in the storage for a moment, so that other tabs hear whose session the service has ended. */
export const REFUSED_PERSON = 'tarvex.refusedUserId';

interface StoredSession {
  key: string;
  keyId: number;
  userId: number;
  /** Address of the user's cell. */
  cellUrl: string;
  wssEndpoint?: string;
  alias?: string;
}

/** What a hand-off tells of it. */
export type HandedOverSession = {
  [Field in keyof StoredSession]?: StoredSession[Field] | undefined;
};

interface StoredPassword {
  username: string;
  password: string;
}

/** What an earlier visit left to sign in with; rejects without an error when that is not enough. */
export async function readStoredSession(
  handedOver: HandedOverSession,
): Promise<StoredSession | StoredPassword> {
  const storage = inject('$localStorage');
  const stored = (name: string) => storage.get(name) ?? undefined;
  const number = (name: string) => Number.parseInt(stored(name) ?? '', 10);

  const key = handedOver.key ?? (await storage.getEncrypted('tarvex.key').catch(() => undefined));
  if (!key) {
    const username = stored('tarvex.username');
    const password = await storage.getEncrypted('tarvex.password').catch(() => undefined);
    if (username && password) return { username, password };
    return Promise.reject();
  }
  const userId = handedOver.userId ?? number('tarvex.userId');
  const session = {
    key,
    keyId: handedOver.keyId ?? number('tarvex.keyId'),
    userId,
    cellUrl: handedOver.cellUrl ?? stored('tarvex.cellApiEndpoint'),
    wssEndpoint: handedOver.wssEndpoint ?? stored('tarvex.wssEndpoint'),
    alias:
      handedOver.alias ??
      addressParameter('alias') ??
      (handedOver.key ? undefined : actingAs(userId)),
  };
  if (!session.cellUrl || !session.userId) return Promise.reject();
  return session as StoredSession;
}

/** The key that the same person has stored from another tab since this one signed in. */
export async function readNewerKey(
  userId: number,
  ownKey: string,
): Promise<Pick<StoredSession, 'key' | 'keyId'> | undefined> {
  const stored = await readStoredSession({}).catch(() => undefined);
  const isNewer = stored && 'key' in stored && stored.userId === userId && stored.key !== ownKey;
  return isNewer ? stored : undefined;
}

/** Key, ids and endpoint are written as one set, so that a later start never mixes two sessions. */
export async function storeSession(
  username: string,
  userId: number,
  key: string,
  keyId: number | null,
): Promise<void> {
  const storage = inject('$localStorage');
  // Somebody else may have been here before, without signing out.
  if (storage.get('tarvex.userId') !== String(userId)) forgetConnections();
  if (!isDemo()) rememberPerson(username, userId);
  storage.set('tarvex.userId', String(userId));
  storage.set('tarvex.keyId', String(keyId));
  storage.set('tarvex.cellApiEndpoint', inject('configService').getUrl());
  storage.set('tarvex.wssEndpoint', inject('configService').getWssEndpoint());
  await storage.setEncrypted('tarvex.key', key);
  // Older versions kept the password itself.
  await storage.removeEncrypted('tarvex.password');
  storage.remove('tarvex.password');
}

/** Who was here last, also after a sign-out. A new account may not know its id yet. */
export function rememberPerson(username: string, userId?: number): void {
  const storage = inject('$localStorage');
  storage.set('tarvex.username', username);
  if (userId) storage.set('tarvex.lastPersonId', String(userId));
  else storage.remove('tarvex.lastPersonId');
}

/** The name and the cell stay, and so does what somebody else has stored from another tab. */
export async function forgetStoredSession(
  userId: number | undefined,
  isRefused = false,
): Promise<void> {
  forgetActingAs();
  forgetConnections();
  const storage = inject('$localStorage');
  // The site that was open last goes with its service later on, which nobody may wait for.
  storage.remove(`tarvex.last_agent.${userId}`);
  const owner = storage.get('tarvex.userId');
  if (userId && owner && owner !== String(userId)) return;
  if (owner && isRefused) {
    storage.set(REFUSED_PERSON, owner);
    storage.remove(REFUSED_PERSON);
  }
  for (const key of ['tarvex.userId', 'tarvex.keyId', 'tarvex.password']) storage.remove(key);
  await storage.removeEncrypted('tarvex.password');
  await storage.removeEncrypted('tarvex.key');
}
