/*
 * Opens a popup with channel ticks and resolves to the ticked ids once it is confirmed. The choice
 * is kept twice: as state inside the popup, which redraws the ticks, and in a local variable,
 * which is read after the popup closes.
 */
import { useState } from 'react';
import { inject } from '@/platform/injector';
import { ChannelTicks } from '../channels/ChannelTicks';
import { translate } from './sharedAlerts.texts';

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
      <Choice
        chosen={chosen}
        onChange={(ids) => {
          ticked = ids;
        }}
      />
    ),
    okText: translate(chosen.length > 0 ? 'UPDATE' : 'ADD'),
  });
  // Undefined means not confirmed. An empty array is a real answer: every channel was unticked.
  return isDone ? ticked : undefined;
}

interface ChoiceProps {
  chosen: readonly number[];
  onChange: (ids: readonly number[]) => void;
}

function Choice({ chosen, onChange }: ChoiceProps) {
  const [ticked, setTicked] = useState(chosen);
  return (
    <ChannelTicks
      findsNames
      chosen={ticked}
      onChange={(ids) => {
        setTicked(ids);
        onChange(ids);
      }}
    />
  );
}
