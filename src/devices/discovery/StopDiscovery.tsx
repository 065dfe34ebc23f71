import { useState } from 'react';
import { Button } from '@/kit/Button';
import { TickField } from '@/kit/form/TickField';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Popup } from '@/kit/layers/Popup';
import { translate } from './discovery.texts';

interface StopDiscoveryProps extends OpenedProps {
  onCloseClick(isSure?: boolean): void;
}

const popup = 'DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.POPUP.DISABLE_AUTO_DISCOVERY';

/** Who stops it says first that the consequences are understood. Closes with `true` then. */
export function StopDiscovery({ show, onCloseClick }: StopDiscoveryProps) {
  const [isUnderstood, setUnderstood] = useState(false);
  return (
    <Popup.Confirm
      show={show}
      onCloseClick={() => onCloseClick()}
      variant="negative"
      title={translate('DEVICE.DEVICE_AUTO_DISCOVERY.CONFIRM_POPUP.TITLE')}
      message={[translate(`${popup}.DESCRIPTION`), translate(`${popup}.DESCRIPTION_2`)].join(
        '\n\n',
      )}
      primaryButton={
        <Button disabled={!isUnderstood} onClick={() => onCloseClick(true)}>
          {translate('DEVICE.DEVICE_AUTO_DISCOVERY.CONFIRM_POPUP.CONFIRM_BUTTON')}
        </Button>
      }
    >
      <TickField
        label={translate('DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.DISCLAIMER')}
        value={isUnderstood}
        onChange={setUnderstood}
      />
    </Popup.Confirm>
  );
}
