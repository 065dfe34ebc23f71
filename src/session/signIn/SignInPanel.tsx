/*
 * Shows the sign-in screen and picks the form: the one for the code while the sign-in asks for it,
 * else the one for a new password once its link was clicked, else address and password. The
 * credentials live here and not in the forms, so they outlast a change of form and can be sent
 * again together with the code. Password and single sign-on share the chosen endpoint, the place
 * where a problem shows and the way on after success.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { Suspense, useState } from 'react';
import { StateLink } from '@/components/StateLink';
import { Button } from '@/kit/Button';
import { lazyPart } from '@/kit/lazyPart';
import { PartMissing } from '@/kit/PartMissing';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { productName } from '@/platform/settings';
import { openFirstScreen } from '../openFirstScreen';
import { translate } from '../session.texts';
import { SignInForm } from './SignInForm';
import { useEnvironment } from './useEnvironment';
import { useSignIn } from './useSignIn';
import { useSingleSignOn } from './useSingleSignOn';
import './SignInPanel.css';

/**
 * Both forms are loaded when they are first shown, and the Suspense below leaves their place empty
 * meanwhile. They are defined outside the component because a new component type at each render
 * would make React drop the form's state.
 */
const CodeForm = lazyPart(async () => (await import('./CodeForm')).CodeForm, PartMissing);
const ResetForm = lazyPart(async () => (await import('./ResetForm')).ResetForm, PartMissing);

/** The way in: name and password, a one-time code, single sign-on, or a new password. */
export function SignInPanel({ onClose }: { onClose: () => void }) {
  const { stateToGo, stateToGoParams, loginRetry } = useCurrentStateAndParams().params;
  // The function runs at the first render only, so the storage is read once and does not overwrite
  // what is typed later.
  const [credentials, setCredentials] = useState(() => ({
    email: inject('$localStorage').get('tarvex.username') ?? '',
    password: '',
    rememberMe: false,
  }));
  // Has an effect only while no code is asked for, as the code form comes first.
  const [isForgotten, setForgotten] = useState(false);
  // The host is missing until one is chosen on this screen, and then no line about it shows at the
  // bottom.
  const { host, endpoint, displayEnvironments } = useEnvironment();
  // The || also covers an empty name, so a sign-in without a target ends at the overview.
  const onSignedIn = () => openFirstScreen(stateToGo || 'app.overview', stateToGoParams);
  const { signIn, problem, setProblem, isCodeAsked, startAnew } = useSignIn({
    canRetry: loginRetry,
    endpoint,
    onSignedIn,
  });
  const startSingleSignOn = useSingleSignOn({
    target: { stateToGo, stateToGoParams },
    endpoint,
    onSignedIn,
    onProblem: setProblem,
  });
  // Follows the same order as the choice of the form below; a change to one needs the same change
  // in the other.
  const title = isCodeAsked
    ? 'LOGIN.2FA.TITLE'
    : isForgotten
      ? 'FORGOT_PASSWORD.TITLE'
      : 'LOGIN.TITLE';
  // Only the address is trimmed, since spaces may belong to a password. The form itself gets the
  // untrimmed credentials, so the field keeps just what was typed.
  const typed = { ...credentials, email: credentials.email.trim() };

  return (
    <main tabIndex={-1} className="tvx-sign-in tvx-day" aria-label={translate('LOGIN.TITLE')}>
      <Button
        type="navigation"
        className="tvx-sign-in__close"
        leftIcon={<SvgIcon iconName="arrow-back" />}
        onClick={onClose}
      >
        {translate('LOGIN.CLOSE', { productName: productName() })}
      </Button>
      <div className="tvx-sign-in__content">
        {/* biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: known to testers only */}
        <div onClick={displayEnvironments}>
          <h1>{translate(title)}</h1>
        </div>
        <Suspense>
          {isCodeAsked ? (
            <CodeForm
              problem={problem}
              onSubmit={(code) => signIn({ ...typed, code })}
              onBack={startAnew}
            />
          ) : isForgotten ? (
            <ResetForm
              email={typed.email}
              onBack={(email) => {
                // The address from the reset form replaces the old one, while the password and the
                // choice to stay signed in are kept.
                setCredentials({ ...credentials, email });
                setForgotten(false);
                // The same call that leads back from the code form.
                startAnew();
              }}
            />
          ) : (
            <SignInForm
              credentials={credentials}
              problem={problem}
              onChange={(change) => setCredentials((known) => ({ ...known, ...change }))}
              onSubmit={() => signIn(typed)}
              onSingleSignOn={() => startSingleSignOn(typed.email)}
              onForgotten={() => setForgotten(true)}
            />
          )}
        </Suspense>
        {host && <p className="tvx-sign-in__host">{translate('LOGIN.ENVIRONMENT.AT', { host })}</p>}
        {inject('canOpen')('signup') && (
          <p>
            {translate('LOGIN.NEW_HERE', { productName: productName() })}{' '}
            <StateLink to="signup" params={{ stateToGo, stateToGoParams }}>
              {translate('SIGN_UP')}
            </StateLink>
          </p>
        )}
      </div>
    </main>
  );
}
