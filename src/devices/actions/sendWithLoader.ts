import { type WriteOptions, write } from '@/api/write';
import { inject } from '@/platform/injector';
import { type TextKey, translate } from '@/platform/texts';

interface SendOptions extends WriteOptions {
  /** Shown while it is sent, and once it is accepted. */
  loading: TextKey;
  done: TextKey;
}

/** Sends what takes a moment while the screen waits for it. Resolves with whether it was accepted. */
export async function sendWithLoader(
  send: () => Promise<unknown>,
  { loading, done, ...options }: SendOptions,
): Promise<boolean> {
  const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
  showLoader(translate(loading), false);
  const isAccepted = await write(send, options);
  if (isAccepted) showSuccess(translate(done));
  else hideLoader();
  return isAccepted;
}
