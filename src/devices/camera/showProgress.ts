import '../actions/actions.texts';
import { inject } from '@/platform/injector';
import { runAfter } from '@/platform/lifetime';
import type { TextKey } from '@/platform/texts';
import { translate } from './camera.texts';

const STEP = 3000;
const MESSAGES: TextKey[] = [
  'DEVICE.DETAILS.ONVIF.MODAL.LIVE_STREAMING.LOADING_MESSAGES.RETRIEVING_INFO',
  'DEVICE.DETAILS.ONVIF.MODAL.LIVE_STREAMING.LOADING_MESSAGES.CONNECTING_TO_CAMERA',
  'DEVICE.DETAILS.ONVIF.MODAL.LIVE_STREAMING.LOADING_MESSAGES.PLEASE_WAIT',
];

/**
 * A camera takes a while: the loader says what goes on, until the returned function ends it or the
 * person has left the screen.
 */
export function showProgress(screen: AbortSignal): () => void {
  const { showLoader, setMessage, hideLoader } = inject('globalLoaderService');
  const waiting = new AbortController();
  showLoader(translate('LOADING'), false);
  for (const [index, message] of MESSAGES.entries()) {
    runAfter((index + 1) * STEP, () => setMessage(translate(message)), waiting.signal);
  }
  function end() {
    if (waiting.signal.aborted) return;
    waiting.abort();
    hideLoader();
  }
  screen.addEventListener('abort', end, { signal: waiting.signal });
  return end;
}
