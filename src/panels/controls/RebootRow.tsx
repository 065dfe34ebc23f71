/*
 * Draws a card row whose button restarts the device of the surrounding host. The same canReboot is
 * asked twice: while rendering, for the button and its hint, and again at the click.
 */
import '@/devices/actions/actions.texts';
import { rebootDevice } from '@/devices/actions/rebootDevice';
import { isRunning } from '@/devices/actions/runningActions';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import type { Device } from '@/domain/devices/Device';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { inject } from '@/platform/injector';
import type { Right } from '@/platform/right';
import { translate } from '../panels.texts';
import { canOrderReboot } from './controlRights';

interface RebootRowProps {
  /** For devices that restart in a way of their own. */
  canReboot?: (device: Device) => Right;
  /** The card says already why nothing can be done. */
  isExplained?: boolean;
}

/** Restarts the device, as the action beside its name does. */
export function RebootRow({ canReboot = canOrderReboot, isExplained = false }: RebootRowProps) {
  const { deviceId } = useDeviceHost();
  const shown = useDevice((device) => ({
    right: canReboot(device),
    isBusy: isRunning('reboot', device.id),
  }));
  if (!shown) return null;
  const { right, isBusy } = shown;

  // Fetches the device anew, since what was rendered may be older than the click; one that is gone
  // by then is skipped.
  function reboot() {
    const device = inject('deviceService').getDevice(deviceId);
    if (device) void rebootDevice(device, { right: canReboot(device) });
  }
  // A right is either true or the key of the text that says why not, so it can be translated as
  // the hint of a refusal.
  return (
    <CardRow
      name={translate('DEVICE.REBOOT.LABEL')}
      hint={right !== true && !isExplained && translate(right)}
    >
      <Button height="small" loading={isBusy} right={right} onClick={reboot}>
        {translate('REBOOT_NOW')}
      </Button>
    </CardRow>
  );
}
