import { useState } from 'react';
import { logFailure } from '@/api/failure';
import type { Device } from '@/entities/Device';
import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import { deviceBlacklistHandler } from '@/requests/devices/deviceActionHandlers';
import { takeInDevices } from '@/services/takeInDevices';

/** Brings an ignored device back into the lists of its site. */
export function StopIgnoring({ deviceId }: { deviceId: number }) {
  const [isBusy, setBusy] = useState(false);
  const device = inject('deviceService').getDevice(deviceId);
  if (!device) return null;

  async function stop({ agent_id, id }: Device) {
    setBusy(true);
    try {
      await deviceBlacklistHandler.removeDeviceFromBlacklist(agent_id, id);
      takeInDevices([{ id, details: { is_blacklisted: false } }], { isPartial: true });
    } catch (error) {
      logFailure('An ignored device could not be brought back', error);
      inject('tvxPopup').error();
      setBusy(false);
    }
  }

  return (
    <Button
      height="small"
      aria-label={translate('DEVICE.IGNORED.STOP_FOR', { name: device.enriched_name })}
      loading={isBusy}
      onClick={() => void stop(device)}
    >
      {translate('DEVICE.IGNORED.STOP')}
    </Button>
  );
}
