import { type ReactNode, useId } from 'react';
import type { MonitoringProfile } from '@/domain/alerts/monitoringProfile';
import { Checkbox } from '@/kit/Checkbox';
import { translate } from './monitoring.texts';
import { operatorsOf } from './operators';
import { comparisonText, formOfProfile } from './profileForm';
import './MonitoringProfileCard.css';

interface MonitoringProfileCardProps {
  monitoringProfile: MonitoringProfile;
  /** Of conditions that have none of their own, such as those in per cent. */
  variableUnit: string;
  /** It watches the variable in question. */
  isChecked?: boolean;
  isLoading?: boolean;
  /** Absent for one that watches everything anyway. */
  onToggle?: (isChecked: boolean) => void;
  editButton: ReactNode;
}

/** One profile: when it tells somebody, and whom. */
export function MonitoringProfileCard({
  monitoringProfile: profile,
  variableUnit,
  isChecked,
  isLoading,
  onToggle,
  editButton,
}: MonitoringProfileCardProps) {
  const id = useId();
  return (
    <div className="tvx-profile-card">
      {onToggle && (
        <Checkbox
          id={id}
          checked={isChecked}
          loading={isLoading}
          onChange={({ target }) => onToggle(target.checked)}
        />
      )}
      <label htmlFor={id}>
        <b>{profile.name}</b>
        <small>
          {[
            comparisonText(
              formOfProfile(profile).comparison,
              operatorsOf(profile.metric),
              variableUnit,
            ),
            translate('MONITORING_PROFILES.LIST.CHANNELS', {
              count: profile.contactChannelIds.length,
            }),
          ].join(' · ')}
        </small>
      </label>
      {editButton}
    </div>
  );
}
