import { useState } from 'react';
import { Group } from '@/kit/multiSelect/Group';
import { CheckboxItem } from '@/kit/multiSelect/OptionRow';
import { Panel } from '@/kit/multiSelect/Panel';
import type { Selection } from '@/kit/multiSelect/panelState';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { getIconByContactChannel, nameOfChannel, shownEndpoint } from '../channels/contactChannel';
import { CONTACT_CHANNELS_TYPES } from '../channels/contactChannelTypes';
import { groupContactChannels } from '../channels/groupContactChannels';

/** Lets people tick contact channels; nothing when they leave the choice as it was. */
export async function chooseChannels(
  chosen: readonly number[],
): Promise<readonly number[] | undefined> {
  let ticked = chosen;
  const isDone = await inject('tvxPopup').confirm({
    forceOpening: true,
    title: translate(
      'SHARED_ALERTS_MODULE.ALERT_COLLECTION_MODAL.SELECT_THE_CONTACT_CHANNEL_TO_USE',
    ),
    computeContentHeight: true,
    contentTemplate: (
      <ChannelTicks
        chosen={chosen}
        onChange={(ids) => {
          ticked = ids;
        }}
      />
    ),
    okText: translate(chosen.length > 0 ? 'UPDATE' : 'ADD'),
  });
  return isDone ? ticked : undefined;
}

interface ChannelTicksProps {
  chosen: readonly number[];
  onChange: (ids: readonly number[]) => void;
}

function ChannelTicks({ chosen, onChange }: ChannelTicksProps) {
  const [channels] = useState(() => inject('userService').getUser().communicationChannels ?? []);
  const [selected, setSelected] = useState(() => {
    const ticked: Selection = {};
    for (const { id, type } of channels) {
      if (chosen.includes(id)) ticked[type] = { ...ticked[type], [id]: true };
    }
    return ticked;
  });
  const [, groups] = groupContactChannels(channels);

  function change(next: Selection) {
    setSelected(next);
    onChange(channels.filter(({ id, type }) => next[type]?.[id]).map(({ id }) => id));
  }
  return (
    <Panel
      noPadding
      filterPlaceholder={translate('SHARED_ALERTS.FIND_CHANNEL')}
      selectedItems={selected}
      onChange={change}
    >
      {Object.values(CONTACT_CHANNELS_TYPES).map(
        ({ id, label }) =>
          groups[id] && (
            <Group key={id} id={id} title={label}>
              {groups[id].map((channel) => (
                <ChannelItem key={channel.id} channel={channel} />
              ))}
            </Group>
          ),
      )}
    </Panel>
  );
}

function ChannelItem({ channel }: { channel: CommunicationChannel }) {
  const [name, address] = [nameOfChannel(channel), shownEndpoint(channel)];
  return (
    <CheckboxItem
      name={String(channel.id)}
      label={name}
      description={address === name ? undefined : address}
      icon={getIconByContactChannel(channel)}
      value
    />
  );
}
