import { useCurrentStateAndParams } from '@uirouter/react';
import { type FormEvent, useState } from 'react';
import { Button } from '@/kit/Button';
import { Checkbox } from '@/kit/Checkbox';
import { SvgIcon } from '@/kit/SvgIcon';
import { TextField } from '@/kit/TextField';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import { SignInProblem } from './SignInProblem';
import { useSignIn } from './useSignIn';
import './SignInScreen.css';

/** The way in: name and password, then the one-time code of accounts that ask for one. */
export function SignInScreen() {
  const { params } = useCurrentStateAndParams();
  const [email, setEmail] = useState(() => inject('$localStorage').get('tarvex.username') ?? '');
  const [password, setPassword] = useState('');
  const [rememberMe, setRememberMe] = useState(true);
  const [code, setCode] = useState('');

  const { signIn, isBusy, problem, isCodeAsked, stopAskingForCode } = useSignIn({
    canRetry: params.loginRetry,
    onSignedIn: () =>
      inject('router').stateService.go(params.stateToGo || 'app.overview', params.stateToGoParams),
  });

  const onSubmit = (event: FormEvent) => {
    event.preventDefault();
    if (!isBusy) void signIn({ email: email.trim(), password, rememberMe, code: code.trim() });
  };

  return (
    <div className="tvx-sign-in tvx-night">
      <form className="tvx-sign-in__form tvx-day" onSubmit={onSubmit} noValidate>
        <span className="tvx-sign-in__product">
          <SvgIcon iconName="menu-logo" size="large" />
          <span>
            <b>Tarvex</b> Pro
          </span>
        </span>
        {isCodeAsked ? (
          <>
            <h1>{translate('LOGIN.2FA.TITLE')}</h1>
            <p>{translate('LOGIN.2FA.HINT')}</p>
            <TextField
              key="code"
              label={translate('LOGIN.2FA.CODE')}
              value={code}
              onChange={({ target }) => setCode(target.value)}
              inputMode="numeric"
              autoComplete="one-time-code"
              autoFocus
            />
          </>
        ) : (
          <>
            <h1>{translate('LOGIN.TITLE')}</h1>
            <TextField
              label={translate('LOGIN.EMAIL')}
              type="email"
              value={email}
              onChange={({ target }) => setEmail(target.value)}
              autoComplete="username"
              autoFocus={!email}
            />
            <TextField
              label={translate('LOGIN.PASSWORD')}
              type="password"
              value={password}
              onChange={({ target }) => setPassword(target.value)}
              autoComplete="current-password"
              autoFocus={Boolean(email)}
            />
            <div className="tvx-sign-in__remember">
              <Checkbox
                id="remember-me"
                checked={rememberMe}
                onChange={() => setRememberMe(!rememberMe)}
              />
              <label htmlFor="remember-me">{translate('LOGIN.REMEMBER_ME')}</label>
            </div>
          </>
        )}
        <SignInProblem problem={problem} />
        <Button submits variant="positive" width="grow" loading={isBusy}>
          {translate('LOGIN.SUBMIT')}
        </Button>
        {isCodeAsked && (
          <Button type="navigation" onClick={stopAskingForCode}>
            {translate('LOGIN.2FA.BACK')}
          </Button>
        )}
      </form>
    </div>
  );
}
