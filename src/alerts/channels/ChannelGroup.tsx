import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { nameOfChannel, shownEndpoint } from './contactChannel';
import { CONTACT_CHANNELS_TYPES, type ContactChannelType } from './contactChannelTypes';
import { deleteChannel } from './deleteChannel';

interface ChannelGroupProps {
  type: ContactChannelType;
  channels?: CommunicationChannel[];
  onAdd: (type: ContactChannelType) => void;
}

/** One kind of channels, with the way to add another. */
export function ChannelGroup({ type, channels = [], onAdd }: ChannelGroupProps) {
  const { icon, label, addLabel } = CONTACT_CHANNELS_TYPES[type];
  // Ticket systems are set up elsewhere.
  const isChangedHere = type !== 'TICKETING_SYSTEM';
  return (
    <section className="tvx-channel-group" aria-label={label}>
      <header>
        <SvgIcon iconName={icon} size={2} />
        <h3>{label}</h3>
        {channels.length > 0 && <small>{channels.length}</small>}
        {isChangedHere && (
          <button type="button" className="tvx-channel-group__add" onClick={() => onAdd(type)}>
            <SvgIcon iconName="plus" size={1} />
            {addLabel}
          </button>
        )}
      </header>
      {channels.length > 0 && (
        <ul>
          {channels.map((channel) => (
            <ChannelRow key={channel.id} channel={channel} canDelete={isChangedHere} />
          ))}
        </ul>
      )}
    </section>
  );
}

function ChannelRow({ channel, canDelete }: { channel: CommunicationChannel; canDelete: boolean }) {
  const name = nameOfChannel(channel);
  const endpoint = shownEndpoint(channel);
  return (
    <li>
      <b>{name}</b>
      {name !== endpoint && <span>{endpoint}</span>}
      {canDelete && (
        <button
          type="button"
          aria-label={translate('ALERTS_SETTINGS.CONTACT_CHANNELS.DELETE', { name })}
          onClick={() => void deleteChannel(channel)}
        >
          <SvgIcon iconName="delete" size={1} />
        </button>
      )}
    </li>
  );
}
