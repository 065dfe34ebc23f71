/*
 * Asks for a mail address and invites its owner to the site. The typed address is trimmed and
 * checked at each render, and the form is ready only without a problem. If sending fails, explain
 * hides the form while wantsAnotherAddress gives the reason; then the form either comes back empty
 * or closes for good.
 */
import '@/components/forms.texts';
import { useState } from 'react';
import { renewAnswers } from '@/api/sessionAnswers';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { isMailAddress } from '@/kit/form/isMailAddress';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../sharing.texts';
import { siteAccesses } from '../sharingQuestions';
import { wantsAnotherAddress } from './wantsAnotherAddress';

interface InviteGuestPopupProps {
  siteId: number;
  onClose: () => void;
}

/**
 * Serves both as the start and as the state to return to for another address.
 */
const empty = { address: '' };

/** Asks for the address of somebody who has an account of their own. */
export function InviteGuestPopup({ siteId, onClose }: InviteGuestPopupProps) {
  const { values, setValues, field } = useFormValues(empty);
  // Hides the form without unmounting it, so that it can come back after the popup with the
  // reason.
  const [isTelling, setTelling] = useState(false);
  const siteName = useLive(() => inject('agentService').getAgent(siteId)?.display_name);
  // The trimmed address is what is checked, sent and named in the popup, so blanks around a pasted
  // one do no harm.
  const address = values.address.trim();
  const problem = problemOf(address);

  async function invite() {
    // The demo sends nothing; invite then resolves as it would after a real invitation, so explain
    // is not reached.
    if (inject('utilsService').isDemo()) return tellDemo();
    await inject('collaborationService').inviteGuest(address, siteId);
  }

  function explain(error: unknown): boolean {
    // The invitation may have arrived all the same, and only the answer was lost.
    renewAnswers([siteAccesses]);
    setTelling(true);
    // Not awaited, because explain has to say at once that it takes care of the failure. The typed
    // address was captured before setValues clears it.
    void wantsAnotherAddress(address, error).then((isWanted) => {
      // Guests takes the popup away on onClose, so there is no state left to reset.
      if (!isWanted) return onClose();
      setValues(empty);
      setTelling(false);
    });
    return true;
  }

  return (
    <FormPopup
      open={!isTelling}
      onClose={onClose}
      title={translate('COLLABORATION.INVITATION.INVITE_USER')}
      subTitle={siteName}
      icon="invite"
      submitText={translate('COLLABORATION.INVITATION.INVITE')}
      onSubmit={invite}
      failed="SHARING.NOT_INVITED"
      explains={explain}
      renews={[siteAccesses]}
      isReady={!problem}
    >
      <Field
        label={translate('USER_EMAIL_ADDRESS')}
        required
        problem={problem}
        {...field('address')}
      >
        {(control) => <Input autoFocus {...control} inputMode="email" autoComplete="off" />}
      </Field>
    </FormPopup>
  );
}

function problemOf(address: string): string | undefined {
  if (!isMailAddress(address)) return translate('INVALID_EMAIL');
  const isOwn = address.toLowerCase() === inject('userService').getUserName()?.toLowerCase();
  return isOwn ? translate('COLLABORATION.INVITE_GUEST.ERROR.CANNOT_INVITE_YOURSELF') : undefined;
}

/**
 * Not awaited: what the user presses here changes nothing.
 */
function tellDemo(): void {
  void inject('tvxPopup').alert({
    popupId: 'tvx-demo-alert-popup',
    type: 'positive',
    title: translate('SHARING.NOT_IN_DEMO'),
  });
}
