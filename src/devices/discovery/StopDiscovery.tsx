/*
 * Puts a tick between the wish to stop discovery and the stop itself. The tick enables the confirm
 * button of `SuspendConfirmPopup`; confirming closes with `true`, while dismissing passes nothing,
 * which `DiscoverySwitch` takes as a no.
 */
import { useState } from 'react';
import { TickField } from '@/kit/form/TickField';
import type { OpenedProps } from '@/kit/layers/layerList';
import { translate } from './discovery.texts';
import { SuspendConfirmPopup } from './SuspendConfirmPopup';

interface StopDiscoveryProps extends OpenedProps {
  onCloseClick(isSure?: boolean): void;
}

const popup = 'DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.POPUP.DISABLE_AUTO_DISCOVERY';

/** Who stops it says first that the consequences are understood. Closes with `true` then. */
export function StopDiscovery({ show, onCloseClick }: StopDiscoveryProps) {
  // Kept in the component, so a newly opened question starts without the tick.
  const [isUnderstood, setUnderstood] = useState(false);
  return (
    <SuspendConfirmPopup
      show={show}
      onCloseClick={() => onCloseClick()}
      title={translate('DEVICE.DEVICE_AUTO_DISCOVERY.CONFIRM_POPUP.TITLE')}
      content={[translate(`${popup}.DESCRIPTION`), translate(`${popup}.DESCRIPTION_2`)].join(
        '\n\n',
      )}
      disabled={!isUnderstood}
      onConfirm={() => {
        // The layer is closed here together with the answer. Returning true would make the popup
        // call `onCloseClick` once more, without one.
        onCloseClick(true);
        return false;
      }}
    >
      <TickField
        label={translate('DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.DISCLAIMER')}
        value={isUnderstood}
        onChange={setUnderstood}
      />
    </SuspendConfirmPopup>
  );
}
