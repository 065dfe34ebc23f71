/*
 * Runs the folding and option hooks against the opened sample application and checks what they
 * store. Each hook mounted later starts from the stored options, which is how the tests see what
 * was really kept and not just what one hook holds in its state.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';
import { useFolding } from './useFolding';
import { useMapOptions } from './useMapOptions';

const SITE = 107_001;

afterEach(() => inject('userService').logout());

it('a map on which nothing is folded any more gives up folding, until somebody folds it again', async () => {
  await openApplication('owner', `/site/${SITE}/devices`, { sites: 1, devices: 40 });
  const { result } = renderHook(() => useFolding(SITE));
  const groups = () => result.current.graph.nodes.filter(({ type }) => type === 'CLUSTER');
  expect(groups().length).toBeGreaterThan(1);
  // Each round takes the first group of the newest graph, as unfolding one yields another graph.
  // The marks must stay on until the last group is gone.
  for (let [group] = groups(); group; [group] = groups()) {
    expect(result.current.options.highlight_important_devices).toBe(true);
    const { unfold, graph } = result.current;
    act(() => unfold(group as NonNullable<typeof group>, graph));
  }
  const { options } = renderHook(() => useFolding(SITE)).result.current;
  expect(options).toMatchObject({ collapse_leafs: false, highlight_important_devices: false });

  // Folding again also forgets which groups were unfolded; otherwise none would come back here.
  act(() => result.current.changeOptions({ collapse_leafs: true }));
  expect(groups().length).toBeGreaterThan(1);
});

it('two tabs leave each other the options that they have not changed', async () => {
  await openApplication('owner', `/site/${SITE}/devices`, { sites: 1, devices: 40 });
  // Both are mounted before either changes anything, so the second still holds the old value of
  // the first one's option. Storing its whole state would undo that change.
  const [one, other] = [1, 2].map(() => renderHook(() => useMapOptions(SITE)).result);
  act(() => one?.current[1]({ highlight_alerted_devices: true }));
  act(() => other?.current[1]({ display_not_updated: true }));
  const [options] = renderHook(() => useMapOptions(SITE)).result.current;
  expect(options).toMatchObject({ highlight_alerted_devices: true, display_not_updated: true });
});
