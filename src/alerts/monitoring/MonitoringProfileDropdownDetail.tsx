import { Button } from '@/kit/Button';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { Input } from '@/kit/Input';
import { SvgIcon } from '@/kit/SvgIcon';
import { ChosenChannels } from '../channels/ChosenChannels';
import { useContactsChannelGroup } from '../channels/useContactsChannelGroup';
import { useProfileEditor } from './ManageMonitoringProfile';
import { MonitoringProfileDeleteButton } from './MonitoringProfileDeleteButton';
import { translate } from './monitoring.texts';
import { ProfileConditionFields } from './ProfileConditionFields';
import { isComplete } from './profileForm';
import './MonitoringProfileDropdownDetail.css';

interface MonitoringProfileDropdownDetailProps {
  onContactClick: () => void;
  /** The person comes back from there, and goes on where they left. */
  hasChosenContacts: boolean;
}

/** One monitoring profile: its name, its condition, and who is told. */
export function MonitoringProfileDropdownDetail({
  onContactClick,
  hasChosenContacts,
}: MonitoringProfileDropdownDetailProps) {
  const [channels] = useContactsChannelGroup();
  const { form, change, operators, canOnlyEditContactChannels, canGoBack, leave, save } =
    useProfileEditor();
  const { monitoringProfileId, monitoringProfileName, selectedContactsIds } = form;
  return (
    <Form
      className="tvx-profile-detail"
      submitText={translate('KIT.SAVE')}
      failed="MONITORING_PROFILES.DETAIL.NOT_SAVED"
      onSubmit={save}
      onSaved={leave}
      onCancel={leave}
      cancelText={translate(canGoBack ? 'BACK' : 'CANCEL')}
      isReady={isComplete({ ...form, operators })}
      remove={
        monitoringProfileId !== undefined &&
        !canOnlyEditContactChannels && <MonitoringProfileDeleteButton id={monitoringProfileId} />
      }
    >
      <Field
        label={translate('NAME')}
        required
        disabled={canOnlyEditContactChannels}
        value={monitoringProfileName}
        onChange={(name) => change({ monitoringProfileName: name })}
      >
        {(control) => <Input {...control} />}
      </Field>
      <ProfileConditionFields />
      <fieldset className="tvx-profile-detail__contacts">
        <legend>{translate('MONITORING_PROFILES.DETAIL.CONTACT_CHANNELS_CALL_TO_ACTION')}</legend>
        <ChosenChannels
          channels={channels.filter(({ id }) => selectedContactsIds.includes(id))}
          onRemove={(id) =>
            change({ selectedContactsIds: selectedContactsIds.filter((one) => one !== id) })
          }
        >
          <Button
            type="navigation"
            variant="positive"
            height="small"
            autoFocus={hasChosenContacts}
            leftIcon={<SvgIcon iconName="plus" size={1} />}
            onClick={onContactClick}
          >
            {translate('MONITORING_PROFILES.CONTACT_CHANNELS.ADD')}
          </Button>
        </ChosenChannels>
      </fieldset>
    </Form>
  );
}
