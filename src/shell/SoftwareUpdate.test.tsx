/*
 * Runs the whole application, signs out and then plays the desktop shell, which talks to the page
 * through two functions on window. The banner has to appear on the welcome screen too, send the
 * restart back to the shell and go away with later news.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../tests/support/openApplication';

it('tells the news of the desktop shell also to whoever has signed out', async () => {
  await openApplication('newcomer', '/account');
  await inject('userService').logout();
  await waitFor(() => expect(location.hash).toMatch(/^#\/welcome/));

  // Takes the place of the shell's own function, so the message behind the button can be checked.
  window.sendEventToElectron = vi.fn();
  window.sendEventToWebapp?.('UPDATE_READY');
  await screen.findByText('A new version is ready');
  await userEvent.click(screen.getByRole('button', { name: 'Restart now' }));
  expect(window.sendEventToElectron).toHaveBeenCalledWith('update-and-restart', undefined);
  // The cast lets through an event name that the types don't accept.
  window.sendEventToWebapp?.('CHECKING' as never);
  await waitFor(() => expect(screen.queryByText('A new version is ready')).toBeNull());
});
