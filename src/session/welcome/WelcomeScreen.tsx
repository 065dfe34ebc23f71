import { useCurrentStateAndParams } from '@uirouter/react';
import { Suspense, useEffect, useState } from 'react';
import { ProductName } from '@/components/ProductName';
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { lazyPart } from '@/kit/lazyPart';
import { inject } from '@/platform/injector';
import { runAfter, useLifetime } from '@/platform/lifetime';
import { isNativeApp } from '@/platform/platformDetector';
import { track } from '@/platform/track';
import { translate } from '../session.texts';
import { SignInPanel } from '../signIn/SignInPanel';
import { getPlatformLogoName } from './platformLogo';
import { signInDelay } from './signInDelay';
import './WelcomeScreen.css';

const Introduction = lazyPart(async () => (await import('./Introduction')).Introduction);

/** For everybody who is not signed in: what the product is, and the way in. */
export function WelcomeScreen() {
  const { loginRetry, agentInformation } = useCurrentStateAndParams().params;
  const [delay] = useState(() =>
    signInDelay({ isNative: isNativeApp(), isRetry: loginRetry, from: formerScreen() }),
  );
  const [isSignInOpen, setSignInOpen] = useState(delay === 0);
  const platform = getPlatformLogoName(agentInformation);
  const lifetime = useLifetime();

  useEffect(() => {
    if (inject('userService').getUser().isLogged()) void inject('userService').logout();
  }, []);
  useEffect(() => {
    if (delay) runAfter(delay, () => setSignInOpen(true), lifetime);
  }, [delay, lifetime]);
  useEffect(() => {
    if (isSignInOpen) track('LOGIN_LANDING', platform ? { platform } : undefined);
  }, [isSignInOpen, platform]);
  useEffect(() => {
    if (!isSignInOpen) return;
    const close = () => setSignInOpen(false);
    // The phone's own back button.
    document.addEventListener('backbutton', close);
    return () => document.removeEventListener('backbutton', close);
  }, [isSignInOpen]);

  return (
    <div className={classNames('tvx-welcome tvx-night', isSignInOpen && 'tvx-welcome--sign-in')}>
      <header className="tvx-welcome__header">
        <ProductName />
      </header>
      <div className="tvx-welcome__introduction">
        <Suspense>
          <Introduction platform={platform} />
        </Suspense>
      </div>
      {isSignInOpen ? (
        <SignInPanel onClose={() => setSignInOpen(false)} />
      ) : (
        <div className="tvx-welcome__open">
          <Button variant="positive" onClick={() => setSignInOpen(true)}>
            {translate('LOGIN.SUBMIT')}
          </Button>
        </div>
      )}
    </div>
  );
}

function formerScreen(): string {
  const arrival = inject('router').globals.successfulTransitions.peekTail();
  return arrival?.from().name ?? '';
}
