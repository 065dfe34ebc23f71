/*
 * Asks for an address, has the user service request the reset mail, and returns to the sign-in.
 * The address comes in from the sign-in form and goes back trimmed, whether the user turns back or
 * the mail was requested. The global loader also keeps a second request from starting, and it is
 * hidden before the user is told how the request ended.
 */
import '../session.texts';
import { type FormEvent, useState } from 'react';
import { isFailure, logFailure } from '@/api/failure';
import { Button } from '@/kit/Button';
import { isMailAddress } from '@/kit/form/isMailAddress';
import { usePageCover } from '@/kit/layers/usePageCover';
import { TextField } from '@/kit/TextField';
import { inject } from '@/platform/injector';
import { translate } from './otherForms.texts';
import { tellSignInFailure } from './tellSignInFailure';

interface ResetFormProps {
  email: string;
  /** Back to the sign-in, with the address that was typed here. */
  onBack: (email: string) => void;
}

/** Asks for a mail with a link to a new password. */
export function ResetForm({ email: known, onBack }: ResetFormProps) {
  // The known address is only the starting value; a later change of the prop does not reach the
  // field.
  const [email, setEmail] = useState(known);
  const [isInvalid, setInvalid] = useState(false);
  const goBack = () => onBack(email.trim());
  usePageCover(goBack);

  const requestResetLink = async (event: FormEvent) => {
    event.preventDefault();
    const address = email.trim();
    // The new state is seen only at the next render, so the condition below checks the address
    // again instead of reading isInvalid.
    setInvalid(!isMailAddress(address));
    const loader = inject('globalLoaderService');
    // A loader that is already showing means that work is under way, so a second press of Enter
    // sends nothing.
    if (!isMailAddress(address) || loader.loader.display) return;
    loader.showLoader(translate('FORGOT_PASSWORD.SENDING_EMAIL'));
    try {
      await inject('userService').requestPasswordReset(address);
    } catch (error) {
      loader.hideLoader();
      logFailure('The password could not be reset', error);
      // A 409 with this code gets a text of its own; any other failure gets the general one. The
      // form stays open with the address in it.
      const isSingleSignOn = isFailure(error, 409) && error.code === 'SAML';
      tellSignInFailure({
        title: 'ERROR',
        message: isSingleSignOn ? 'FORGOT_PASSWORD.SAML' : 'SOMETHING_WENT_WRONG',
      });
      return;
    }
    loader.hideLoader();
    await inject('tvxPopup').alert({
      iconClass: 'icon-tick2',
      title: translate('FORGOT_PASSWORD.EMAIL_SENT_POPUP.TITLE'),
      subTitle: translate('MAIL_SENT_TO_RESET_PASSWORD'),
    });
    // Runs once the alert is over, and passes the address that the request was made with.
    onBack(address);
  };

  return (
    <form className="tvx-sign-in__form" onSubmit={requestResetLink} noValidate>
      <p>{translate('FORGOT_PASSWORD.HINT')}</p>
      <TextField
        label={translate('LOGIN.EMAIL')}
        type="email"
        value={email}
        onChange={({ target }) => setEmail(target.value)}
        error={isInvalid}
        errorMessage={translate('LOGIN.INVALID_EMAIL')}
        autoComplete="username"
        autoFocus
      />
      <Button submits variant="positive">
        {translate('FORGOT_PASSWORD.SUBMIT')}
      </Button>
      <Button type="navigation" onClick={goBack}>
        {translate('LOGIN.BACK')}
      </Button>
    </form>
  );
}
