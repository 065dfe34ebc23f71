import { fetchScript } from '@/kit/fetchScript';
import { translate } from '@/kit/kit.texts';
import { noteOpening } from '@/kit/layers/doublePress';
import { isPageReplaced, loadPageAgain } from '@/kit/loadPageAgain';
import { inject } from '@/platform/injector';

const popupId = 'tvx-missing-script';

/**
 * Fetches a script that nothing goes on without. A page that was open while the service was updated asks
 * for scripts that are gone: without a word the press that needed one would seem to be ignored.
 */
export async function neededScript<Module>(load: () => Promise<Module>): Promise<Module> {
  noteOpening();
  try {
    return await fetchScript(load);
  } catch (error) {
    void offerToLoadAgain();
    throw error;
  }
}

async function offerToLoadAgain(): Promise<void> {
  const isReplaced = await isPageReplaced();
  const { confirm, popups } = inject('tvxPopup');
  // The way home, tried after that, misses the same script.
  if (popups[popupId]) return;
  const isWanted = await confirm({
    popupId,
    title: translate(isReplaced ? 'SCREEN.REPLACED' : 'SCREEN.BROKEN'),
    subTitle: translate(isReplaced ? 'SCREEN.REPLACED_HINT' : 'SCREEN.BROKEN_HINT'),
    okText: translate('SCREEN.RELOAD'),
  });
  if (isWanted) await loadPageAgain();
}
