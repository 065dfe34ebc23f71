import type { Transition } from '@uirouter/core';
import { useTransitionHook } from '@uirouter/react';
import { useEffect, useRef } from 'react';
import { inject } from '@/platform/injector';
import { translate } from './components.texts';

/** Given to a transition as `custom`: what it leaves behind can no longer be saved. */
export const LOSES_WORK = { losesWork: true };

/** Whoever leaves a screen with something that is not saved is asked first. */
export function useUnsavedWork(hasUnsaved: () => boolean): void {
  const isLeaving = useRef(false);

  useTransitionHook('onBefore', {}, (transition) => {
    const staysSignedIn = transition.to().name?.startsWith('app.');
    const isFree = isLeaving.current || transition.options().custom === LOSES_WORK;
    // Filters and tabs are no other screen, and a sign-out waits for nobody.
    if (isFree || transition.dynamic() || !staysSignedIn || !hasUnsaved()) return undefined;
    return holdUp(transition, () => {
      isLeaving.current = true;
    });
  });

  useEffect(() => {
    const warn = (event: BeforeUnloadEvent) => hasUnsaved() && event.preventDefault();
    addEventListener('beforeunload', warn);
    return () => removeEventListener('beforeunload', warn);
  }, [hasUnsaved]);
}

async function holdUp(transition: Transition, allow: () => void): Promise<false> {
  // The way back has used its step in the browser's history already: without it the next one would skip a
  // screen.
  const isStep = transition.options().source === 'url' && (await stepForward());
  void askToLeave().then((isSure) => {
    if (!isSure) return;
    allow();
    if (isStep) history.back();
    else {
      inject('router').stateService.go(transition.to().name ?? '', transition.params('to'));
    }
  });
  return false;
}

const PATIENCE = 1000;

/** False when there is nothing ahead: somebody has typed an address, which is a step of its own. */
function stepForward(): Promise<boolean> {
  return new Promise((settle) => {
    const arrive = () => settle(true);
    addEventListener('popstate', arrive, { once: true });
    setTimeout(() => {
      removeEventListener('popstate', arrive);
      settle(false);
    }, PATIENCE);
    history.forward();
  });
}

export const askToLeave = () =>
  inject('tvxPopup').confirm({
    forceOpening: true,
    type: 'negative',
    title: translate('UNSAVED.TITLE'),
    subTitle: translate('UNSAVED.HINT'),
    okText: translate('UNSAVED.LEAVE'),
    okType: 'tvx-destructive',
  });
