import { TeamAlertItem } from '@/alerts/shared/TeamAlertItem';
import { useLive } from '@/platform/live';
import { NothingToWatch } from './NothingToWatch';
import { type Place, readSharedAlert } from './readSharedAlert';
import { translate } from './sharedAlerts.texts';

interface BindingTileProps {
  profileId: number;
  place: Place;
  hint?: string | undefined;
  onAdd?: ((profileId: number) => Promise<unknown>) | undefined;
  onRemove?: ((profileId: number) => Promise<unknown>) | undefined;
}

/** A shared alert that can be added to a site or device, or taken off it. */
export function BindingTile({ profileId, place, hint, onAdd, onRemove }: BindingTileProps) {
  const alert = useLive(() => readSharedAlert(profileId, place));
  if (!alert) return null;
  const { name, color, events, channels, isEnabled, problem, watchesNothing } = alert;
  return (
    <TeamAlertItem
      title={isEnabled ? name : translate('SHARED_ALERTS.OFF', { name })}
      color={color}
      isEnabled={isEnabled}
      alertEvents={events}
      alertChannels={channels}
      problem={problem}
      onClickApply={onAdd && (() => onAdd(profileId))}
      onClickRemove={onRemove && (() => onRemove(profileId))}
    >
      {hint && <small>{hint}</small>}
      {watchesNothing && <NothingToWatch events={events} isDevice={place === 'device'} />}
    </TeamAlertItem>
  );
}
