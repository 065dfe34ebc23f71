/*
 * Decides when the sign-in opens beside the introduction, and signs out whoever still arrives
 * signed in. signInDelay turns the kind of device, the retry flag and the former screen into a
 * delay; the panel then opens at once, after a timer or on a press. Whether it is open is the one
 * state that the frame, the tracking and the back button of the phone follow.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { useEffect, useState } from 'react';
import { Button } from '@/kit/Button';
import { layerBeforePage } from '@/kit/layers/layerStack';
import { inject } from '@/platform/injector';
import { runAfter, useLifetime } from '@/platform/lifetime';
import { isNativeApp } from '@/platform/platformDetector';
import { track } from '@/platform/track';
import { translate } from '../session.texts';
import { SignInPanel } from '../signIn/SignInPanel';
import { getPlatformLogoName } from './platformLogo';
import { signInDelay } from './signInDelay';
import { WelcomeFrame } from './WelcomeFrame';

/** The way in, which the phone application opens only once people have seen what the product is. */
export function WelcomeScreen() {
  const { loginRetry, agentInformation } = useCurrentStateAndParams().params;
  // Worked out once, at the first render, so a later change of the parameters does not start the
  // wait again. 0 means at once, 500 a short wait, undefined until somebody asks.
  const [delay] = useState(() =>
    signInDelay({ isNative: isNativeApp(), isRetry: loginRetry, from: formerScreen() }),
  );
  const [isSignInOpen, setSignInOpen] = useState(delay === 0);
  const platform = getPlatformLogoName(agentInformation);
  const lifetime = useLifetime();

  useEffect(() => {
    if (inject('userService').getUser().isLogged()) void inject('userService').logout();
  }, []);
  // Neither 0 nor undefined starts a timer: with 0 the panel is open already, with undefined it
  // waits for the button.
  useEffect(() => {
    if (delay) runAfter(delay, () => setSignInOpen(true), lifetime);
  }, [delay, lifetime]);
  // Counts each opening, so closing the panel and opening it again is tracked twice.
  useEffect(() => {
    if (isSignInOpen) track('LOGIN_LANDING', platform ? { platform } : undefined);
  }, [isSignInOpen, platform]);
  // Listens just while the panel is open; once it is closed, the back button is no longer handled
  // here.
  useEffect(() => {
    if (!isSignInOpen) return;
    // The phone's own back button. From a later step of the sign-in it leads to the first.
    const goBack = () => {
      const step = layerBeforePage();
      if (step) step.onBack();
      else setSignInOpen(false);
    };
    document.addEventListener('backbutton', goBack);
    return () => document.removeEventListener('backbutton', goBack);
  }, [isSignInOpen]);

  return (
    <WelcomeFrame platform={platform} isPanelOpen={isSignInOpen}>
      {isSignInOpen ? (
        <SignInPanel onClose={() => setSignInOpen(false)} />
      ) : (
        <div className="tvx-welcome__open">
          <Button variant="positive" onClick={() => setSignInOpen(true)}>
            {translate('LOGIN.SUBMIT')}
          </Button>
        </div>
      )}
    </WelcomeFrame>
  );
}

/**
 * The transition that led here is the last successful one, so its origin is the screen before.
 * Without one the name is empty, which signInDelay does not take for a return.
 */
function formerScreen(): string {
  const arrival = inject('router').globals.successfulTransitions.peekTail();
  return arrival?.from().name ?? '';
}
