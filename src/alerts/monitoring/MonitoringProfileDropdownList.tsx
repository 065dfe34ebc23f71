/*
 * Lists the profiles available for a variable, each with a tick and an edit button, and a button
 * for a new one below. Profiles and ticks come from the store, so this has to be shown after they
 * were loaded. A tick dispatches bind or unbind and then renews the answer for the variable, while
 * opening a profile is left to the parent.
 */
import { useSelector } from 'react-redux';
import { useWrite } from '@/api/useWrite';
import type { MonitoringProfile } from '@/domain/alerts/monitoringProfile';
import { monitoringProfileActions } from '@/domain/alerts/monitoringProfileActions';
import { monitoringProfilesSelectors } from '@/domain/alerts/monitoringProfilesSelectors';
import { type RootState, store } from '@/domain/core/store';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { MonitoringProfileCard } from './MonitoringProfileCard';
import { translate } from './monitoring.texts';
import { variableProfiles } from './variableProfiles';
import './MonitoringProfileDropdownList.css';

interface MonitoringProfileDropdownListProps {
  variableId: number;
  variableUnit: string;
  /**
   * Gets the whole profile rather than its id, or "new" for an empty form.
   */
  onOpen: (profile: MonitoringProfile | 'new') => void;
}

/** The profiles that fit a variable; a tick lets one watch it. */
export function MonitoringProfileDropdownList({
  variableId,
  variableUnit,
  onOpen,
}: MonitoringProfileDropdownListProps) {
  // All that could watch the variable, whether they do or not.
  const profiles = useSelector((state: RootState) =>
    monitoringProfilesSelectors.selectAvailableMonitoringProfilesByVariableId(state, variableId),
  );
  // The ids of those that do watch it, a subset that decides the ticks.
  const bound = useSelector((state: RootState) =>
    monitoringProfilesSelectors.selectBoundMonitoringProfilesByVariableId(state, variableId),
  );
  // One write serves both directions. With 7 among the bound ids, a click on its tick runs (7,
  // false) and so dispatches unbind for profile 7.
  const binding = useWrite(
    (monitoringProfileId: number, isBound: boolean) =>
      store.dispatch(
        monitoringProfileActions[isBound ? 'bind' : 'unbind']({ monitoringProfileId, variableId }),
      ),
    { failed: 'MONITORING_PROFILES.LIST.NOT_CHANGED', renews: [variableProfiles(variableId)] },
  );
  // A tick follows the store and not the click, so it stays as it was when the write fails. The
  // card that shows as loading is the one whose id was passed to the running write.
  return (
    <div className="tvx-profile-list">
      <h3>{translate('MONITORING_PROFILES.LIST.TITLE')}</h3>
      <ul>
        {profiles.map((profile) => (
          <li key={profile.id}>
            <MonitoringProfileCard
              monitoringProfile={profile}
              variableUnit={variableUnit}
              isChecked={bound.includes(profile.id)}
              isLoading={binding.wanted === profile.id}
              onToggle={(isChecked) => void binding.run(profile.id, isChecked)}
              editButton={
                <Button
                  type="option"
                  aria-label={translate('MONITORING_PROFILES.LIST.EDIT', { name: profile.name })}
                  onClick={() => onOpen(profile)}
                >
                  <SvgIcon iconName="edit" size={2} />
                </Button>
              }
            />
          </li>
        ))}
      </ul>
      <Button
        type="option"
        leftIcon={<SvgIcon iconName="plus" size={1} />}
        onClick={() => onOpen('new')}
      >
        {translate('MONITORING_PROFILES.LIST.NEW')}
      </Button>
    </div>
  );
}
