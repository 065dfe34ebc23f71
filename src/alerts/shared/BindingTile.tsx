import { TeamAlertItem } from '@/alerts/shared/TeamAlertItem';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { NothingToWatch } from './NothingToWatch';
import { type Place, readSharedAlert } from './readSharedAlert';
import { translate } from './sharedAlerts.texts';

interface Partly {
  count: number;
  all: number;
}

interface BindingTileProps {
  profileId: number;
  place: Place;
  /** It watches only some of those that were chosen. */
  partly?: Partly | undefined;
  onAdd?: ((profileId: number) => Promise<unknown>) | undefined;
  onRemove?: ((profileId: number) => Promise<unknown>) | undefined;
}

/** A shared alert that can be added to a site or device, or taken off it. */
export function BindingTile({ profileId, place, partly, onAdd, onRemove }: BindingTileProps) {
  const alert = useLive(() => readSharedAlert(profileId, place));
  if (!alert) return null;
  const { name, color, events, channels, isEnabled, problem, watchesNothing } = alert;

  async function remove(): Promise<void> {
    if (!partly || (await isSure(name, partly))) await onRemove?.(profileId);
  }
  return (
    <TeamAlertItem
      title={isEnabled ? name : translate('SHARED_ALERTS.OFF', { name })}
      color={color}
      isEnabled={isEnabled}
      alertEvents={events}
      alertChannels={channels}
      problem={problem}
      onClickApply={onAdd && (() => onAdd(profileId))}
      onClickRemove={onRemove && remove}
    >
      {partly && <small>{translate('SHARED_ALERTS.PARTLY', { ...partly })}</small>}
      {watchesNothing && <NothingToWatch events={events} isDevice={place === 'device'} />}
    </TeamAlertItem>
  );
}

/** Nobody remembers on which ones it was, and it can only be added to all. */
const isSure = (name: string, partly: Partly) =>
  inject('tvxPopup').confirm({
    forceOpening: true,
    type: 'negative',
    title: translate('SHARED_ALERTS.REMOVE_PARTLY', { name }),
    subTitle: translate('SHARED_ALERTS.REMOVE_PARTLY_SURE', { ...partly }),
    okText: translate('TEAM_ALERT.REMOVE'),
    okType: 'tvx-destructive',
  });
