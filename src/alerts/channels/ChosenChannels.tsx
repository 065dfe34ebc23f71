import type { ReactNode } from 'react';
import { SvgIcon } from '@/kit/SvgIcon';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { translate } from './channels.texts';
import { getIconByContactChannel, nameOfChannel } from './contactChannel';
import './ChosenChannels.css';

interface ChosenChannelsProps {
  channels: readonly CommunicationChannel[];
  onRemove: (id: number) => void;
  /** Stands behind them: the button that adds more. */
  children?: ReactNode;
}

/** Who is told, kind by kind, each with a cross. */
export function ChosenChannels({ channels, onRemove, children }: ChosenChannelsProps) {
  const kinds = [...new Set(channels.map(({ type }) => type))];
  const byKind = kinds.flatMap((kind) => channels.filter(({ type }) => type === kind));
  return (
    <ul className="tvx-chosen-channels">
      {byKind.map((channel) => (
        <li key={channel.id} className="tvx-chosen-channels__one">
          <SvgIcon iconName={getIconByContactChannel(channel)} size={1} />
          <span>{nameOfChannel(channel)}</span>
          <button
            type="button"
            aria-label={translate('CHANNELS.REMOVE', { name: nameOfChannel(channel) })}
            onClick={() => onRemove(channel.id)}
          >
            <SvgIcon iconName="close" size={1} />
          </button>
        </li>
      ))}
      {children && <li>{children}</li>}
    </ul>
  );
}
