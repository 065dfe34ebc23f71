import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import type { Device } from '@/domain/devices/Device';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { inject } from '@/platform/injector';
import { translate } from '../panels.texts';
import { canUpdateFirmware, takesFirmware } from './controlRights';
import { updateFirmware } from './updateFirmware';

interface FirmwareRowProps {
  /** A question before the device is told. */
  asks?: (device: Device) => Promise<boolean>;
}

/** The firmware that runs, and the way to a newer one where the device has found one. */
export function FirmwareRow({ asks }: FirmwareRowProps) {
  const { deviceId } = useDeviceHost();
  const shown = useDevice((device) => ({
    version: device.details?.firmware_version,
    isOffered: Boolean(takesFirmware(device) && device.details?.firmware_update),
    right: canUpdateFirmware(device),
  }));
  if (!shown?.version && !shown?.isOffered) return null;
  const { version, isOffered, right } = shown;

  async function update() {
    const device = inject('deviceService').getDevice(deviceId);
    if (device && (!asks || (await asks(device)))) await updateFirmware(device);
  }
  return (
    <CardRow
      name={[translate('DEVICE.DETAILS.FIRMWARE_VERSION'), version].filter(Boolean).join(' ')}
      hint={isOffered && translate(right === true ? 'PANELS.FIRMWARE.AVAILABLE' : right)}
    >
      {isOffered && (
        <Button height="small" right={right} onClick={() => void update()}>
          {translate('UPGRADE')}
        </Button>
      )}
    </CardRow>
  );
}
