/*
 * Lays out the form of one profile and connects it to the editor that all its parts share through
 * useProfileEditor. Submitting calls save, and both a successful save and a cancel end in leave.
 * What the contacts part needs is handed through untouched.
 */
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { Input } from '@/kit/Input';
import { useProfileEditor } from './ManageMonitoringProfile';
import { MonitoringProfileDeleteButton } from './MonitoringProfileDeleteButton';
import { translate } from './monitoring.texts';
import { ProfileConditionFields } from './ProfileConditionFields';
import { ProfileContacts, type ProfileContactsProps } from './ProfileContacts';
import './MonitoringProfileDropdownDetail.css';

/** One monitoring profile: its name, its condition, and who is told. */
export function MonitoringProfileDropdownDetail(contacts: ProfileContactsProps) {
  // An undefined profileId means that the profile has not been stored yet, so there is nothing to
  // delete. Whoever may only edit the channels gets no delete button either, and a disabled name.
  const { profileId, field, canOnlyEditContactChannels, canGoBack, leave, save } =
    useProfileEditor();
  return (
    <Form
      className="tvx-profile-detail"
      submitText={translate('KIT.SAVE')}
      failed="MONITORING_PROFILES.DETAIL.NOT_SAVED"
      onSubmit={save}
      onSaved={leave}
      onCancel={leave}
      cancelText={translate(canGoBack ? 'BACK' : 'CANCEL')}
      remove={
        profileId !== undefined && !canOnlyEditContactChannels && <MonitoringProfileDeleteButton />
      }
    >
      <Field
        label={translate('NAME')}
        required
        keepsBlanks
        disabled={canOnlyEditContactChannels}
        {...field('monitoringProfileName')}
      >
        {(control) => <Input {...control} />}
      </Field>
      <ProfileConditionFields />
      <ProfileContacts {...contacts} />
    </Form>
  );
}
