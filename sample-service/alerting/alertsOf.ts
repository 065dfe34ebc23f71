import type { Records } from '../core/records';
import type { Device } from '../devices/devices.records';
import type { Site } from '../sites/sites.records';
import type { Channel } from './channels.records';

/** A site or a device went away, or came back. */
export interface AlertEvent {
  thing: Site | Device;
  isUp: boolean;
  /** Milliseconds since 1970. */
  at: number;
}

export interface SentAlert {
  at: number;
  event: 'device_offline' | 'device_online' | 'agent_offline' | 'agent_online' | 'value';
  site_id: number;
  /** Without one it is about the site itself. */
  device_id?: number;
  /** The shared alert that it belongs to; without one it is personal. */
  event_profile_id?: number;
  /** The condition that a value has begun to meet. */
  monitoring_profile_id?: number;
  /** The kind of the channel; for a person "email" or "mobile". */
  by: string;
  /** What the channel is called, else where it leads; of a ticket system its name. */
  to: string;
}

type Message = Pick<SentAlert, 'event_profile_id' | 'by' | 'to'> & { address: string };

/** As the rules of alert profiles number them. */
const OFFLINE = 1;
const ONLINE = 2;
const MAIL = 1;
const APP = 2;

/** Whom an event reaches, through shared alerts and as a person. */
export function alertsOf(records: Records, { thing, isUp, at }: AlertEvent): SentAlert[] {
  const device = 'agent_id' in thing ? thing : undefined;
  const site = device ? records.sites.get(device.agent_id) : (thing as Site);
  const owner = records.accounts.get(site?.access_right.target_user_id ?? 0);
  if (!site || !owner) return [];

  const event = `${device ? 'device' : 'agent'}_${isUp ? 'online' : 'offline'}` as const;
  const messages = [
    ...sharedMessages(records, owner.employer_id, thing.event_profile_ids, event),
    // Whoever switches their personal alerts off silences nobody else.
    ...(owner.alert_level === 'ALL' ? mediaOf(records, site, device, isUp) : []).map((by) => ({
      by,
      to: owner.name,
      address: owner.name,
    })),
  ];
  const about = { at, event, site_id: site.id, ...(device && { device_id: device.id }) };
  return onceEach(messages).map(({ address, ...message }) => ({ ...about, ...message }));
}

/** Several alerts may lead to one mailbox. */
function onceEach(messages: Message[]): Message[] {
  const places = messages.map(({ by, address }) => `${by.toLowerCase()} ${address}`);
  return messages.filter((_message, index) => places.indexOf(places[index] ?? '') === index);
}

function sharedMessages(
  { eventProfiles, channels }: Records,
  companyId: number,
  boundIds: readonly number[],
  event: string,
): Message[] {
  return boundIds.flatMap((id) => {
    const alert = eventProfiles.get(companyId).get(id);
    if (!alert?.is_enabled || !alert.events.includes(event)) return [];
    return alert.channels.flatMap((channelId) => {
      const channel = channels.get(companyId).get(channelId);
      return channel
        ? { event_profile_id: id, address: channel.endpoint, ...shownChannel(channel) }
        : [];
    });
  });
}

export const shownChannel = ({ type, description, endpoint }: Channel) => ({
  by: type,
  to: type === 'TICKETING_SYSTEM' ? endpoint : description || endpoint,
});

/** How the owner of the site wants to be told of it. */
function mediaOf(
  { alertProfiles, siteAlerts }: Records,
  site: Site,
  device: Device | undefined,
  isUp: boolean,
): string[] {
  const rules = alertProfiles.get(site.id).get(device?.personal_alert?.id ?? 0)?.event_handlers;
  const isWanted = (medium: number) =>
    rules?.some(
      ({ event_id, medium_id, enabled }) =>
        enabled && medium_id === medium && event_id === (isUp ? ONLINE : OFFLINE),
    );
  const wanted = device
    ? { email: isWanted(MAIL), mobile: isWanted(APP) }
    : (siteAlerts.get(site.id).status ?? {});
  return Object.entries(wanted).flatMap(([medium, isOn]) => (isOn ? [medium] : []));
}
