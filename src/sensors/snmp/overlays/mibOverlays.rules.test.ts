/*
 * Checks that offeredOverlays leaves out linked sets, and the other traffic sets once one of them
 * is linked.
 */
import { expect, it } from 'vitest';
import { offeredOverlays } from './mibOverlays';

const set = (display_name: string, is_linked = false) => ({ display_name, is_linked });

// "Low Network Traffic" stays in both cases, because only names that begin with "Network Traffic"
// count.
it.each([
  [false, ['Network Traffic, 64 bit', 'Low Network Traffic', 'Environment']],
  [true, ['Low Network Traffic', 'Environment']],
])('with a set about traffic linked (%s) no other one is offered', (isLinked, offered) => {
  const others = ['Network Traffic, 64 bit', 'Low Network Traffic', 'Environment'];
  const all = [set('Disks', true), ...others.map((name) => set(name))];
  if (isLinked) all.push(set('Network Traffic', true));
  expect(offeredOverlays(all).map(({ display_name }) => display_name)).toEqual(offered);
});
