import { useState } from 'react';
import { SelectContactsChannelDropdown } from '../channels/SelectContactsChannelDropdown';
import { useProfileEditor } from './ManageMonitoringProfile';
import { MonitoringProfileDropdownDetail } from './MonitoringProfileDropdownDetail';

/** The form of one profile, or in its place the choice of who is told. */
export function MonitoringProfileConfiguration() {
  const { field, onCloseDropDown } = useProfileEditor();
  /** Unset until the person has been there. */
  const [isChoosing, setChoosing] = useState<boolean>();
  const { value, onChange } = field('selectedContactsIds');
  if (!isChoosing) {
    return (
      <MonitoringProfileDropdownDetail
        onContactClick={() => setChoosing(true)}
        hasChosenContacts={isChoosing === false}
      />
    );
  }
  return (
    <SelectContactsChannelDropdown
      contactsIds={value}
      onCloseDropDown={onCloseDropDown}
      onClose={({ selectedContacts }) => {
        setChoosing(false);
        if (selectedContacts) onChange(selectedContacts);
      }}
    />
  );
}
