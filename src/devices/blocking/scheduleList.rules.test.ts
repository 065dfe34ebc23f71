/*
 * Checks computeScheduleList with plans written as short texts. plan and minuteOf turn these into
 * actions, and the resulting blocks are turned back into text for comparison. The table covers a
 * blocked device, and the last test one that is let in.
 */
import { expect, it } from 'vitest';
import { computeScheduleList, type ScheduleAction } from './scheduleList';

/**
 * The position is the weekDay number, for reading and for printing, so Monday has to stay first.
 */
const DAYS = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

/** "Sun 21:00" as the minute of the week. */
function minuteOf(text: string): number {
  // "Sun 21:00" becomes 6 * 1440 + 21 * 60 = 9900.
  const [day = '', clock = ''] = text.split(' ');
  const [hours = 0, minutes = 0] = clock.split(':').map(Number);
  return DAYS.indexOf(day) * 1440 + hours * 60 + minutes;
}

const plan = (...times: string[]): ScheduleAction[] =>
  times.map((text, id) => {
    // The action code is split off, and the day and clock are joined again for minuteOf.
    const [action_code, ...time] = text.split(' ');
    return {
      id,
      time: minuteOf(time.join(' ')),
      action_code: action_code as ScheduleAction['action_code'],
    };
  });

// In the third row the block runs from minute 9900 over the end of the week to 60, and minute 30
// lies within it. In the fourth the time is 60 itself, which no longer counts. In the last row the
// fifth action has no partner and yields no block.
it.each<[string, ScheduleAction[], string, string[]]>([
  ['nothing', [], 'Mon 00:00', []],
  ['one hour', plan('JAM Sun 01:00', 'UNJAM Sun 02:00'), 'Mon 00:30', ['Sun 01:00-02:00']],
  [
    'a night at the end of the week',
    plan('UNJAM Mon 01:00', 'JAM Sun 21:00'),
    'Mon 00:30',
    ['Sun 21:00-01:00 next now'],
  ],
  [
    'a block that has just ended',
    plan('UNJAM Mon 01:00', 'JAM Sun 21:00'),
    'Mon 01:00',
    ['Sun 21:00-01:00 next'],
  ],
  [
    'an end before the first beginning',
    plan('UNJAM Mon 05:00', 'JAM Mon 23:00'),
    'Tue 12:00',
    ['Mon 23:00-05:00 now'],
  ],
  [
    'several days, and an end that is missing',
    plan('JAM Tue 08:00', 'UNJAM Tue 09:30', 'JAM Sat 10:00', 'UNJAM Sat 11:00', 'JAM Sat 12:00'),
    'Tue 09:00',
    ['Tue 08:00-09:30 now', 'Sat 10:00-11:00'],
  ],
])('lists %s', (_, actions, now, expected) => {
  // isBlocked is true in every row, so "now" depends on the time alone.
  const list = computeScheduleList(actions, { isBlocked: true, minuteOfWeek: minuteOf(now) });
  // All seven days are expected even for an empty plan, with Sunday in front.
  expect(list.map(({ weekDay }) => DAYS[weekDay])).toEqual(['Sun', ...DAYS.slice(0, 6)]);
  const blocks = list.flatMap(({ weekDay, intervals }) =>
    intervals.map(({ start, end, nextDay, current }) =>
      [`${DAYS[weekDay]} ${start}-${end}`, nextDay && 'next', current && 'now']
        .filter(Boolean)
        .join(' '),
    ),
  );
  expect(blocks).toEqual(expected);
});

it('marks no block as current while the device is let in', () => {
  const actions = plan('JAM Mon 01:00', 'UNJAM Mon 03:00');
  // Minute 120 lies between 60 and 180, so only isBlocked keeps the block from being current. The
  // skipped first entry is Sunday.
  const [, monday] = computeScheduleList(actions, { isBlocked: false, minuteOfWeek: 120 });
  expect(monday?.intervals).toMatchObject([{ current: false }]);
});
