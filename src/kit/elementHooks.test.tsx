/*
 * Tests two hooks that tie a listener to an element, each through a small component that hands the
 * hook's ref to a real element. One is checked with clicks, the other with a ResizeObserver made
 * here, which fires on demand.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useRef } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { useOnResize } from './useOnResize';
import { useOutsideClick } from './useOutsideClick';

// Stubs are removed here so that a failed expectation can't leave them to the next test.
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

function Panel({ onOutside, enabled }: { onOutside: () => void; enabled: boolean }) {
  const opener = useRef<HTMLButtonElement>(null);
  // The opener lies outside of the panel but is listed as belonging to it, so pressing it doesn't
  // count.
  const panel = useOutsideClick<HTMLDivElement>(onOutside, enabled, document, [opener]);
  return (
    <>
      <div ref={panel}>Panel</div>
      <button type="button" ref={opener}>
        Opener
      </button>
      <p>Elsewhere</p>
    </>
  );
}

it('hears presses outside of the element and of what belongs to it, while enabled', async () => {
  const user = userEvent.setup();
  const onOutside = vi.fn();
  const { rerender } = render(<Panel onOutside={onOutside} enabled />);
  await user.click(screen.getByText('Panel'));
  await user.click(screen.getByText('Opener'));
  expect(onOutside).not.toHaveBeenCalled();
  await user.click(screen.getByText('Elsewhere'));
  expect(onOutside).toHaveBeenCalledOnce();

  rerender(<Panel onOutside={onOutside} enabled={false} />);
  await user.click(screen.getByText('Elsewhere'));
  // Still the one call from before, as the hook is switched off now.
  expect(onOutside).toHaveBeenCalledOnce();
});

function Chart({ onResize }: { onResize: (element: Element) => void }) {
  return <div ref={useOnResize<HTMLDivElement>(onResize)}>Chart</div>;
}

it('watches the element from its first drawing until it goes', async () => {
  // Holds a function for each observed element that plays a resize of it; empty once nothing is
  // observed.
  const watched = new Map<Element, () => void>();
  class Observer {
    constructor(private readonly notify: (changes: object[]) => void) {}
    /**
     * The change it reports is an empty object, so the hook can't get the element from there and
     * has to know it itself.
     */
    observe = (element: Element) => watched.set(element, () => this.notify([{}]));
    disconnect = () => watched.clear();
  }
  vi.stubGlobal('ResizeObserver', Observer);
  const onResize = vi.fn();
  const { unmount } = render(<Chart onResize={onResize} />);
  const chart = screen.getByText('Chart');
  expect([...watched.keys()]).toEqual([chart]);

  act(() => watched.get(chart)?.());
  // Waited for, so the hook may report later than the observer does.
  await waitFor(() => expect(onResize).toHaveBeenCalledWith(chart));
  unmount();
  expect(watched.size).toBe(0);
});
