import { expect, it } from 'vitest';
import { buildArcPath, deg2rad, per2deg } from './buildArcPath';

it.each([
  [0, 0, 0, [17.5, 7]],
  [25, 0, 1, [28, 17.5]],
  [50, 0, 1, [17.5, 28]],
  [75, 1, 1, [7, 17.5]],
  [100, 0, 0, [17.5, 7]],
])('a ring of %d % ends where it should', (percentage, isLarge, isClockwise, end) => {
  const sweep = deg2rad(per2deg(percentage));
  const path = buildArcPath(17.5, 17.5, 10.5, 10.5, 1.5 * Math.PI, sweep).split(' ');
  const rounded = path.map((part) => (Number.isNaN(Number(part)) ? part : Number(part).toFixed(3)));
  const numbers = [17.5, 7, 'A', 10.5, 10.5, 0, isLarge, isClockwise, ...end];
  expect(rounded).toEqual([
    'M',
    ...numbers.map((part) => (typeof part === 'number' ? part.toFixed(3) : part)),
  ]);
});
