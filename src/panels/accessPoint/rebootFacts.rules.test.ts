import { expect, it } from 'vitest';
import { rebootFacts } from './rebootFacts';

it('counts power cuts in the total, which no line of its own tells', () => {
  const values = rebootFacts({ reboot: { powercycle_count: 2 } }).map(([, value]) => value);
  expect(values).toEqual(['2', '--', '--', '--', '--', '--', '--']);
  expect(rebootFacts(undefined)[0]?.[1]).toBe('');
});
