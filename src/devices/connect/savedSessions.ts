import type { Device } from '@/domain/devices/Device';
import { forgetWhere, isConnection } from '@/domain/devices/forgetConnections';
import type { C2eService } from '@/domain/devices/remoteConnections';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';

type Known = Pick<Device, 'id' | 'agent_id' | 'ip_addresses'>;
/** A camera's picture comes through no port of its own. */
type Way = Pick<C2eService, 'service'> & { port: number | '' };

/** What was opened from this browser, so that it need not be asked for again. */
export interface SavedSession {
  id?: string;
  url: string;
  /** Seconds since 1970 until which the link leads somewhere; tunnels stay until they are closed. */
  timeout?: number;
}

export const presentSecond = (): number => Math.floor(now() / 1000);

/** The same for the same text everywhere: entries outlive the page. */
function hashOf(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
  }
  return hash;
}

/** Under other addresses it is another machine. */
const stemOf = ({ id, agent_id, ip_addresses }: Known): string =>
  `tarvex.agent${agent_id}.device${id}.ip${hashOf((ip_addresses ?? []).join(','))}.c2e`;

const keyOf = (device: Known, { service, port }: Way): string =>
  `${stemOf(device)}${service}${port}`;

export const savedSession = (device: Known, way: Way): Partial<SavedSession> =>
  inject('$localStorage').getObject<Partial<SavedSession>>(keyOf(device, way));

export function saveSession(device: Known, way: Way, session: SavedSession): void {
  // In a year thousands would pile up, and hold up the sign-out.
  forgetWhere((name) => isConnection(name) && isOver(name));
  inject('$localStorage').setObject(keyOf(device, way), session);
  liveChanged();
}

function isOver(name: string): boolean {
  const { timeout } = inject('$localStorage').getObject<Partial<SavedSession>>(name, {}, true);
  return timeout !== undefined && timeout <= presentSecond();
}

/** Of every protocol and port, or of one; partner editions write their name before the key. */
export function clearSavedSessions(device: Known, way?: Way): void {
  const key = way ? keyOf(device, way) : stemOf(device);
  forgetWhere((name) => name.includes(key));
}

/** A tunnel that is open still leads there, and nobody else knows its address. */
export function clearSavedPages(device: Known): void {
  const stem = stemOf(device);
  forgetWhere((name) => name.includes(stem) && !name.includes(`${stem}tcp`));
}
