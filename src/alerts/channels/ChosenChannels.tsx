import type { ReactNode } from 'react';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import { getIconByContactChannel, nameOfChannel } from './contactChannel';
import { useContactsChannelGroup } from './useContactsChannelGroup';
import './ChosenChannels.css';

interface ChosenChannelsProps {
  ids: readonly number[];
  onRemove: (id: number) => void;
  /** Stands behind them: the button that adds more. */
  children?: ReactNode;
}

/** Who is told, kind by kind, each with a cross. A channel that is gone from the account is not shown. */
export function ChosenChannels({ ids, onRemove, children }: ChosenChannelsProps) {
  const [known] = useContactsChannelGroup();
  const chosen = known.filter(({ id }) => ids.includes(id));
  const kinds = [...new Set(chosen.map(({ type }) => type))];
  return (
    <div className="tvx-chosen-channels">
      {kinds.flatMap((kind) =>
        chosen
          .filter(({ type }) => type === kind)
          .map((channel) => (
            <span key={channel.id} className="tvx-chosen-channels__one">
              <SvgIcon iconName={getIconByContactChannel(channel)} size={1} />
              <span>{nameOfChannel(channel)}</span>
              <button
                type="button"
                aria-label={translate('CHANNELS.REMOVE', { name: nameOfChannel(channel) })}
                onClick={() => onRemove(channel.id)}
              >
                <SvgIcon iconName="close" size={1} />
              </button>
            </span>
          )),
      )}
      {children}
    </div>
  );
}
