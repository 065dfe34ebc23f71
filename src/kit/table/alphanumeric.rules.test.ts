/*
 * Sorts a reversed copy, so the expected order itself stays untouched for comparison.
 */
import { expect, it } from 'vitest';
import { alphanumeric } from './alphanumeric';

it('orders numbers in texts by their size', () => {
  const ordered = ['', 'abc', 'abc1', 'item2', 'item10', 'item10a', '9', '10'];
  expect(ordered.toReversed().sort(alphanumeric)).toEqual(ordered);
});
