/*
 * Checks the zone names against the Intl data of the engine that runs the test.
 */
import { expect, it } from 'vitest';
import { zoneNames } from './zoneNames';

it('offers each zone by its older names, too, and none that clocks do not know', () => {
  const names = zoneNames();
  expect(names).toEqual(
    expect.arrayContaining(['US/Eastern', 'Japan', 'Poland', 'Europe/Kyiv', 'America/New_York']),
  );
  expect(names.filter((name) => /UTC|GMT|UCT/.test(name))).toEqual([]);
  // The constructor throws a RangeError for a zone it does not know.
  for (const timeZone of names) new Intl.DateTimeFormat('en-US', { timeZone });
});
