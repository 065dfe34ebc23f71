/*
 * Follows a lazy screen whose script did not arrive, through the ways it can recover: opening by
 * itself, opening on a later visit, or loading the page again. Each test starts from the broken
 * screen that beforeEach renders, then changes what load and read answer and sends online events.
 * load takes the place of the import, read that of fetch.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import '../../tests/support/sampleSession';
import { lazyScreen } from './createComponentState';

const Inventory = () => <p>The inventory</p>;
const load = vi.fn(async () => Inventory);
/**
 * Keeps the page from really being loaded again and counts the attempts.
 */
const reload = vi.spyOn(location, 'reload').mockReturnValue();
const read = vi.fn();

/**
 * Made anew for each test, so that a screen which has once loaded does not help the next test.
 */
let Screen: ReturnType<typeof lazyScreen>;

beforeEach(async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('reportError', () => {});
  vi.stubGlobal('fetch', read.mockRejectedValue(new TypeError('Failed to fetch')));
  // Stays in force until a test sets another answer, so further attempts at loading fail as well.
  load.mockRejectedValue(new TypeError('Failed to fetch'));
  Screen = lazyScreen(() => load());
  render(<Screen />);
  await screen.findByText('This screen could not be shown');
});

it('a screen that was opened without a network opens once it is back', async () => {
  // As long as the file itself can't be read, the import must not be tried again; the count from
  // before is compared below.
  const asked = load.mock.calls.length;
  const ahead = document.createElement('link');
  Object.assign(ahead, { rel: 'modulepreload', href: '/assets/inventory.js' });
  document.head.append(ahead);
  // The first sign of a network may be a wrong one, or come before anybody listens.
  await waitFor(() => {
    dispatchEvent(new Event('online'));
    expect(read).toHaveBeenCalledWith(ahead.href, expect.anything());
  });
  expect(load).toHaveBeenCalledTimes(asked);

  // Now both the file and the import succeed, and the same broken screen has to turn into the
  // inventory without a reload.
  read.mockImplementation(async () => new Response(''));
  load.mockResolvedValue(Inventory);
  dispatchEvent(new Event('online'));
  await screen.findByText('The inventory');
  expect(reload).not.toHaveBeenCalled();
  // The document outlives the test, and a link left in its head would still be there for the next
  // one.
  ahead.remove();
});

it('whoever comes back to a screen gets it also in Safari, which remembers what did not arrive', async () => {
  const ahead = document.createElement('link');
  Object.assign(ahead, { rel: 'modulepreload', href: '/assets/inventory.js' });
  document.head.append(ahead);
  // Forgets the earlier reads, because load below fails until it sees at least one new one.
  read.mockClear().mockImplementation(async () => new Response(''));
  load.mockImplementation(async () => {
    if (read.mock.calls.length === 0) throw new TypeError('Importing a module script failed.');
    return Inventory;
  });
  await Screen.fetchScript();
  cleanup();
  render(<Screen />);
  // Asks without waiting: once the script is there, the first render has to show the screen.
  expect(screen.getByText('The inventory')).toBeDefined();

  // From now on it waits for nothing else that is missing.
  read.mockReturnValue(new Promise(() => {}));
  // A second screen fails while reads never finish. The first has its script and must still
  // answer, without being held up by them.
  const lost = lazyScreen(() => Promise.reject(new TypeError('Failed to fetch')));
  await expect(lost.fetchScript()).rejects.toThrow();
  expect(await Screen.fetchScript()).toBe(Inventory);
  ahead.remove();
});

it('where the browser does not ask for it again the page is loaded, unless something is unsaved', async () => {
  // The file can be read again but load still rejects, which leaves loading the whole page as the
  // way out.
  read.mockImplementation(async () => new Response('<html>'));
  // Stands for unsaved work: preventing beforeunload is how a page objects to being left, and the
  // reload must then not happen.
  const keep = vi.fn((event: Event) => event.preventDefault());
  addEventListener('beforeunload', keep);
  await waitFor(() => {
    dispatchEvent(new Event('online'));
    expect(keep).toHaveBeenCalled();
  });
  expect(reload).not.toHaveBeenCalled();

  removeEventListener('beforeunload', keep);
  // With the objection gone, the next sign of a network leads to the reload.
  dispatchEvent(new Event('online'));
  await waitFor(() => expect(reload).toHaveBeenCalled());
});
