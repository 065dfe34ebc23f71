/*
 * Checks the names for platforms; 'constructor' proves that a property inherited from
 * Object.prototype is not taken for a label.
 */
import { expect, it } from 'vitest';
import { platformLabel } from './platformLabel';

it.each([
  ['raspberry', true, 'tarvex'],
  ['raspberry', false, 'raspberry'],
  ['netgear', false, 'ReadyNAS'],
  ['luxul', false, 'luxul'],
  ['constructor', false, 'constructor'],
  [undefined, false, '-'],
])('the platform %s (own box: %s) is called "%s"', (platform, isBox, label) => {
  expect(platformLabel(platform, isBox)).toBe(label);
});
