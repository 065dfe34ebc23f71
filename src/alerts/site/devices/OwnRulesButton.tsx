import { useState } from 'react';
import { Button } from '@/kit/Button';
import { openLayer } from '@/kit/layers/openLayer';
import { translate } from '@/platform/texts';
import { moveToProfile } from '../../device/moveToProfile';
import { DeviceAlertsModal } from './DeviceAlertsModal';

interface OwnRulesButtonProps {
  deviceId: number;
  deviceName: string;
}

/** Gives the device a profile of its own, if it has none yet, and opens it. */
export function OwnRulesButton({ deviceId, deviceName }: OwnRulesButtonProps) {
  const [isBusy, setBusy] = useState(false);

  async function open() {
    setBusy(true);
    const isReady = await moveToProfile(deviceId, 'custom');
    setBusy(false);
    if (isReady) openLayer(DeviceAlertsModal, { deviceId, deviceName });
  }

  return (
    <Button
      type="option"
      height="small"
      loading={isBusy}
      aria-label={translate('ALERTS.OWN_RULES_FOR', { name: deviceName })}
      onClick={() => void open()}
    >
      {translate('ALERTS.OWN_RULES')}
    </Button>
  );
}
