/*
 * Lets somebody who came by a marketplace link set a password, complete their details and activate
 * the prepared account. Submitting saves the details, activates the account, forgets the link and
 * then starts the sign-in, in that order. A failure on the way is tracked, and one with status 401
 * goes to the caller through refuseLink.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { failureFacts } from '@/api/failure';
import { InsertPassword } from '@/components/passwords/InsertPassword';
import { useNewPassword } from '@/components/passwords/useNewPassword';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { track } from '@/platform/track';
import type { SignupData } from '@/requests/account/signupService';
import {
  userCredentialsHandler,
  userSignupDataHandler,
} from '@/requests/account/userCredentialsHandler';
import { getLandingPageState } from './landingPage';
import { forgetMarketplaceLink } from './marketplaceLink';
import { PersonFields } from './PersonFields';
import { toSignupData } from './personForm';
import type { PreparedAccount } from './preparedAccount';
import { signInNewAccount } from './signInNewAccount';
import { translate } from './signUp.texts';
import { unlessCreatedAlready } from './unlessCreatedAlready';
import { whileCreating } from './whileCreating';

interface MarketplaceFormProps {
  account: PreparedAccount;
  /** Called when the token of the link is no longer good. */
  refuseLink: () => void;
}

export function MarketplaceForm({ account, refuseLink }: MarketplaceFormProps) {
  const { username } = account;
  const { params } = useCurrentStateAndParams();
  // The form starts with the details that came with the account, and the person can correct them.
  const { values, field } = useFormValues(account.person);
  const password = useNewPassword(username);

  async function activate() {
    track('SIGNUP_PROCESS_MARKETPLACE_ACTIVATE_USER', { email_address: username });
    // When either request fails, unlessCreatedAlready gets the error with the name and password.
    // The lines below run just when it settles without throwing, which then counts as an
    // activation.
    await whileCreating(() =>
      activateAccount(account, toSignupData(values), password.password).catch((error) =>
        unlessCreatedAlready(error, username, password.password),
      ),
    );
    // Comes after the activation, so a failed attempt leaves the link in place for another one.
    forgetMarketplaceLink();
    track('SIGNUP_PROCESS_NEW_USER_CREATED', { is_marketplace_account: true }, false);
    // Not awaited: the activation is done by now, so the form neither waits for the sign-in nor
    // reports its failure as a failed activation.
    void signInNewAccount(username, password.password, getLandingPageState(undefined, params));
  }

  return (
    <Form
      submitText={translate('SIGNUP.MARKETPLACE.ACTIVATE')}
      failed="SIGNUP.MARKETPLACE.NOT_ACTIVATED"
      isReady={password.isValid}
      onSubmit={activate}
      explains={(error) => {
        const { status } = failureFacts(error);
        // Tracked before the status is looked at, so a refused link is counted as well.
        track('SIGNUP_PROCESS_MARKETPLACE_USER_ACTIVATION_FAILED', { error: status }, false);
        // A 401 is taken to mean that the token is no longer good. Returning false for another
        // status tells the form that nothing was explained here.
        if (status !== 401) return false;
        refuseLink();
        return true;
      }}
    >
      {/* Password managers keep the new password under it. */}
      <Field label={translate('SIGNUP.EMAIL')} value={username} onChange={() => {}}>
        {(control) => <Input {...control} type="email" autoComplete="username" readOnly />}
      </Field>
      <InsertPassword {...password} />
      <PersonFields values={values} field={field} />
    </Form>
  );
}

async function activateAccount(
  { username, token }: PreparedAccount,
  person: SignupData,
  password: string,
): Promise<void> {
  // The details go first and the activation waits for them: if saving them fails, the account is
  // not activated without them. Both requests carry the token of the link, as nobody is signed in
  // yet.
  await userSignupDataHandler.setUserSignupData(username, token, person);
  await userCredentialsHandler.activateAccount(username, token, password);
}
