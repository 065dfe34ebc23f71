/*
 * Invents what colleagues did on a site during a span of time. `storyOf` finds the accounts that
 * can see the site, has `repairsOn` react to outages and `routineOn` fill ordinary days, then
 * drops what is older than the site and sorts the rest. The activity log asks for one span after
 * another, each starting where the last ended, so both functions have to place an event in one
 * span only.
 */
import type { Random } from '../core/random';
import type { World } from '../core/records';
import { DAY, MINUTE } from '../core/time';
import { deviceAt } from '../devices/deviceIds';
import type { Device } from '../devices/devices.records';
import { isSeenBy } from '../sites/siteAccess';
import type { Site } from '../sites/sites.records';
import type { Span } from '../timeline/spans';
import type { Activity } from './activity.records';

const connectionOpened = { type: 'click2enter', description: 'Remote connection opened' };

/** What people did on a site in that time: about its outages, and on an ordinary day. */
export function storyOf(world: World, site: Site, period: Span): Activity[] {
  const colleagues = [...world.records.accounts.values()]
    .filter((account) => isSeenBy(site, account))
    .map(({ display_name }) => display_name);
  // Each entry needs a name to stand under.
  if (colleagues.length === 0) return [];
  const born = Date.parse(site.creation_time);
  return [
    ...repairsOn(world, site, period, colleagues),
    ...routineOn(world, site, period, colleagues),
  ]
    .filter(({ timestamp }) => timestamp >= born)
    .sort((a, b) => a.timestamp - b.timestamp);
}

const CAUSES = [
  'Its plug was loose',
  'An electrician had switched off the room',
  'It hung and had to be restarted by hand',
  'Somebody had pulled its cable while cleaning',
];

/** Somebody looks after what was away for a while, and sometimes writes down what it was. */
function repairsOn(
  { records, random }: World,
  site: Site,
  { from, to }: Span,
  colleagues: string[],
): Activity[] {
  // What hangs on it went away with it; it comes first among them.
  const causes = new Map<number, { device: Device; outage: Span }>();
  for (const device of records.devices.of(site.id).values()) {
    if (device.importance !== 'VITAL') continue;
    for (const outage of records.timeline.outagesOf(device, from, to)) {
      // An outage counts in the span in which it ends, with `from` included and `to` not. One that
      // is still going on waits for a later span.
      const isOver = outage.to >= from && outage.to < to;
      if (isOver && !causes.has(outage.from)) causes.set(outage.from, { device, outage });
    }
  }
  // An outage during which the site itself was away is left out, as it can't be put down to one
  // device.
  return [...causes.values()]
    .filter(({ outage }) => records.timeline.outagesOf(site, outage.from, outage.to).length === 0)
    .flatMap(({ device, outage }) => {
      const chance = random(`repair on ${site.id} at ${outage.from}`);
      return chance.chance(0.4) ? repair(device, outage, chance.pick(colleagues), chance) : [];
    });
}

function repair({ id, name }: Device, outage: Span, user: string, chance: Random): Activity[] {
  const minutes = Math.round((outage.to - outage.from) / MINUTE);
  // A short outage is told as the reboot that caused it, 2 seconds before it began. The minutes
  // are rounded first: 3 minutes 29 seconds count as 3 and make a reboot, 3 minutes 30 seconds
  // count as 4 and lead to a visit.
  if (minutes < 4) {
    const timestamp = outage.from - 2000;
    return [{ user, type: 'device_reboot', description: 'Rebooted', device_id: id, timestamp }];
  }
  // Somebody looks 1 to 2.5 minutes after the end and may write the note 2 to 6 minutes later. For
  // an outage that ended at 10:00, the note comes by 10:08:30.
  const look = { user, device_id: id, timestamp: outage.to + chance.between(60_000, 150_000) };
  const note = {
    user,
    type: 'note',
    timestamp: look.timestamp + chance.between(2 * MINUTE, 6 * MINUTE),
    description: `${name} was away for ${minutes} minutes. ${chance.pick(CAUSES)}.`,
  };
  return [
    { ...connectionOpened, subtype: 'https', ...look },
    ...(chance.chance(0.3) ? [note] : []),
  ];
}

/** At most two things a day, in working hours. */
function routineOn(
  { records, random }: World,
  site: Site,
  { from, to }: Span,
  colleagues: string[],
): Activity[] {
  const devices = [...records.devices.of(site.id).values()];
  const days = [];
  // Days are counted in UTC from 1970. A span from day 1.5 to day 3.2 takes days 1, 2 and 3 whole,
  // and the filter at the end removes what lies outside the span.
  for (let day = Math.floor(from / DAY); day <= to / DAY; day++) days.push(day);
  return days
    .flatMap((day) => {
      const chance = random(`activity on ${site.id} on day ${day}`);
      return Array.from({ length: chance.between(0, 2) }, (): Activity => {
        // Minutes since midnight, so 540 and 30,000 milliseconds give 09:00:30 UTC.
        const timestamp =
          day * DAY + chance.between(7 * 60, 16 * 60) * MINUTE + chance.between(0, 59_999);
        const user = chance.pick(colleagues);
        const device = chance.pick(devices);
        // On a site without devices, VPN starts are all that can be told.
        if (!device || chance.chance(0.2)) {
          return { type: 'vpn', subtype: 'started', description: 'VPN started', user, timestamp };
        }
        // It has been taken off the site since.
        const isRemoved = chance.chance(0.15);
        // Counts 50 past the number of devices, so that the id fits none of them; the enriched log
        // then says `Unknown`.
        const device_id = isRemoved ? deviceAt(site.id, devices.length + 50) : device.id;
        const canRestore = !isRemoved && /switch/i.test(device.type.label);
        return canRestore
          ? {
              type: 'device_configuration_restore',
              description: 'Configuration restored',
              user,
              device_id,
              timestamp,
            }
          : {
              ...connectionOpened,
              subtype: chance.pick(['https', 'http', 'ssh', 'rdp']),
              user,
              device_id,
              timestamp,
            };
      });
    })
    .filter(({ timestamp }) => timestamp >= from && timestamp < to);
}
