/*
 * Lets people choose by which profile they are told of a device, right in the list. The choice
 * shows at once with a spinner while moveInList carries it out; then the profile from the parent
 * counts again, so a refused move falls back by itself.
 */
import { useState } from 'react';
import { Spinner } from '@/kit/Spinner';
import { Select } from '@/kit/select/Select';
import { inject } from '@/platform/injector';
import { tellsNothing } from '../../device/moveToProfile';
import { type ProfileKind, profileKinds } from '../../device/profileKinds';
import { translate } from '../siteAlerts.texts';
import { moveInList } from './moveInList';
import { openOwnRules } from './openOwnRules';

interface ProfileSelectProps {
  deviceId: number;
  deviceName: string;
  profile: ProfileKind;
}

/** By which rules the person is told of a device. */
export function ProfileSelect({ deviceId, deviceName, profile }: ProfileSelectProps) {
  const [wanted, setWanted] = useState<ProfileKind>();

  async function choose(value: string) {
    // Select hands over a plain string; only the value of a known kind goes on, and none while a
    // move is under way.
    const next = profileKinds.find((kind) => kind.value === value)?.value;
    if (!next || wanted) return;
    setWanted(next);
    // Has to be asked before the move, which may itself give the device its own rules.
    const isNew = !inject('alertService').getDeviceCustomAlert(deviceId);
    const isMoved = await moveInList(deviceId, next);
    setWanted(undefined);
    // Who wants rules of its own for a device is to set them, and not to lose it from sight.
    if (isMoved && next === 'custom' && (isNew || tellsNothing(deviceId))) {
      await openOwnRules({ deviceId, deviceName });
    }
  }

  return (
    <div className="tvx-profile-select" aria-busy={Boolean(wanted)}>
      <Select
        aria-label={translate('ALERTS.PROFILE_OF', { name: deviceName })}
        groups={[
          {
            key: 'all',
            items: profileKinds.map(({ value, label }) => ({ value, title: translate(label) })),
          },
        ]}
        value={wanted ?? profile}
        onChange={({ target }) => void choose(target.value)}
      />
      {wanted && <Spinner width={16} />}
    </div>
  );
}
