import { logFailure } from '@/api/failure';
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { translate } from '../site.texts';

/** Leaves a chat that was only read; tells whether that worked. */
export async function leaveReadOnlyChat(): Promise<boolean> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader();
  const hasLeft = await write(
    async () => {
      await inject('chatService').leaveChat();
      await destroyChat();
    },
    { failed: 'CHAT.NOT_LEFT' },
  );
  hideLoader();
  return hasLeft;
}

export async function endChat(reason: 'leave' | 'resolveAndClose'): Promise<void> {
  await destroyChat();
  inject('globalLoaderService').showSuccess(
    translate(reason === 'leave' ? 'CHAT.LEAVE.SUCCESS_MESSAGE' : 'CHAT.RESOLVE.SUCCESS_MESSAGE'),
  );
}

/** The conversation is over by now, whether or not its frame can be cleared away. */
async function destroyChat(): Promise<void> {
  const chat = inject('chatService');
  await chat
    .destroyChat(true)
    .catch((error) => logFailure('The chat could not be cleared away', error));
  chat._fetchActiveChats();
}
