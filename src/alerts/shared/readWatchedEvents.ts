import { eventsOf } from '@/domain/alerts/alertEvents';
import type { EventProfile } from '@/domain/alerts/EventProfile';
import { translate } from '@/platform/texts';
import { type Told, whoIsTold } from '../channels/whoIsTold';
import { findWatched } from './findWatched';
import { toldMyself } from './toldMyself';
import { eventsOfDevice, eventsOfSite } from './watchableEvents';

/** Events that reach the same people. */
export interface ToldEvents {
  events: string[];
  told: readonly Told[];
}

/**
 * What can happen to a device or to the open site, and who is told of it by name: through the shared
 * alerts that watch it, and oneself through one's own.
 */
export function readWatchedEvents(deviceId: number | undefined) {
  const watched = findWatched(deviceId);
  if (!watched) return [];
  const isDevice = watched.className === 'Device';
  const active = watched.getEventProfiles().filter(({ is_enabled }) => is_enabled);
  const own = toldMyself(watched);
  const groups = isDevice ? eventsOfDevice(watched, watched.getAgent()) : eventsOfSite();
  const named = groups.map(({ name, events }) => ({
    title: translate(name),
    events: events.map((event) => ({ id: event.id, name: translate(event.name) })),
  }));
  // The service may learn to watch more than this application has words for.
  named[0]?.events.push(...unknownEvents(active, isDevice ? 'device' : 'agent_'));

  return named
    .filter(({ events }) => events.length > 0)
    .map(({ title, events }) => ({
      title,
      rows: bySamePeople(
        events.map(({ id, name }) => {
          const alerts = active.filter((alert) => alert.events.includes(id));
          const channels = new Set(alerts.flatMap((alert) => alert.channels));
          return { events: [name], told: whoIsTold([...channels], own.includes(id)) };
        }),
      ),
    }));
}

function unknownEvents(alerts: readonly EventProfile[], prefix: string) {
  const known = eventsOf().map(({ id }) => id);
  const ids = new Set(alerts.flatMap(({ events }) => events));
  return [...ids]
    .filter((id) => id.startsWith(prefix) && !known.includes(id))
    .map((id) => ({ id, name: id }));
}

function bySamePeople(rows: readonly ToldEvents[]): ToldEvents[] {
  const merged = new Map<string, ToldEvents>();
  for (const { events, told } of rows) {
    const people = JSON.stringify(told);
    const alike = merged.get(people);
    if (alike) alike.events.push(...events);
    else merged.set(people, { events: [...events], told });
  }
  return [...merged.values()];
}
