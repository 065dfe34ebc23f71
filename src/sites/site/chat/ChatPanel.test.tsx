/*
 * Drives the support chat through the whole application, with a sample service behind it, and
 * looks at both sides: what the screen shows and what the service has on record. In each test the
 * sockets are connected before the chat is opened. One test follows a conversation through a
 * broken connection to its end, one reads along on a colleague's site, and one goes back in a
 * narrow window. Logging out and dropping the stubbed globals after each test keeps the session
 * and the window size from reaching the next.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../../tests/support/openApplication';
import { connectSockets } from '../../../../tests/support/sampleSockets';

const OWN = 107_002;
const OF_A_COLLEAGUE = 107_014;
const person = userEvent.setup();
const openChat = async () =>
  person.click(await screen.findByRole('button', { name: 'Support chat' }));

afterEach(async () => {
  await inject('userService').logout();
  vi.unstubAllGlobals();
});

it('a question reaches support through a broken connection, and is answered', async () => {
  const service = await openApplication('owner', `/site/${OWN}`, { sites: 2, devices: 10 });
  service.records.supportReadsFor = 50;
  const lines = connectSockets(service);
  await openChat();
  const field = await screen.findByLabelText('Write a message');

  // It stays broken until somebody has written.
  const refused = vi.spyOn(service, 'connect').mockReturnValue(false);
  // The refusal is in place before the newest line closes, so dialling again cannot succeed until
  // the mock is restored.
  lines.at(-1)?.close();
  await screen.findByText(/^No connection/);
  await person.type(field, 'Nothing works{Enter}');
  await screen.findByText('Sending');
  refused.mockRestore();
  await screen.findByText(/^Hello Maria/);
  // Read afresh from the service at each call. The text has to be there once and on the screen
  // once, so a message held back during the break is neither lost nor doubled when it is
  // delivered.
  const said = () => service.records.chats.get(OWN).messages.map(({ text }) => text);
  expect(said().filter((text) => text === 'Nothing works')).toHaveLength(1);
  expect(screen.getAllByText('Nothing works')).toHaveLength(1);

  // Put aside it goes on, with what was being written.
  await person.type(field, 'One more');
  await person.click(screen.getByRole('button', { name: 'Put the chat aside' }));
  expect(screen.queryByRole('log')).toBeNull();
  await openChat();
  expect((await screen.findByLabelText<HTMLInputElement>('Write a message')).value).toBe(
    'One more',
  );
  // dispatchEvent returns false when a listener prevents a cancelable event, so false means that
  // the page objects to being reloaded.
  const mayReload = () => dispatchEvent(new Event('beforeunload', { cancelable: true }));
  expect(mayReload()).toBe(false);

  await person.click(screen.getByRole('button', { name: 'Solved, close chat' }));
  await waitFor(() => expect(screen.queryByRole('log')).toBeNull());
  expect(service.records.sites.get(OWN)?.chat_status).toBe('NO_CHAT');
  expect(document.body.className).not.toContain('tvx-opened-chat');
  expect(mayReload()).toBe(true);
});

it('on the site of another account people only read along', async () => {
  const service = await openApplication('owner', `/site/${OF_A_COLLEAGUE}`, {
    sites: 14,
    devices: 10,
  });
  connectSockets(service);
  await inject('chatService')._fetchActiveChats();
  await openChat();
  const chat = within(await screen.findByRole('complementary', { name: 'Support chat' }));
  await chat.findByText('That was it, thank you.');
  // A query gives null where a find would wait and then fail, which suits something that must not
  // be there.
  expect(chat.queryByRole('textbox')).toBeNull();
  await person.click(chat.getByRole('button', { name: 'Leave the chat' }));
  await waitFor(() => expect(screen.queryByRole('log')).toBeNull());
});

it('in a narrow window the way back leads from the chat to its site', async () => {
  // Only the width that ChatPanel asks about matches; other queries are answered with false. The
  // EventTarget brings addEventListener along for code that watches a query.
  vi.stubGlobal('matchMedia', (query: string) =>
    Object.assign(new EventTarget(), { matches: query === '(max-width: 700px)' }),
  );
  const service = await openApplication('owner', `/site/${OWN}`, { sites: 2, devices: 10 });
  connectSockets(service);
  await openChat();
  await screen.findByLabelText('Write a message');
  // Going back has to close the chat and nothing else: the address checked below is still that of
  // the site.
  history.back();
  await waitFor(() => expect(screen.queryByLabelText('Write a message')).toBeNull());
  expect(location.hash).toBe(`#/site/${OWN}`);
});
