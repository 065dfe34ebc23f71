import { useEffect, useEffectEvent } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { ONE_MINUTE } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { findWatched } from './findWatched';
import { readWatchedEvents } from './readWatchedEvents';
import { SharedAlertTag } from './SharedAlertTag';
import { removeFrom } from './sharedAlertService';
import { sharedAlertsAt } from './sharedAlerts';
import { translate } from './sharedAlerts.texts';
import { WatchedEvents } from './WatchedEvents';
import './SharedAlertsCard.css';

interface SharedAlertsCardProps {
  /** The device that the card is about; without one it is about the open site. */
  deviceId?: number | undefined;
  /** Hears which shared alerts watch it, on or off, now and after each change. */
  onUpdate?: ((change: { event_profile_ids: number[] }) => void) | undefined;
}

/** The shared alerts that watch a device or a site, and whom each event reaches through them. */
export function SharedAlertsCard({ deviceId, onUpdate }: SharedAlertsCardProps) {
  const ids = useLive(
    () =>
      findWatched(deviceId)
        ?.getEventProfiles()
        .map(({ id }) => id) ?? [],
  );
  const groups = useLive(() => readWatchedEvents(deviceId));
  // Where they can't be read, an empty card would mean that nobody is told.
  const known = useAnswer(sharedAlertsAt(useOpenSiteId()), { every: ONE_MINUTE });
  const isReady = known.answer !== undefined;

  const report = useEffectEvent(() => onUpdate?.({ event_profile_ids: ids }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list of the same alerts is no news
  useEffect(() => {
    if (isReady) report();
  }, [ids, isReady]);

  const place = deviceId === undefined ? 'site' : 'device';
  const choose = () => inject('eventProfileSelectorService').openSelectionModal(deviceId, () => {});
  async function remove(profileId: number) {
    const watched = findWatched(deviceId);
    if (watched) await removeFrom(profileId, [watched]);
  }

  return (
    <TitledCard
      title={translate('SHARED_ALERTS_MODULE.TITLE')}
      hint={translate(place === 'site' ? 'SHARED_ALERTS.ON_SITE' : 'SHARED_ALERTS.ON_DEVICE')}
      actions={
        <Button type="option" disabled={!isReady} onClick={() => void choose()}>
          {translate('SHARED_ALERTS.CHOOSE')}
        </Button>
      }
      className="tvx-shared-alerts-card"
    >
      {ids.length > 0 && (
        <ul className="tvx-shared-alert-tags" aria-label={translate('SHARED_ALERTS_MODULE.TITLE')}>
          {ids.map((id) => (
            <SharedAlertTag key={id} profileId={id} place={place} onRemove={remove} />
          ))}
        </ul>
      )}
      <Loaded reply={known}>
        {() => groups.map((group) => <WatchedEvents key={group.title} {...group} />)}
      </Loaded>
    </TitledCard>
  );
}
