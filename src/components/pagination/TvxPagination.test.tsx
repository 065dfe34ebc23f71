/*
 * Runs `TvxPagination` against a real router with addresses in the hash, so that the address, the
 * history and the fetches are checked together. Each test opens a page through `open`, then
 * compares the calls of `load` with the address.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { hashLocationPlugin } from '@uirouter/core';
import { servicesPlugin, UIRouter, UIRouterReact } from '@uirouter/react';
import { afterEach, expect, it, vi } from 'vitest';
import { inAddress } from '@/components/inAddress';
import '@/kit/kit.texts';
import { TvxPagination } from './TvxPagination';

const load = vi.fn();
let router: UIRouterReact;

/**
 * Inside `act`, so that the effects of the new address have run before a test goes on.
 */
const go = (page: string) =>
  act(async () => void (await router.stateService.go('tickets', { page })));

/**
 * Goes to the page before the first render, as a link would. The function returned draws the same
 * list with another count, keeping the router and the mounted component.
 */
async function open(page: string, count: number) {
  router = new UIRouterReact();
  router.plugin(servicesPlugin);
  router.plugin(hashLocationPlugin);
  router.stateRegistry.register({
    name: 'tickets',
    url: '/tickets?page',
    params: { page: inAddress },
  });
  await go(page);
  const draw = (items: number) => (
    <UIRouter router={router}>
      <TvxPagination count={items} take={10} activate={load} />
    </UIRouter>
  );
  const { rerender } = render(draw(count));
  return (items: number) => rerender(draw(items));
}

// The component is unmounted before its router is disposed of, and the recorded calls are cleared
// because `load` is shared by the tests.
afterEach(() => {
  cleanup();
  router.dispose();
  load.mockClear();
});

const isAt = (address: string) => waitFor(() => expect(location.hash).toBe(address));

it('loads the page of the address, and follows it', async () => {
  // With a count of 0 no row is drawn, yet page 4 is fetched and its address kept.
  const setCount = await open('4', 0);
  expect(load.mock.calls).toEqual([[4, 10]]);
  setCount(200);
  expect(screen.getByTestId('currentPage').textContent).toBe('4');

  await userEvent.click(screen.getByRole('button', { name: 'Next page' }));
  await isAt('#/tickets?page=5');
  history.back();
  await waitFor(() => expect(load).toHaveBeenLastCalledWith(4, 10));
  await go('6');
  expect(load.mock.calls).toEqual([
    [4, 10],
    [5, 10],
    [4, 10],
    [6, 10],
  ]);
  // Pressing the present page changes nothing, so the count of fetches stays at four.
  await userEvent.click(screen.getByTestId('currentPage'));
  expect(load).toHaveBeenCalledTimes(4);
});

it('has no row for a single page and leaves the address alone', async () => {
  await open('', 10);
  expect(load.mock.calls).toEqual([[1, 10]]);
  expect(screen.queryByTestId('pagination')).toBeNull();
  expect(location.hash).toBe('#/tickets');
});

// With ten items a page, 41 items make five pages, so page 8 gives way to 5. Nine items make one
// page, and the parameter leaves the address altogether.
it.each([
  ['the last page', 41, '#/tickets?page=5'],
  ['the only page', 9, '#/tickets'],
])('goes to %s when the addressed one is gone', async (_, count, address) => {
  await open('8', count);
  await isAt(address);
  expect(load).toHaveBeenLastCalledWith(Math.ceil(count / 10), 10);
});
