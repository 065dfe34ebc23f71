import { useState } from 'react';
import { Button } from '@/kit/Button';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { moveToProfile } from '../../device/moveToProfile';
import { translate } from '../siteAlerts.texts';
import { DeviceAlertsModal } from './DeviceAlertsModal';

interface OwnRulesButtonProps {
  deviceId: number;
  deviceName: string;
  isShort: boolean;
}

/** Opens the rules that the device has of its own. If it has none yet it gets them, and follows them. */
export function OwnRulesButton({ deviceId, deviceName, isShort }: OwnRulesButtonProps) {
  const [isBusy, setBusy] = useState(false);

  async function open() {
    setBusy(true);
    const isReady =
      Boolean(inject('alertService').getDeviceCustomAlert(deviceId)) ||
      (await moveToProfile(deviceId, 'custom'));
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
      {isShort ? <SvgIcon iconName="edit" size={1} /> : translate('ALERTS.OWN_RULES')}
    </Button>
  );
}
