/*
 * Draws the form for address and password while the parent holds the credentials and does the
 * signing in. An edit goes up through onChange as a partial change and comes back down as new
 * credentials. The key in a problem's message decides which field is marked and which one gets the
 * focus. Both fields leave their own messages out and refer to the one that SignInProblem shows
 * below them.
 */
import { type FormEvent, useEffect, useId, useRef } from 'react';
import { Button } from '@/kit/Button';
import { Checkbox } from '@/kit/Checkbox';
import { takeInFilled } from '@/kit/form/takeInFilled';
import { focusWhenFree } from '@/kit/layers/focusWhenFree';
import { TextField } from '@/kit/TextField';
import { translate } from '../session.texts';
import { CutOffWork } from './CutOffWork';
import { SignInProblem } from './SignInProblem';
import type { Explanation } from './signInFailure';
import type { Credentials } from './signInWith';

interface SignInFormProps {
  credentials: Credentials;
  problem: Explanation | undefined;
  onChange: (change: Partial<Credentials>) => void;
  /**
   * Carries no values: the parent sends the credentials it holds, so a text that never went
   * through onChange would not be sent.
   */
  onSubmit: () => void;
  onSingleSignOn: () => void;
  onForgotten: () => void;
}

export function SignInForm({
  credentials,
  problem,
  onChange,
  onSubmit,
  onSingleSignOn,
  onForgotten,
}: SignInFormProps) {
  // When the form appears with a known address, the focus starts in the password field, otherwise
  // in the e-mail field.
  const { email, password, rememberMe } = credentials;
  const emailField = useRef<HTMLInputElement>(null);
  const passwordField = useRef<HTMLInputElement>(null);
  // One id for both fields, as they share one message.
  const problemId = useId();
  // What has to be typed anew is ready for it.
  useEffect(() => {
    const message = problem?.message;
    // Wrong credentials bring the focus to the password but mark neither field, because either of
    // the two may be wrong. A missing password also marks its field.
    const isPassword =
      message === 'LOGIN.INVALID_PASSWORD' || message === 'LOGIN.WRONG_CREDENTIALS';
    // Other problems, such as a failed connection, ask for no new input and leave the focus where
    // it is.
    if (!isPassword && message !== 'LOGIN.INVALID_EMAIL') return undefined;
    const field = (isPassword ? passwordField : emailField).current;
    // The loader may be on its way out still.
    return field ? focusWhenFree(field) : undefined;
  }, [problem]);
  const submit = (event: FormEvent) => {
    // Otherwise the browser would send the form itself and load the page anew. With noValidate on
    // the form, the browser's own check of the address does not stop the submit either.
    event.preventDefault();
    onSubmit();
  };

  return (
    <form className="tvx-sign-in__form" onSubmit={submit} {...takeInFilled} noValidate>
      <TextField
        label={translate('LOGIN.EMAIL')}
        type="email"
        value={email}
        onChange={({ target }) => onChange({ email: target.value })}
        error={problem?.message === 'LOGIN.INVALID_EMAIL'}
        noErrorMessage
        labelStands
        aria-describedby={problemId}
        autoComplete="username"
        inputProps={{ ref: emailField }}
        autoFocus={!email}
      />
      <TextField
        label={translate('LOGIN.PASSWORD')}
        type="password"
        value={password}
        onChange={({ target }) => onChange({ password: target.value })}
        error={problem?.message === 'LOGIN.INVALID_PASSWORD'}
        noErrorMessage
        labelStands
        aria-describedby={problemId}
        autoComplete="current-password"
        inputProps={{ ref: passwordField }}
        autoFocus={Boolean(email)}
      />
      <div className="tvx-sign-in__options">
        <Checkbox
          id="remember-me"
          checked={rememberMe}
          onChange={() => onChange({ rememberMe: !rememberMe })}
        />
        <label htmlFor="remember-me">{translate('LOGIN.REMEMBER_ME')}</label>
        <button type="button" className="tvx-sign-in__link" onClick={onForgotten}>
          {translate('FORGOT_PASSWORD.LINK')}
        </button>
      </div>
      <div className="tvx-sign-in__problems">
        <SignInProblem id={problemId} problem={problem} />
        <CutOffWork />
      </div>
      <Button submits variant="positive">
        {translate('LOGIN.SUBMIT')}
      </Button>
      <Button onClick={onSingleSignOn}>{translate('LOGIN.SSO.START')}</Button>
    </form>
  );
}
