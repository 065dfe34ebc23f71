import { StateLink } from '@/components/StateLink';
import { mayManageSharedAlerts } from '@/domain/people/userRights';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { BindingTile } from './BindingTile';
import type { Place } from './readSharedAlert';
import { translate } from './sharedAlerts.texts';

const SETTINGS = 'app.alerts_settings';

interface SharedAlertPickerProps {
  /** Alerts that are chosen already, so they aren't offered. */
  activeIds: readonly number[];
  place: Place;
  onPick: (profileId: number) => Promise<unknown>;
  /** The person goes on to the alert settings. */
  onLeave: () => void;
}

/** The shared alerts that can still be added, and the way to where new ones are made. */
export function SharedAlertPicker({ activeIds, place, onPick, onLeave }: SharedAlertPickerProps) {
  const mayMake = useLive(() => mayManageSharedAlerts(inject('userService').getUser()) === true);
  const ids = useLive(() => {
    const profiles = inject('userService').getUser().getEventProfiles() ?? [];
    return profiles.map(({ id }) => id).filter((id) => !activeIds.includes(id));
  });
  return (
    <section>
      <header>
        <h3>{translate('SHARED_ALERTS.OTHERS')}</h3>
        {mayMake && inject('canOpen')(SETTINGS) && (
          <StateLink to={SETTINGS} onFollow={onLeave}>
            {translate('SHARED_ALERTS.SETTINGS')}
          </StateLink>
        )}
      </header>
      {ids.length === 0 && <p>{translate('SHARED_ALERTS.NO_OTHERS')}</p>}
      {ids.map((id) => (
        <BindingTile key={id} profileId={id} place={place} onAdd={onPick} />
      ))}
    </section>
  );
}
