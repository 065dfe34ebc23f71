/*
 * Shows the channels chosen for a profile, with a way to take each off and a button that leads to
 * the choice of more. The form holds only their ids; the names come from the loaded channel group.
 * Having chosen nobody counts as a problem of the form, shown in the note below.
 */
import { useId } from 'react';
import { Button } from '@/kit/Button';
import { FieldNote } from '@/kit/form/FieldNote';
import { useProblem } from '@/kit/form/useProblem';
import { SvgIcon } from '@/kit/SvgIcon';
import { ChosenChannels } from '../channels/ChosenChannels';
import { useContactsChannelGroup } from '../channels/useContactsChannelGroup';
import { useProfileEditor } from './ManageMonitoringProfile';
import { translate } from './monitoring.texts';
import { missingOf } from './profileForm';

export interface ProfileContactsProps {
  onContactClick: () => void;
  /** The person comes back from there, and goes on where they left. */
  hasChosenContacts: boolean;
}

/** Who is told, and the way to choose others. */
export function ProfileContacts({ onContactClick, hasChosenContacts }: ProfileContactsProps) {
  // Ties the note to the fieldset, so that the problem is read out with the group.
  const noteId = useId();
  const [channels] = useContactsChannelGroup();
  const { form, field, operators } = useProfileEditor();
  // An id without a loaded channel is not shown but stays in the value, as removing takes out just
  // the one id: 301 and 305 without 305 leaves 301.
  const { value, onChange } = field('selectedContactsIds');
  const { shown, frame } = useProblem({ value, problem: missingOf(form, operators).contacts });
  return (
    <fieldset {...frame} className="tvx-profile-detail__contacts" aria-describedby={noteId}>
      <legend>{translate('MONITORING_PROFILES.DETAIL.CONTACT_CHANNELS_CALL_TO_ACTION')}</legend>
      <ChosenChannels
        channels={channels.filter(({ id }) => value.includes(id))}
        onRemove={(id) => onChange(value.filter((one) => one !== id))}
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
      <FieldNote id={noteId} problem={shown} />
    </fieldset>
  );
}
