import { useState } from 'react';
import { StateLink } from '@/components/StateLink';
import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import { translate } from '../monitoring/monitoring.texts';
import { ChannelTicks } from './ChannelTicks';
import { CHANNELS_PAGE } from './clickableChannelTypes';
import './SelectContactsChannelDropdown.css';

interface SelectContactsChannelDropdownProps {
  contactsIds: readonly number[];
  /** Without a choice when the person has changed their mind. */
  onClose: (result: { selectedContacts?: readonly number[] }) => void;
  /** The person leaves for the page of the contact channels. */
  onCloseDropDown: () => void;
}

/** The choice of who is told, in a layer beside a value. */
export function SelectContactsChannelDropdown({
  contactsIds,
  onClose,
  onCloseDropDown,
}: SelectContactsChannelDropdownProps) {
  const [chosen, setChosen] = useState(contactsIds);
  return (
    <div className="tvx-channel-picker">
      <ChannelTicks chosen={chosen} onChange={setChosen} onLeave={onCloseDropDown} />
      {inject('canOpen')(CHANNELS_PAGE.to) && (
        <StateLink {...CHANNELS_PAGE} onFollow={onCloseDropDown}>
          {translate('MONITORING_PROFILES.CONTACT_CHANNELS.CONFIGURE_MORE_CONTACT_CHANNELS')}
        </StateLink>
      )}
      <div className="tvx-channel-picker__end">
        <Button onClick={() => onClose({})}>{translate('CANCEL')}</Button>
        <Button
          variant="positive"
          disabled={chosen.length === 0}
          onClick={() => onClose({ selectedContacts: chosen })}
        >
          {translate('MONITORING_PROFILES.CONTACT_CHANNELS.ADD_N_CHANNELS', {
            channelCount: chosen.length,
            plural: chosen.length !== 1,
          })}
        </Button>
      </div>
    </div>
  );
}
