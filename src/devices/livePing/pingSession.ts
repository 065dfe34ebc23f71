import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { rtdSessionHandler } from '@/requests/sites/siteConnectionHandlers';

interface SavedSession {
  /** Null once nobody answers there any more. */
  url: string | null;
  /** Unix seconds until which the address is good. */
  timeout: number;
}

const LIFETIME = 5 * 60;
const EXPIRED = 10 * 60;

const seconds = () => Math.floor(now() / 1000);
/** A session belongs to the person who opened it and to one collector. */
const storageKey = (siteId: number) =>
  `tarvex.rtd_session.${inject('userService').getUserId()}.${siteId}`;

const save = (siteId: number, session: SavedSession) =>
  inject('$localStorage').setObject(storageKey(siteId), session);

/** Where the collector of a site tells its pings: the address of a short while ago, else a new one. */
export async function findPingAddress(siteId: number): Promise<string> {
  const saved = inject('$localStorage').getObject<Partial<SavedSession>>(storageKey(siteId));
  if (saved.url && seconds() <= (saved.timeout ?? 0)) return saved.url;
  const { connection } = await rtdSessionHandler.openRTDConnection(siteId);
  save(siteId, { url: connection.link, timeout: seconds() + LIFETIME });
  return connection.link;
}

export const forgetPingAddress = (siteId: number): void =>
  save(siteId, { url: null, timeout: seconds() - EXPIRED });
