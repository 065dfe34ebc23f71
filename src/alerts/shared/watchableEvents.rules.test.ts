/*
 * Checks which events are offered for a device and for a site. Each later row of the table differs
 * from the first in one thing, the protocol or the site.
 */
import { expect, it } from 'vitest';
import { eventsOfDevice, eventsOfSite } from './watchableEvents';

const idsOf = (groups: ReturnType<typeof eventsOfSite>) =>
  groups.map(({ events }) => events.map(({ id }) => id));
const site = (capabilities: string[], isNew = true) => ({
  capabilities,
  hasPeriodicRTDCapability: () => isNew,
});
const PING = ['NETWORK/NATIVE_PING'];

it.each([
  ['IP', site(PING), { heartbeat: true, delay: true }],
  ['DUMMY', site(PING), { heartbeat: false, delay: true }],
  ['IP', site([]), { heartbeat: true, delay: false }],
  ['IP', site(PING, false), { heartbeat: true, delay: false }],
  ['IP', undefined, { heartbeat: true, delay: false }],
] as const)(
  'offers for a device of protocol %s only what its site can see',
  (protocol, of, offered) => {
    // Flattened, so that it doesn't matter in which group an event stands.
    const ids = idsOf(eventsOfDevice({ protocol }, of)).flat();
    expect(ids.includes('device_heartbeat_lost')).toBe(offered.heartbeat);
    expect(ids.includes('device_packet_loss')).toBe(offered.delay);
  },
);

it('sets the speed of a site apart', () => {
  // Expects one group from the catalogue plus the one set apart; a further group would land in
  // `performance`.
  const [events, performance] = idsOf(eventsOfSite());
  expect(events).not.toContain('agent_speed_test');
  expect(performance).toEqual(['agent_speed_test']);
});
