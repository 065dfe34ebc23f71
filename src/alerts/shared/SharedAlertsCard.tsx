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
  /** Hears after each change here which shared alerts watch it, on or off. */
  onUpdate?: ((change: { event_profile_ids: number[] }) => void) | undefined;
}

const idsOf = (watched: ReturnType<typeof findWatched>): number[] =>
  watched?.getEventProfiles().map(({ id }) => id) ?? [];

/** The shared alerts that watch a device or a site, and whom each event reaches through them. */
export function SharedAlertsCard({ deviceId, onUpdate }: SharedAlertsCardProps) {
  const ids = useLive(() => idsOf(findWatched(deviceId)));
  const groups = useLive(() => readWatchedEvents(deviceId));
  // Where they can't be read, an empty card would mean that nobody is told.
  const known = useAnswer(sharedAlertsAt(useOpenSiteId()), { every: ONE_MINUTE });
  const isReady = known.answer !== undefined;

  const place = deviceId === undefined ? 'site' : 'device';
  function choose() {
    // The card may be about another one by the time that the service has answered.
    const watched = findWatched(deviceId);
    const report = () => onUpdate?.({ event_profile_ids: idsOf(watched) });
    return inject('eventProfileSelectorService').openSelectionModal(deviceId, report);
  }
  async function remove(profileId: number) {
    const watched = findWatched(deviceId);
    if (!watched) return;
    await removeFrom(profileId, [watched]);
    onUpdate?.({ event_profile_ids: idsOf(watched) });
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
