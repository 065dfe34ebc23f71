import { useEffect, useState } from 'react';
import { failureFacts, isFailure } from '@/api/failure';
import { useNewPassword } from '@/components/passwords/useNewPassword';
import { useAddressParams } from '@/components/useAddressParams';
import { useFormValues } from '@/kit/form/useFormValues';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { openFirstScreen } from '../openFirstScreen';
import { AccountStep } from './AccountStep';
import { createAccount, emptyAccount } from './createAccount';
import { getLandingPageState } from './landingPage';
import { PersonStep } from './PersonStep';
import { emptyPerson } from './personForm';
import { SignUpPanel } from './SignUpPanel';
import { signInNewAccount } from './signInNewAccount';
import { translate } from './signUp.texts';
import { whileCreating } from './whileCreating';

/** What people sign up for. */
const PRODUCTS = ['tarvex', 'brontel'];

/** A new account in two steps; going back keeps everything, also by the browser's button. */
export function SignUpScreen() {
  const [{ signup_source, step, stateToGo, stateToGoParams }, changeAddress] = useAddressParams();
  const target = { stateToGo, stateToGoParams };
  const account = useFormValues(emptyAccount);
  const person = useFormValues(emptyPerson);
  const password = useNewPassword(account.values.email.trim());
  const [takenEmail, setTakenEmail] = useState<string>();
  // A page that was loaded again has the address of the second step, and an empty first one.
  const [isFirstDone, setFirstDone] = useState(false);
  const isSecond = step === '2' && isFirstDone;
  useEffect(() => {
    track(isSecond ? 'SIGNUP_PROCESS_SECOND_STEP' : 'SIGNUP_PROCESS_FIRST_STEP');
  }, [isSecond]);

  useEffect(() => {
    // Who has just joined comes by here on the way back.
    if (inject('userService').getUser().isLogged()) void openFirstScreen('app.overview');
    else if (!PRODUCTS.includes(signup_source)) void openFirstScreen('welcome');
  }, [signup_source]);

  const openFirstStep = () => changeAddress({ step: '' });
  const goBack = () => {
    track('SIGNUP_PROCESS_BACK_TO_FIRST_STEP');
    openFirstStep();
  };

  /** Also for who went back meanwhile: the account is there, and its address taken. */
  async function join() {
    const { email } = account.values;
    await whileCreating(() => createAccount(account.values, password.password, person.values));
    track('SIGNUP_PROCESS_NEW_USER_CREATED');
    const landing = getLandingPageState(signup_source, target);
    void signInNewAccount(email.trim(), password.password, landing);
  }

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
        onSubmit={join}
        explains={(error) => {
          track('SIGNUP_PROCESS_NEW_USER_CREATION_FAILED', { error: failureFacts(error) });
          if (!isFailure(error, 409)) return false;
          // The step with the cause says why.
          setTakenEmail(account.values.email);
          openFirstStep();
          return true;
        }}
      />
    </SignUpPanel>
  ) : (
    <SignUpPanel
      title={translate('SIGNUP.ACCOUNT')}
      step={translate('SIGNUP.STEP', { step: 1 })}
      target={target}
      leadsBack
    >
      <AccountStep
        values={account.values}
        field={account.field}
        password={password}
        takenEmail={takenEmail}
        onContinue={() => {
          setFirstDone(true);
          changeAddress({ step: '2' }, true);
        }}
      />
    </SignUpPanel>
  );
}
