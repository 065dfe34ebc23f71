import { translate } from '@/platform/texts';
import { findWatched } from './findWatched';
import { eventsOfDevice, eventsOfSite } from './watchableEvents';

/** What can happen to a device or to the open site, each event with the shared alerts that tell of it. */
export function readWatchedEvents(deviceId: number | undefined) {
  const watched = findWatched(deviceId);
  if (!watched) return [];
  const groups =
    watched.className === 'Device' ? eventsOfDevice(watched, watched.getAgent()) : eventsOfSite();
  const active = watched.getEventProfiles().filter(({ is_enabled }) => is_enabled);
  return groups
    .filter(({ events }) => events.length > 0)
    .map(({ name: title, events }) => ({
      title: translate(title),
      events: events.map(({ id, name }) => ({
        name: translate(name),
        alerts: active.filter((alert) => alert.events.includes(id)).map((alert) => alert.name),
      })),
    }));
}
