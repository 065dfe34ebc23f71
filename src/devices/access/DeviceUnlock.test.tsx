/*
 * Follows the unlock card through the three values its link can have: none, empty and filled. The
 * same card is drawn again with each, against a signed-in sample session.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { DeviceUnlock } from './DeviceUnlock';

const SITE = 107_001;

// The card is taken down first, so nothing is mounted any more when the session ends.
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

it('asks for a link once the device may have one, and copies it', async () => {
  const service = await signInAs('owner', { sites: 1, devices: 20 });
  inject('agentService').setCurrentAgentId(SITE);
  await inject('deviceService').getDevices();
  const [id = 0] = service.records.devices.of(SITE).keys();
  // Without an argument the property is left out entirely, which the card treats differently from
  // an empty string.
  const draw = (link?: string) => (
    <DeviceUnlock
      icon="lock"
      description="Unlocked by its maker"
      buttonLabel="Ask"
      copyButtonLabel="Copy"
      deviceId={id}
      {...(link !== undefined && { link })}
    />
  );
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  // The setup also puts a stub in place of the clipboard, which the last line reads back.
  const person = userEvent.setup();
  const { rerender } = render(draw());
  await person.click(screen.getByRole('button', { name: 'Ask' }));
  // Without a link property a click must not request anything, so no error may have been told.
  expect(told).not.toHaveBeenCalled();

  // This one asks for a password instead.
  rerender(draw(''));
  // An empty link does send the request. It fails for this device, so the error is expected to be
  // told and the loader to be gone again.
  await person.click(screen.getByRole('button', { name: 'Ask' }));
  await waitFor(() => expect(told).toHaveBeenCalledWith('Error:', undefined));
  expect(inject('globalLoaderService').loader.display).toBe(false);

  rerender(draw('https://maker.example/allow'));
  await person.click(screen.getByRole('button', { name: 'Copy' }));
  expect(await navigator.clipboard.readText()).toBe('https://maker.example/allow');
});
