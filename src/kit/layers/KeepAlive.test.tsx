/*
 * Checks that KeepAlive holds content beyond its place on the screen, and that a break inside it
 * stays there. The cases draw below KeepAliveProvider, which owns the content.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { use, useState } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { KeepAlive, KeepAliveContext, KeepAliveProvider } from './KeepAlive';

afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/**
 * Switch removes the place of the content, while Delete drops the content itself from the
 * registry.
 */
function Dashboard() {
  const registry = use(KeepAliveContext);
  const [isShown, setShown] = useState(true);
  return (
    <>
      <button type="button" onClick={() => setShown(!isShown)}>
        Switch
      </button>
      <button type="button" onClick={() => registry?.uncache('traffic')}>
        Delete
      </button>
      {isShown && (
        <KeepAlive id="traffic">
          <input aria-label="Title" />
        </KeepAlive>
      )}
    </>
  );
}

it('leaves the screens beside it when its content breaks', () => {
  // The second paragraph is given a plain object, which React refuses to draw. The error is
  // expected, so its reports are silenced.
  vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('reportError', vi.fn());
  render(
    <>
      <p>The menu</p>
      <KeepAlive id="broken">
        <p>{JSON.parse('{}')}</p>
      </KeepAlive>
    </>,
    { wrapper: KeepAliveProvider },
  );
  expect(screen.getByText('The menu')).toBeTruthy();
  expect(screen.getByRole('alert')).toBeTruthy();
});

it('keeps content that is out of sight until its owner drops it', async () => {
  const user = userEvent.setup();
  render(<Dashboard />, { wrapper: KeepAliveProvider });
  const click = (name: string) => user.click(screen.getByRole('button', { name }));
  const title = () => screen.queryByRole<HTMLInputElement>('textbox', { name: 'Title' });
  await user.type(screen.getByRole('textbox', { name: 'Title' }), 'Uplinks');

  await click('Switch');
  expect(title()).toBeNull();
  await click('Switch');
  expect(title()?.value).toBe('Uplinks');

  // Dropped while out of sight, the content is built anew when shown again, so the field comes
  // back empty.
  await click('Switch');
  await click('Delete');
  await click('Switch');
  expect(title()?.value).toBe('');
});
