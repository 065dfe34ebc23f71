/*
 * Feeds short lists of events to connectionPeriods and compares the periods that come out.
 */
import { expect, it } from 'vitest';
import { connectionPeriods } from './connectionPeriods';

/**
 * The index serves as the timestamp, so an expected '1' means that the period took its time from
 * the second event.
 */
const happened = (...events: string[]) =>
  events.map((event, index) => ({ event, timestamp: `${index}`, device_id: null }));

// toString is inherited by plain objects and must not pass for an event.
it.each([
  [['UP', 'CONNECTION_RECOVERED', 'UP'], [{ event: 'UP', timestamp: '2' }]],
  [['DOWN', 'CONNECTION_LOST'], [{ event: 'DOWN', timestamp: '1', alarm: true }]],
  [['CONNECTION_LOST', 'DOWN'], [{ event: 'DOWN', timestamp: '1', alarm: true }]],
  [['CONNECTION_LOST'], [{ event: 'DOWN', timestamp: '0' }]],
  [['WAN_CHANGE', 'toString'], []],
])('%j make the periods %j', (events, expected) => {
  expect(connectionPeriods(happened(...events))).toEqual(expected);
});

it('what happens to a device is no downtime of its site', () => {
  expect(connectionPeriods([{ event: 'DOWN', timestamp: '0', device_id: 7 }])).toEqual([]);
});
