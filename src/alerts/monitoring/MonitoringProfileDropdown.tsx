/*
 * Reads the profiles of a variable and shows one of four things: a loading box, an error with a
 * retry, the list, or the form of one profile. Which one follows from the answer and from what was
 * chosen in the list. The form gets its editor from ManageMonitoringProfile, which wraps it, and
 * leads back here through onBack.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import type { MonitoringProfileDropdownProps } from '@/components/variables/monitoringDropdown';
import type { MonitoringProfile } from '@/domain/alerts/monitoringProfile';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import { ManageMonitoringProfile } from './ManageMonitoringProfile';
import { MonitoringProfileConfiguration } from './MonitoringProfileConfiguration';
import { MonitoringProfileDropdownList } from './MonitoringProfileDropdownList';
import { translate } from './monitoring.texts';
import { variableProfiles } from './variableProfiles';
import './MonitoringProfileDropdown.css';

export const MonitoringProfileDropdown = (props: MonitoringProfileDropdownProps) => (
  <div className="tvx-profile-dropdown">
    <Profiles {...props} />
  </div>
);

/** Who is told of a variable, and when: its profiles, and the form of one. */
function Profiles({ variableId, variableName, ...variable }: MonitoringProfileDropdownProps) {
  // The answer only decides what is shown; the list takes its profiles from the store.
  const { answer, hasFailed, askAgain } = useAnswer(variableProfiles(variableId));
  const [chosen, setChosen] = useState<MonitoringProfile | 'new'>();
  // Who has nothing to choose from begins with the first one.
  const edited = chosen ?? (answer?.length === 0 ? 'new' : undefined);

  // Once there is an answer, a later failure no longer replaces what is on screen.
  if (!answer) {
    return hasFailed ? (
      <Placeholder
        role="alert"
        iconName="alert"
        title={translate('MONITORING_PROFILES.LIST.LOADING_ERROR_MESSAGE')}
      >
        <Button onClick={askAgain}>
          {translate('MONITORING_PROFILES.LIST.LOADING_ERROR_RETRY_TEXT')}
        </Button>
      </Placeholder>
    ) : (
      <LoadingBox loading />
    );
  }
  if (!edited) {
    return (
      <MonitoringProfileDropdownList
        variableId={variableId}
        variableUnit={variable.variableUnit}
        onOpen={setChosen}
      />
    );
  }
  return (
    <ManageMonitoringProfile
      {...variable}
      variableId={variableId}
      monitoringProfileName={variableName}
      profile={edited === 'new' ? undefined : edited}
      onBack={() => {
        // With an empty answer this still leads to "new", so there is no list to go back to until
        // a profile exists.
        setChosen(undefined);
        // A profile may have been added or deleted in the form, and the length of the answer
        // decides between list and form.
        askAgain();
      }}
    >
      <MonitoringProfileConfiguration />
    </ManageMonitoringProfile>
  );
}
