import { useCurrentStateAndParams } from '@uirouter/react';
import { useEffect, useState } from 'react';
import { failureFacts, isFailure } from '@/api/failure';
import { useNewPassword } from '@/components/passwords/useNewPassword';
import { useFormValues } from '@/kit/form/useFormValues';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { AccountStep } from './AccountStep';
import { createAccount, emptyAccount } from './createAccount';
import { getLandingPageState } from './landingPage';
import { PersonStep } from './PersonStep';
import { emptyPerson } from './personForm';
import { SignUpPanel } from './SignUpPanel';
import { signInNewAccount } from './signInNewAccount';
import { translate } from './signUp.texts';

/** What people sign up for. */
const PRODUCTS = ['tarvex', 'brontel'];

/** A new account in two steps; going back keeps everything. */
export function SignUpScreen() {
  const { signup_source, ...target } = useCurrentStateAndParams().params;
  const account = useFormValues(emptyAccount);
  const person = useFormValues(emptyPerson);
  const password = useNewPassword(account.values.email.trim());
  const [takenEmail, setTakenEmail] = useState<string>();
  const [isSecond, setSecond] = useState(false);
  useEffect(() => {
    track(isSecond ? 'SIGNUP_PROCESS_SECOND_STEP' : 'SIGNUP_PROCESS_FIRST_STEP');
  }, [isSecond]);

  const isKnown = PRODUCTS.includes(signup_source);
  useEffect(() => {
    if (!isKnown) inject('router').stateService.go('welcome');
  }, [isKnown]);

  const goBack = () => {
    track('SIGNUP_PROCESS_BACK_TO_FIRST_STEP');
    setSecond(false);
  };

  return isSecond ? (
    <SignUpPanel
      title={translate('SIGNUP.PERSON')}
      step={translate('SIGNUP.STEP', { step: 2 })}
      target={target}
    >
      <PersonStep
        values={person.values}
        field={person.field}
        onBack={goBack}
        onSubmit={() => createAccount(account.values, password.password, person.values)}
        explains={(error) => {
          track('SIGNUP_PROCESS_NEW_USER_CREATION_FAILED', { error: failureFacts(error) });
          if (!isFailure(error, 409)) return false;
          // The step with the cause says why.
          setTakenEmail(account.values.email);
          setSecond(false);
          return true;
        }}
        onSaved={() => {
          track('SIGNUP_PROCESS_NEW_USER_CREATED');
          const landing = getLandingPageState(signup_source, target);
          void signInNewAccount(account.values.email.trim(), password.password, landing);
        }}
      />
    </SignUpPanel>
  ) : (
    <SignUpPanel
      title={translate('SIGNUP.ACCOUNT')}
      step={translate('SIGNUP.STEP', { step: 1 })}
      target={target}
    >
      <AccountStep
        values={account.values}
        field={account.field}
        password={password}
        takenEmail={takenEmail}
        onContinue={() => setSecond(true)}
      />
    </SignUpPanel>
  );
}
