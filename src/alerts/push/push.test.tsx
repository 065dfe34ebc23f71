/*
 * Plays the phone's part against the whole application: a fake native bridge hands out a token and
 * keeps the callback given to it, and the tests call that callback as the phone would. The first
 * test follows a notification from sign-in through the notice to the router, the second follows
 * chat messages to their event. The second starts with the callback and the signed-in session left
 * by the first, so their order matters.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { askForText } from '@/kit/form/askForText';
import { Modal } from '@/kit/layers/Modal';
import { openLayer } from '@/kit/layers/openLayer';
import { SearchInput } from '@/kit/SearchInput';
import { Toggle } from '@/kit/Toggle';
import { inject } from '@/platform/injector';
import type { PushNotification } from '@/platform/nativeBridge';
import { rootScope } from '@/platform/rootScope';
import { settings } from '@/platform/settings';
import { openApplication } from '../../../tests/support/openApplication';

const CHAT = { agent_id: 107_001, message_type: 'CHAT' };

/**
 * Set by the fake register below, so it can be called only after somebody has signed in as in a
 * native app.
 */
let notify: (notification: PushNotification) => void;
const register = vi.fn(async (_options: object, onNotification: typeof notify) => {
  notify = onNotification;
  return 'token-of-the-phone';
});
const chats = vi.fn();
// Subscribed for the whole file, outside the tests, so it hears the chats of both.
rootScope.$on('chatAlertReceived', chats);

/**
 * Call it before openApplication, because signing in registers the phone, and that ends at once
 * outside a native app.
 */
function useNativeApp(userAgent: string) {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
  window.tarvexNative = { ready: Promise.resolve(), push: { register } };
}

beforeEach(() => {
  // Forgets the calls but keeps what register does, so each test counts from zero.
  vi.clearAllMocks();
  settings.APPLICATION_IDENTIFIER = 'tarvex';
});
afterEach(() => {
  delete window.tarvexNative;
});

it('registers the phone for whoever signs in, and opens the device that it is told of', async () => {
  const person = userEvent.setup();
  useNativeApp('Android');
  const { records } = await openApplication('owner', '/sites');
  await waitFor(() => expect(records.phones).toHaveLength(1));
  expect(records.phones[0]).toEqual({
    user_id: 71001,
    channel_uid: 'token-of-the-phone',
    type: 'GCM',
    application: 'tarvex',
  });
  // A site without a device gives plain text instead of a button, and the tags in the message must
  // be found as written, not turned into markup.
  const message = '<b>Switch</b> is down';
  notify({ title: 'Alert', message, additionalData: { custom: { agent_id: 107_001 } } });
  expect((await screen.findByText(message)).tagName).not.toBe('BUTTON');
  await person.click(screen.getByRole('button', { name: 'OK' }));

  // The router stays where it is, so that only the requested state and its parameters are
  // compared.
  const go = vi.spyOn(inject('router').stateService, 'go').mockReturnValue(undefined as never);
  const device = { agentId: 107_001, device_id: 20_041, tab: 'info' };
  const additionalData = { custom: { agent_id: 107_001, device_id: 20_041 } };
  // This layer has fields but no unfinished work, so the tapped notice may close it and go to the
  // device at once.
  openLayer(
    (opened) => (
      <Modal {...opened} title="More actions">
        <Toggle aria-label="Important" />
        <SearchInput placeholder="Find" />
      </Modal>
    ),
    {},
  );
  await screen.findByRole('switch', { name: 'Important' });
  notify({ title: 'Alert', message: 'A door is open', additionalData });
  await person.click(await screen.findByRole('button', { name: 'A door is open' }));
  await waitFor(() => expect(go.mock.calls).toEqual([['app.agent.detail', device]]));
  expect(screen.queryByRole('switch', { name: 'Important' })).toBeNull();
  go.mockClear();

  // Replaced as soon as the form is submitted; until finishSaving is called, the form stays open
  // as if the service were slow.
  let finishSaving = () => {};
  askForText({
    title: 'Edit',
    label: 'Name',
    submitText: 'Save',
    failed: 'ERROR',
    onSubmit: () =>
      new Promise<void>((finish) => {
        finishSaving = finish;
      }),
  });
  const name = await screen.findByRole<HTMLInputElement>('textbox', { name: 'Name' });
  await person.type(name, 'Core');
  notify({ title: 'Alert', message: 'A camera is down', additionalData });
  await person.click(await screen.findByRole('button', { name: 'A camera is down' }));
  // The device waits until the form is closed.
  await waitFor(() => expect(screen.queryByText('A camera is down')).toBeNull());
  await person.type(name, ' switch');
  expect([name.value, go.mock.calls]).toEqual(['Core switch', []]);
  await person.click(screen.getByRole('button', { name: 'Save' }));
  // This notice arrives after the tap on the camera's, so it is not among the layers noted then
  // and must outlive the move to the device.
  notify({ title: 'Alert', message: 'A fan is slow', additionalData });
  await screen.findByText('A fan is slow');
  finishSaving();
  await waitFor(() => expect(go.mock.calls).toEqual([['app.agent.detail', device]]));
  // What came meanwhile is not read yet.
  await person.click(screen.getByRole('button', { name: 'OK' }));
  go.mockRestore();
});

it('tells of a chat, in the retail edition once its screens are there', async () => {
  // In this edition nothing is awaited before the broadcast, so the event can be checked right
  // after the call. The foreground mark '1' is read as true.
  notify({ message: 'Hello', additionalData: { foreground: '1', custom: CHAT } });
  expect(chats.mock.calls).toEqual([[{ agent_id: 107_001, foreground: true }]]);

  await inject('userService').logout();
  notify({ message: 'For nobody', additionalData: { custom: CHAT } });
  expect(chats).toHaveBeenCalledOnce();

  // Whoever taps a notification opens the application with it.
  register.mockImplementationOnce(async (_options, onNotification) => {
    // The edition is read before the callback first waits, so it can be set back right after the
    // call.
    settings.APPLICATION_IDENTIFIER = 'saffron';
    onNotification({ message: 'Hello again', additionalData: { custom: CHAT } });
    settings.APPLICATION_IDENTIFIER = 'tarvex';
    // One turn is enough for the chat to be told if the screens were there already, so silence
    // here shows that it waits for them.
    await Promise.resolve();
    expect(chats).toHaveBeenCalledOnce();
    return 'token';
  });
  useNativeApp('Android');
  await openApplication('owner', '/sites');
  await waitFor(() => expect(chats).toHaveBeenCalledTimes(2));
  // A failed expectation inside the fake register would reject its promise, so this also proves
  // that the check in there held.
  expect(register).toHaveResolvedWith('token');
});
