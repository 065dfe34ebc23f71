/*
 * Asks for the address of a new contact channel and adds it to the current user. The given kind
 * picks the icon, the words and the fields, and the form's values are checked on each render.
 * While any problem is left the form isn't ready to send; on sending, the values become a channel,
 * and `contactChannels` is named as what to renew.
 */
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { translate } from './channels.texts';
import { contactChannels } from './channelsQuestion';
import { type AddedChannelType, CONTACT_CHANNELS_TYPES } from './contactChannelTypes';
import { emptyChannelForm, problemsOf, toNewChannel } from './newChannel';
import { tellNewChannel } from './tellNewChannel';
import { useContactsChannelGroup } from './useContactsChannelGroup';

/** What is too long is told, not cut off: half an address leads nowhere. */
const typing = { autoComplete: 'off', maxLength: 5000 };

interface AddContactPopupProps {
  /**
   * One popup serves one kind. 'EMAIL' brings up the e-mail keyboard, and 'TELEGRAM' asks for a
   * chat ID as well.
   */
  type: AddedChannelType;
  onClose: () => void;
}

export function AddContactPopup({ type, onClose }: AddContactPopupProps) {
  const { icon, label, addTitle, addPlaceHolder } = CONTACT_CHANNELS_TYPES[type];
  const [, groups] = useContactsChannelGroup();
  const { values, field } = useFormValues(emptyChannelForm);
  // Also given the channels of the same kind that exist already, so a check can compare with them.
  const problems = problemsOf(type, values, groups[type]);

  // Tracking and the message come after the awaited request: if that fails, neither happens, and
  // the rejection goes to `FormPopup`, which has the text for it in `failed`.
  async function add() {
    await inject('userService').getUser().addCommunicationChannel(toNewChannel(type, values));
    track('SHARED_ALERT_CREATE_CONTACT_CHANNEL', { contact_channel: label });
    tellNewChannel();
  }

  return (
    <FormPopup
      open
      onClose={onClose}
      title={addTitle}
      icon={icon}
      submitText={translate('KIT.ADD')}
      onSubmit={add}
      failed="SHARED_ALERTS_MODULE.CONTACT_CHANNELS.NOT_ADDED"
      renews={[contactChannels]}
      isReady={Object.values(problems).every((problem) => !problem)}
    >
      <Field label={translate('NAME')} problem={problems.name} {...field('name')}>
        {(control) => <Input autoFocus {...control} {...typing} />}
      </Field>
      <Field label={addPlaceHolder} required problem={problems.endpoint} {...field('endpoint')}>
        {(control) => (
          <Input {...control} {...typing} inputMode={type === 'EMAIL' ? 'email' : undefined} />
        )}
      </Field>
      {type === 'TELEGRAM' && (
        <Field
          label={translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ADD_TELEGRAM.CHAT_ID')}
          required
          problem={problems.chatId}
          {...field('chatId')}
        >
          {(control) => <Input {...control} {...typing} />}
        </Field>
      )}
    </FormPopup>
  );
}
