/*
 * Checks the sizes that `pictureFrame` returns.
 */
import { expect, it } from 'vitest';
import { pictureFrame } from './pictureFrame';

// With a short side of 144, 800 by 300 would be 384 wide, over 200, so its long side becomes 144.
it.each([
  ['a flat one stays', [400, 100], [400, 100]],
  ['the short side fills the frame', [300, 288], [150, 144]],
  ['a wide one fits inside', [800, 300], [144, 54]],
  ['a high one fits inside', [300, 800], [54, 144]],
  ['a square', [1000, 1000], [144, 144]],
])('%s', (_, [width = 0, height = 0], [keptWidth, keptHeight]) => {
  expect(pictureFrame({ width, height })).toEqual({ width: keptWidth, height: keptHeight });
});
