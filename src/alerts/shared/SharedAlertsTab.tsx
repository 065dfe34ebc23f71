/*
 * Shows the account's shared alerts as tiles, with the personal ones above them on wide screens.
 * The outer component asks for the alerts and the contact channels every minute, and nests the
 * tile list inside both replies. The inner functions ignore what they are called with: the list
 * reads its data live from the signed-in user instead. From that one list come the on/off count,
 * the placeholder and the order of the tiles.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Portal } from '@/kit/layers/Portal';
import { Placeholder } from '@/kit/Placeholder';
import { ONE_MINUTE } from '@/platform/dates';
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
  const alerts = useAnswer(sharedAlerts(), { every: ONE_MINUTE });
  const channels = useAnswer(contactChannels(), { every: ONE_MINUTE });
  // Phones have room for them only on the tab of their own.
  const hasRoom = useMediaQuery('(min-width: 701px)');
  return (
    <div className="tvx-shared-alerts">
      {hasRoom && <PersonalAlerts />}
      <Loaded reply={alerts}>
        {() => <Loaded reply={channels}>{() => <SharedAlertTiles />}</Loaded>}
      </Loaded>
    </div>
  );
}

function SharedAlertTiles() {
  // Each tile gets only an id, so this list decides which tiles exist and in what order, not what
  // they say.
  const alerts = useLive(readAlerts);
  // Settled when the screen opens: a tile stays where it is while people change it.
  const [unheard] = useState(() => alerts.filter(({ isHeard }) => !isHeard).map(({ id }) => id));
  // Gives 1 or 0 so that a subtraction can sort: with alerts 4, 7 and 9, of which only 7 was
  // unheard, the order is 7, 4, 9, because the sort is stable. An alert that turns up later
  // without a channel is not in `unheard` and sorts with the rest.
  const needsChannel = ({ id }: { id: number }) => Number(unheard.includes(id));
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
        {alerts
          .toSorted((a, b) => needsChannel(b) - needsChannel(a))
          .map(({ id }) => (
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
    isHeard: profile.channels.length > 0,
  }));
