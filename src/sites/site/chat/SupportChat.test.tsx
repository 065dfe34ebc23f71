/*
 * Tries the chat button with a fake chat service, so that what counts is when the service is
 * called and what people see meanwhile. The setup registers the service, signs in, loads the sites
 * and chooses one before rendering, because the button works on the current site. Three tests run
 * in the window of a phone, and the last one changes to that of a computer. Layers and banners are
 * rendered alongside, since the chat and its notices appear there.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { MessageBannerList } from '@/components/banners/MessageBannerList';
import { Layers } from '@/kit/layers/Layers';
import { inject, registerServices } from '@/platform/injector';
import { signInAs } from '../../../../tests/support/sampleSession';
import { fetchAgents } from '../../siteLoading';
import type { ChatService, MobileChatProps } from './chatService';
import { SupportChat } from './SupportChat';

const RIVERSIDE_OFFICE = 107_002;

/**
 * Makes a new mock at each call, so that calls of the service's methods are counted apart.
 */
const answer = () => vi.fn(async () => {});
const chat = {
  getActiveChats: vi.fn<ChatService['getActiveChats']>(),
  _fetchActiveChats: vi.fn(),
  clearIntervalFetchActiveChats: vi.fn(),
  prepareIframe: answer(),
  openChat: vi.fn<ChatService['openChat']>(async () => {}),
  leaveChat: answer(),
  destroyChat: answer(),
  // The input is uncontrolled: its text lives in the element alone and is lost as soon as that is
  // unmounted. "Later" closes without a reason, "Leave" with one.
  MobileChat: ({ showChat, closeModal }: MobileChatProps) => (
    <>
      {showChat && <input aria-label="Message" />}
      <button type="button" onClick={() => closeModal()}>
        Later
      </button>
      <button type="button" onClick={() => closeModal('leave')}>
        Leave
      </button>
    </>
  ),
};

const person = userEvent.setup();
const press = (name: string) => person.click(screen.getByRole('button', { name }));
/**
 * Whether the loader that covers the whole application is showing; a failure must not leave it
 * there.
 */
const isBlocked = () => inject('globalLoaderService').loader.display;

beforeEach(async () => {
  registerServices({ chatService: () => chat });
  await signInAs('owner', { sites: 2 });
  await fetchAgents();
  inject('agentService').setCurrentAgentId(RIVERSIDE_OFFICE);
  // Set anew before each test, because clearAllMocks forgets the calls but not a return value that
  // a test has set.
  chat.getActiveChats.mockReturnValue([]);
  // Together with the width below this makes the window that of a phone.
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  vi.stubGlobal('innerWidth', 390);
  render(
    <>
      <SupportChat siteName="Riverside Office" />
      <Layers />
      <MessageBannerList />
    </>,
  );
});
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
  vi.clearAllMocks();
  vi.unstubAllGlobals();
});

it('goes on where it was when a phone shows it again, until somebody leaves it', async () => {
  await press('Support chat');
  await person.type(await screen.findByLabelText('Message'), 'The gateway');
  await press('Later');
  await press('Support chat');
  // The text is still there, so the layer was hidden and its content stayed mounted.
  expect(screen.getByLabelText<HTMLInputElement>('Message').value).toBe('The gateway');
  // Showing the chat again must not open it a second time at the service.
  expect(chat.openChat).toHaveBeenCalledOnce();

  await press('Leave');
  await screen.findByText('You have left the chat');
  expect(screen.queryByLabelText('Message')).toBeNull();
  expect(chat.destroyChat).toHaveBeenCalledOnce();
});

it('lets people go on once a chat that they only read is left, or could not be', async () => {
  // A listed chat with the status NO_CHAT is what makes the button open it for reading only.
  chat.getActiveChats.mockReturnValue([{ agent: { id: RIVERSIDE_OFFICE }, status: 'NO_CHAT' }]);
  // Refuses just the first attempt to leave; the second one below succeeds.
  chat.leaveChat.mockRejectedValueOnce(new Error('refused'));
  await press('Support chat');
  await screen.findByLabelText('Message');
  // In a chat that is only read, closing means leaving, so this is the call that fails.
  await press('Later');
  await screen.findByText('Something went wrong. Try again in a moment.');
  expect(isBlocked()).toBe(false);

  await press('Support chat');
  // Still the one call from before: the failed attempt to leave has kept the chat, and pressing
  // the button only shows it again.
  expect(chat.openChat).toHaveBeenCalledOnce();
  await press('Later');
  await waitFor(() => expect(screen.queryByLabelText('Message')).toBeNull());
  expect(isBlocked()).toBe(false);
});

it('is gone, with a word, when it fails later on', async () => {
  await press('Support chat');
  await screen.findByLabelText('Message');
  // The first argument of openChat is a callback for failure. Calling it now plays an interruption
  // long after the opening succeeded.
  chat.openChat.mock.calls[0]?.[0]();
  await screen.findByText('The chat was interrupted. Open it again in a moment.');
  expect(screen.queryByLabelText('Message')).toBeNull();
});

it('stands beside the screens of a computer, which make room once it is there', async () => {
  vi.stubGlobal('matchMedia', () => ({ matches: false }));
  vi.stubGlobal('innerWidth', 1440);
  const hasRoom = () => document.body.classList.contains('tvx-opened-chat');
  // The first opening fails, so the screens must not have made room by then; the second one
  // succeeds.
  chat.openChat.mockRejectedValueOnce(new Error('refused'));
  await press('Support chat');
  await waitFor(() => expect(chat.openChat).toHaveBeenCalledOnce());
  // Waits for the failed opening to be over, or the check for room would come too early to prove
  // anything.
  await waitFor(() => expect(isBlocked()).toBe(false));
  expect(hasRoom()).toBe(false);
  await press('Support chat');
  await waitFor(() => expect(hasRoom()).toBe(true));
  expect(screen.queryByRole('button', { name: 'Leave' })).toBeNull();
  // Cleanup unmounts what was rendered but leaves classes on the body, where they would reach a
  // later test.
  document.body.className = '';
});
