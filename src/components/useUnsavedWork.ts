import type { Transition } from '@uirouter/core';
import { useTransitionHook } from '@uirouter/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { giveUpWork, isWorkUnderWay } from '@/api/workUnderWay';
import { giveUpDrafts, hasDrafts } from '@/kit/form/drafts';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import type { TextKey } from '@/platform/texts';
import { translate } from './components.texts';

/** Given to a transition as `custom`: what it leaves behind can no longer be saved. */
export const LOSES_WORK = { losesWork: true };

interface UnsavedWork {
  hasUnsaved: () => boolean;
  giveUp: () => void;
}

/** Of all that is on the screen. */
const openWork = new Set<UnsavedWork>();

/**
 * Whoever leaves a screen with something that is not saved is asked first. When the session ends by itself
 * nobody can be asked: `keep` may put the work aside for the next sign-in.
 */
export function useUnsavedWork(hasUnsaved: () => boolean, keep?: () => void): void {
  const isGivenUp = useRef(false);
  const isUnsaved = () => !isGivenUp.current && hasUnsaved();

  useTransitionHook('onBefore', {}, (transition) => {
    const isFree =
      transition.options().custom === LOSES_WORK || !inject('userService').getUser().isLogged();
    // Filters and tabs are no other screen.
    if (isFree || transition.dynamic() || !isUnsaved()) return undefined;
    return holdUp(transition, async () => {
      isGivenUp.current = await askToLeave();
      return isGivenUp.current;
    });
  });

  const hasWork = useEffectEvent(isUnsaved);
  const keepWork = useEffectEvent(() => isUnsaved() && keep?.());
  useEffect(() => {
    const work = {
      hasUnsaved: () => hasWork(),
      giveUp() {
        isGivenUp.current = true;
      },
    };
    const warn = (event: BeforeUnloadEvent) => hasWork() && event.preventDefault();
    const end = () => void keepWork();
    const session = sessionLifetime.signal;
    openWork.add(work);
    addEventListener('beforeunload', warn);
    session.addEventListener('abort', end, { once: true });
    return () => {
      openWork.delete(work);
      removeEventListener('beforeunload', warn);
      session.removeEventListener('abort', end);
    };
  }, []);
}

const unsavedWork = () => [...openWork].filter(({ hasUnsaved }) => hasUnsaved());
const isAnythingUnsaved = () => unsavedWork().length > 0 || hasDrafts();

/** The welcome screen signs people out, however they come there. */
export function useQuestionBeforeWelcome(): void {
  useTransitionHook(
    'onBefore',
    { to: 'welcome' },
    (transition) => {
      const isLoss = isAnythingUnsaved() || isWorkUnderWay();
      const isSignedIn = inject('userService').getUser().isLogged();
      return isLoss && isSignedIn ? holdUp(transition, maySignOut) : undefined;
    },
    // Ahead of the question of the screen that is left, which has none to ask after this one.
    { priority: 1 },
  );
}

/**
 * Asked wherever people sign out, before anything ends. True when nothing is lost, or they agree; then nobody
 * asks again.
 */
export const maySignOut = () =>
  mayEnd('UNSAVED.SIGN_OUT_TITLE', 'UNSAVED.UNDER_WAY_TITLE', 'UNSAVED.SIGN_OUT');

/** The same where the whole page goes and no browser asks. */
export const mayLeavePage = () =>
  mayEnd('UNSAVED.TITLE', 'UNSAVED.LEAVE_UNDER_WAY_TITLE', 'UNSAVED.LEAVE');

async function mayEnd(
  unsavedTitle: TextKey,
  underWayTitle: TextKey,
  answer: TextKey,
): Promise<boolean> {
  const isUnsaved = isAnythingUnsaved();
  const isUnderWay = isWorkUnderWay();
  if (!isUnsaved && !isUnderWay) return true;
  const isSure = await ask({
    title: isUnsaved ? unsavedTitle : underWayTitle,
    hints: [
      ...(isUnsaved ? (['UNSAVED.SIGN_OUT_HINT'] as const) : []),
      ...(isUnderWay ? (['UNSAVED.UNDER_WAY_HINT'] as const) : []),
    ],
    answer,
  });
  if (!isSure) return false;
  for (const { giveUp } of unsavedWork()) giveUp();
  giveUpDrafts();
  giveUpWork();
  return true;
}

async function holdUp(transition: Transition, mayLeave: () => Promise<boolean>): Promise<false> {
  // The way back has used its step in the browser's history already: without it the next one would skip a
  // screen.
  const isStep = transition.options().source === 'url' && (await stepForward());
  void mayLeave().then((isSure) => {
    if (!isSure) return;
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

/** The same question, for what else would be lost. */
export const askToLeave = () =>
  ask({ title: 'UNSAVED.TITLE', hints: ['UNSAVED.HINT'], answer: 'UNSAVED.LEAVE' });

interface Question {
  title: TextKey;
  hints: readonly TextKey[];
  answer: TextKey;
}

async function ask(words: Question): Promise<boolean> {
  const isSure = await inject('tvxPopup').confirm({
    forceOpening: true,
    type: 'negative',
    title: translate(words.title),
    subTitle: words.hints.map((hint) => translate(hint)).join(' '),
    okText: translate(words.answer),
    okType: 'tvx-destructive',
  });
  return isSure === true;
}
