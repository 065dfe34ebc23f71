/*
 * Shows a shared alert as a removable chip, with a warning when it has nothing to watch there. The
 * alert is read live by id, and nothing is drawn when there is none.
 */
import { useWrite } from '@/api/useWrite';
import { RemovableChip } from '@/components/RemovableChip';
import { useLive } from '@/platform/live';
import { AlertLabel } from './AlertLabel';
import { NothingToWatch } from './NothingToWatch';
import { type Place, readSharedAlert } from './readSharedAlert';
import { translate } from './sharedAlerts.texts';
import './SharedAlertTag.css';

interface SharedAlertTagProps {
  profileId: number;
  place: Place;
  onRemove: (profileId: number) => Promise<unknown>;
}

/** A shared alert on a site or device that it watches. */
export function SharedAlertTag({ profileId, place, onRemove }: SharedAlertTagProps) {
  const alert = useLive(() => readSharedAlert(profileId, place));
  // Wraps the removal so that a failure is reported with its own text and the item is marked busy
  // meanwhile. `run` gets the id that `onRemove` expects.
  const { run, isBusy } = useWrite(onRemove, { failed: 'SHARED_ALERTS.NOT_REMOVED' });
  if (!alert) return null;
  const { name, color, isEnabled, events, watchesNothing } = alert;
  return (
    <li className="tvx-shared-alert-tag" aria-busy={isBusy}>
      <RemovableChip
        icon={<AlertLabel color={color} />}
        name={isEnabled ? name : translate('SHARED_ALERTS.OFF', { name })}
        removal={translate('SHARED_ALERTS.REMOVE', { name })}
        onRemove={() => void run(profileId)}
      />
      {watchesNothing && <NothingToWatch events={events} isDevice={place === 'device'} />}
    </li>
  );
}
