import { useEffect } from 'react';
import { mayLeavePage } from '@/components/useUnsavedWork';
import { isInDesktopShell } from '@/platform/electronEventService';
import { inject } from '@/platform/injector';
import { isLetterKey } from '@/platform/isLetterKey';

/** So soon after it was asked for (in milliseconds) a reload begins. */
const SOON = 1000;

/**
 * Browsers ask before they close a page that objects. The desktop shell only leaves its window open, without a
 * word: there the page asks by itself.
 */
export function useQuestionBeforeClosing(): void {
  useEffect(() => {
    if (!isInDesktopShell()) return undefined;
    const frame = new AbortController();
    const { signal } = frame;
    let reloadTime = Number.NEGATIVE_INFINITY;
    let calledAddress = '';
    let isAsking = false;

    async function ask(isReload: boolean) {
      if (isAsking) return;
      isAsking = true;
      const isSure = await mayLeavePage();
      isAsking = false;
      if (!isSure) return;
      if (isReload) location.reload();
      else window.close();
    }

    const noteReload = ({ timeStamp }: Event) => {
      reloadTime = timeStamp;
    };
    // Tells of reloads by the page, the key of those by the shell.
    const noteNavigation = (event: NavigateEvent) => {
      const { url } = event.destination;
      if (event.navigationType === 'reload') noteReload(event);
      calledAddress = /^(mailto|tel):/.test(url) ? url : '';
    };
    window.navigation?.addEventListener('navigate', noteNavigation, { signal });
    addEventListener('keydown', (event) => isReloadKey(event) && noteReload(event), { signal });
    const onLeave = (event: BeforeUnloadEvent) => {
      const isReload = event.timeStamp - reloadTime < SOON;
      const called = calledAddress;
      calledAddress = '';
      // Others may object after this one. An event of the page's own only asks whether somebody would.
      setTimeout(() => {
        if (!event.isTrusted || !event.defaultPrevented) return;
        // The page is asked before somebody writes an e-mail, too, though it stays.
        if (called) inject('externalBrowser').openUrl(called);
        else void ask(isReload);
      });
    };
    addEventListener('beforeunload', onLeave, { signal });
    return () => frame.abort();
  }, []);
}

const isReloadKey = (event: KeyboardEvent) =>
  event.key === 'F5' || ((event.ctrlKey || event.metaKey) && isLetterKey(event, 'r'));
