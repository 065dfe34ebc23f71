import { useState } from 'react';
import { useSelector } from 'react-redux';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { StateLink } from '@/components/StateLink';
import { Button } from '@/kit/Button';
import { Checkbox } from '@/kit/Checkbox';
import { SearchInput } from '@/kit/SearchInput';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import { selectCurrentUser } from '@/store/userSelectors';
import { CLICKABLE_CONTACTS_CHANNEL_TYPES } from './clickableChannelTypes';
import { nameOfChannel } from './contactChannel';
import { findChannels } from './groupContactChannels';
import { useContactsChannelGroup } from './useContactsChannelGroup';
import './SelectContactsChannelDropdown.css';

interface SelectContactsChannelDropdownProps {
  contactsIds: readonly number[];
  /** Without a choice when the person has changed their mind. */
  onClose: (result: { selectedContacts?: number[] }) => void;
  /** The person leaves for the page of the contact channels. */
  onCloseDropDown: () => void;
}

/** Who is told of an alert: the account's channels by kind, to tick. */
export function SelectContactsChannelDropdown({
  contactsIds,
  onClose,
  onCloseDropDown,
}: SelectContactsChannelDropdownProps) {
  const [known, groups] = useContactsChannelGroup();
  const isMinion = useSelector(selectCurrentUser)?.type === 'MINION';
  const [chosen, setChosen] = useState([...contactsIds]);
  const [searched, setSearched] = useState('');
  const isFiltered = searched.trim() !== '';
  const visible = isFiltered ? findChannels(known, searched) : groups;
  const hasNothing = known.length > 0 && Object.keys(visible).length === 0;

  const toggle = (id: number) =>
    setChosen(chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id]);

  return (
    <div className="tvx-channel-picker">
      <SearchInput
        autoFocus
        debounceTimeout={0}
        placeholder={translate('MONITORING_PROFILES.CONTACT_CHANNELS.SEARCH')}
        value={searched}
        onChange={(text) => setSearched(text.toLowerCase())}
      />
      <div className="tvx-channel-picker__kinds">
        {CLICKABLE_CONTACTS_CHANNEL_TYPES.map(({ id: type, label, addLabel, onAddClick }) => {
          const channels = visible[type];
          // Who may add none, or looks for something else, is not offered to add one.
          if (!channels && (isMinion || (known.length > 0 && isFiltered))) return null;
          return (
            <fieldset key={type}>
              <legend>{label}</legend>
              {channels?.map((channel) => (
                <label key={channel.id} htmlFor={`contactsRow-${channel.id}`}>
                  <Checkbox
                    id={`contactsRow-${channel.id}`}
                    name={type}
                    value={channel.id}
                    checked={chosen.includes(channel.id)}
                    onChange={() => toggle(channel.id)}
                  />
                  <span>{nameOfChannel(channel)}</span>
                </label>
              )) ?? (
                <Button
                  type="option"
                  height="small"
                  leftIcon={<SvgIcon iconName="plus" size={1} />}
                  onClick={() => onAddClick(onCloseDropDown)}
                >
                  {addLabel}
                </Button>
              )}
            </fieldset>
          );
        })}
        <NoResultPlaceholder show={hasNothing} searchText={searched} />
      </div>
      <StateLink
        to="app.alerts_settings"
        params={{ tab: 'contact_channels' }}
        onFollow={onCloseDropDown}
      >
        {translate('MONITORING_PROFILES.CONTACT_CHANNELS.CONFIGURE_MORE_CONTACT_CHANNELS')}
      </StateLink>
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
