import { expect, it } from 'vitest';
import { problemsOfValues } from './operands';

it.each([
  ['80', '', true, {}],
  ['', '', true, {}],
  ['80 %', '', true, { first: /without its unit/ }],
  ['20', '80', true, {}],
  ['20', 'many', true, { second: /without its unit/ }],
  ['80', '20', true, { second: /higher value/ }],
  ['up', '', false, {}],
])(
  'finds a condition that no value could ever meet: "%s", "%s"',
  (first, second, isFigure, found) => {
    const problems = Object.entries(problemsOfValues({ first, second }, isFigure));
    expect(problems.filter(([, problem]) => problem)).toEqual(
      Object.entries(found).map(([field, text]) => [field, expect.stringMatching(text)]),
    );
  },
);
