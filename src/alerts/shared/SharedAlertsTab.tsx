import { useAnswer } from '@/api/useAnswer';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Portal } from '@/kit/layers/Portal';
import { Placeholder } from '@/kit/Placeholder';
import { Spinner } from '@/kit/Spinner';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { contactChannels } from '../channels/channelsQuestion';
import { PersonalAlerts } from '../settings/PersonalAlerts';
import { AddSharedAlert } from './AddSharedAlert';
import { SharedAlertTile } from './SharedAlertTile';
import { sharedAlerts } from './sharedAlerts';
import { translate } from './sharedAlerts.texts';
import './SharedAlertsTab.css';

/** The shared alerts of the account, below what the person is told alone. */
export function SharedAlertsTab() {
  const asked = [useAnswer(sharedAlerts()), useAnswer(contactChannels())];
  const isKnown = useLive(() => {
    const { event_profiles, communicationChannels } = inject('userService').getUser();
    return Boolean(event_profiles && communicationChannels);
  });
  const failed = isKnown ? [] : asked.filter(({ hasFailed }) => hasFailed);
  // Phones have room for them only on the tab of their own.
  const hasRoom = useMediaQuery('(min-width: 701px)');
  return (
    <div className="tvx-shared-alerts">
      {hasRoom && <PersonalAlerts />}
      {isKnown && <SharedAlertTiles />}
      {!isKnown && failed.length === 0 && <Spinner />}
      <ErrorPlaceholder
        show={failed.length > 0}
        onTryAgainClickCallback={() => {
          for (const { askAgain } of failed) askAgain();
        }}
      />
    </div>
  );
}

function SharedAlertTiles() {
  const alerts = useLive(readAlerts);
  const on = alerts.filter(({ isEnabled }) => isEnabled).length;
  return (
    <section aria-labelledby="tvx-shared-alerts">
      <Portal to="alert-settings">
        <AddSharedAlert />
      </Portal>
      <header className="tvx-shared-alerts__title">
        <h2 id="tvx-shared-alerts">{translate('SHARED_ALERTS.OF_TEAM')}</h2>
        {alerts.length > 0 && (
          <span>{translate('SHARED_ALERTS.STATES', { on, off: alerts.length - on })}</span>
        )}
      </header>
      {alerts.length === 0 && (
        <Placeholder
          iconName="team"
          title={translate('SHARED_ALERTS.NONE')}
          hint={translate('SHARED_ALERTS.NONE_HINT')}
        />
      )}
      <div className="tvx-shared-alerts__tiles">
        {alerts.map(({ id }) => (
          <SharedAlertTile key={id} profileId={id} />
        ))}
      </div>
    </section>
  );
}

const readAlerts = () =>
  (inject('userService').getUser().getEventProfiles() ?? []).map((profile) => ({
    id: profile.id,
    isEnabled: profile.is_enabled,
  }));
