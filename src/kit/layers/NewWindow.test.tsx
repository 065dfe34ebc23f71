/*
 * Covers a window that never opens: `window.open` returns null, as browsers do when they block it,
 * so the content must stay where it was.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { Layers } from './Layers';
import { NewWindow } from './NewWindow';

afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

it('leaves its content in place and says so when the browser refuses the window', async () => {
  vi.spyOn(window, 'open').mockReturnValue(null);
  const onWindowClosed = vi.fn();
  render(
    <>
      <NewWindow placeholder="Elsewhere" onWindowClosed={onWindowClosed}>
        34 devices
      </NewWindow>
      <Layers />
    </>,
  );
  // The alert is raised in an effect and drawn by `Layers`, so the test waits for it.
  expect(await screen.findByText('Your browser has blocked the window')).toBeDefined();
  expect(onWindowClosed).toHaveBeenCalledOnce();
  expect(screen.getByText('34 devices')).toBeDefined();
  expect(screen.queryByText('Elsewhere')).toBeNull();
});
