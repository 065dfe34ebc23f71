import { beforeEach, expect, it } from 'vitest';
import { registerServices } from '@/platform/injector';
import {
  arranged,
  readChoice,
  readView,
  storeArrangement,
  storeChoice,
  storeView,
} from './storedView';

let userId: number;
registerServices({ userService: () => ({ getUser: () => ({ id: userId }) }) as never });

const columns = [
  { id: 'name', title: 'Site', width: 200, minWidth: 80 },
  { id: 'status', title: 'Status', width: 130 },
];

// Entries outlive a test in localStorage, and one test ends as person 8, so both are set back
// before each.
beforeEach(() => {
  localStorage.clear();
  userId = 7;
});

it('a tile and a saved filter exclude each other, and belong to one person', () => {
  storeChoice('agent', { savedFilter: 12 });
  expect(readChoice('agent')).toEqual({ savedFilter: 12 });
  storeChoice('agent', { tile: 'sites-offline' });
  expect(readChoice('agent')).toEqual({ tile: 'sites-offline' });
  expect(readChoice('device')).toBeUndefined();
  userId = 8;
  expect(readChoice('agent')).toBeUndefined();
});

it('filters, order, places and widths come back; what was stored wrongly is as never stored', () => {
  const view = {
    filters: [{ id: 'status', value: 'OFFLINE' }],
    sortBy: [{ id: 'name', desc: true }],
  };
  storeView('agent', columns, view);
  const [name, status] = columns;
  // `name` asks for 50 but has a minimum of 80, so it comes back 80 wide; `status` only changes
  // its place and keeps its declared 130.
  storeArrangement('agent', [{ id: 'status' }, { id: 'name', width: 50, isSized: true }], columns);
  expect(readView('agent', columns)).toEqual(view);
  expect(arranged('agent', columns)).toEqual([status, { ...name, width: 80, isSized: true }]);
  // A column that is no longer there filters nothing.
  expect(readView('agent', columns.slice(0, 1)).filters).toEqual([]);

  localStorage.setItem('tarvex.inventory.agent.columns.7', '"nonsense"');
  expect(readView('agent', columns)).toEqual({ filters: [] });
  expect(arranged('agent', columns)).toEqual(columns);
});

it('two tabs leave each other the widths and the places that they have not changed', () => {
  const [name, status] = columns as [(typeof columns)[0], (typeof columns)[0]];
  const wide = { ...name, width: 300, isSized: true };
  const narrow = { ...status, width: 90, isSized: true };
  // The second and third calls start from the declared columns, as a tab would that has not seen
  // the first. Neither moves anything against its own `before`, so the stored order, status then
  // name, holds, and the 300 survives the call that only changes `status`.
  storeArrangement('agent', [status, name], columns);
  storeArrangement('agent', [wide, status], columns);
  storeArrangement('agent', [name, narrow], columns);
  expect(arranged('agent', columns)).toEqual([narrow, wide]);
});
