/*
 * Shows the tile of a shared alert in two states with invented data. The first tile has channels
 * and a switch that works; the second is off, names a problem with its remedy instead of channels,
 * and can be removed.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { TeamAlertItem } from './TeamAlertItem';

/**
 * `Alerts` can be named above its declaration because functions are hoisted; `doNothing` is read
 * only when `Alerts` renders.
 */
export const entry: GalleryEntry = {
  name: 'Shared alerts',
  use: 'A tile for each shared alert, wherever one is bound or edited.',
  examples: { 'On, and without a channel': Alerts },
  isDrawnOnce: true,
};

const doNothing = () => {};

function Alerts() {
  // Switching the first tile flips only this state, so a fresh mount starts with on again.
  const [isOn, setOn] = useState(true);
  const events = ['Device went offline', 'Device is back online', 'Packet loss', 'IP conflict'];
  return (
    <div className="gallery-columns">
      <TeamAlertItem
        title="Core network"
        color="online"
        alertEvents={events}
        alertChannels={[
          { icon: 'mail', names: 'You, On-call mailbox', note: '2 e-mails' },
          { icon: 'slack', names: '#network', note: '1 Slack channel' },
          { icon: 'telegram', names: 'Ann Keller', note: '1 Telegram chat' },
          { icon: 'ticketing-system', names: 'Help desk', note: 'Opens tickets' },
        ]}
        isEnabled={isOn}
        onToggleChange={async (next) => setOn(next)}
        onClickEdit={doNothing}
      />
      <TeamAlertItem
        title="Lakeview School, term time"
        color="offline"
        alertEvents={events.slice(0, 1)}
        problem={{ text: 'No channel: nobody is told', remedy: 'Add a channel' }}
        isEnabled={false}
        onClickRemove={async () => {}}
        onClickEdit={doNothing}
      />
    </div>
  );
}
