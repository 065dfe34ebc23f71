import type { ReactNode } from 'react';
import { RemovableChip } from '@/components/RemovableChip';
import { SvgIcon } from '@/kit/SvgIcon';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { translate } from './channels.texts';
import { getIconByContactChannel } from './contactChannel';
import { nameOfTold, youFirst } from './whoIsTold';
import './ChosenChannels.css';

interface ChosenChannelsProps {
  channels: readonly CommunicationChannel[];
  onRemove: (id: number) => void;
  /** Stands behind them: the button that adds more. */
  children?: ReactNode;
}

/** Who is told, kind by kind, each with a cross. */
export function ChosenChannels({ channels, onRemove, children }: ChosenChannelsProps) {
  return (
    <ul className="tvx-chosen-channels">
      {youFirst(channels).map((channel) => (
        <li key={channel.id}>
          <RemovableChip
            icon={<SvgIcon iconName={getIconByContactChannel(channel)} size={1} />}
            name={nameOfTold(channel)}
            removal={translate('CHANNELS.REMOVE', { name: nameOfTold(channel) })}
            onRemove={() => onRemove(channel.id)}
          />
        </li>
      ))}
      {children && <li>{children}</li>}
    </ul>
  );
}
