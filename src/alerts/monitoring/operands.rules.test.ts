/*
 * Checks row by row which of two typed values is complained about, and with what message.
 */
import { expect, it } from 'vitest';
import { problemsOfValues } from './operands';

it.each([
  ['80', '', true, []],
  ['', '', true, []],
  ['80 %', '', true, [/without its unit/]],
  ['824,097', '', true, []],
  ['9,000', '824,097', true, []],
  ['9,000', '824', true, [undefined, /higher value/]],
  ['20', '80', true, []],
  ['20', 'many', true, [undefined, /without its unit/]],
  ['80', '20', true, [undefined, /higher value/]],
  ['up', '', false, []],
])(
  'finds a condition that no value could ever meet: "%s", "%s"',
  (first, second, isFigure, found) => {
    // A place without a pattern must come back undefined, so a needless complaint fails too.
    expect(problemsOfValues([first, second], isFigure)).toEqual(
      [0, 1].map((place) => found[place] && expect.stringMatching(found[place])),
    );
  },
);
