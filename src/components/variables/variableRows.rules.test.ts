/*
 * Feeds a small tree made by hand to rowsAt and checks how values that are no texts come out.
 */
import { expect, it } from 'vitest';
import type { VariableTree } from '@/requests/variables/variableRequests';
import { rowsAt } from './variableRows';

it('switches, numbers and missing values are read as texts are', () => {
  const disk = {
    internal: { value: false },
    size: { value: 0 },
    model: { value: null },
    type: null,
  };
  // The null thing still gives a row, only without cells; a null fact keeps its key with
  // undefined.
  const tree = { disk: { physical: { 0: disk, 1: null } } } as unknown as VariableTree;
  const [first, second] = rowsAt(tree, 'disk/physical');
  const values = Object.values(first?.cells ?? {}).map((variable) => variable?.value);
  expect(values).toEqual(['false', '0', null, undefined]);
  expect(second?.cells).toEqual({});
});
