/*
 * Restarts a device after checking the right to do so and asking for confirmation, then reads the
 * device again. The command travels by one of three ways, chosen once the question is answered:
 * through the outlets that manage the device, through an AV controller, or straight to the device.
 * While it is sent, the device is marked as running a reboot, and that shared mark keeps a second
 * restart from starting.
 */
import type { Device } from '@/domain/devices/Device';
import type { PluggedIn } from '@/domain/devices/outlets/outlets';
import { inject } from '@/platform/injector';
import type { Right } from '@/platform/right';
import type { TextKey } from '@/platform/texts';
import { track } from '@/platform/track';
import { avControllerLink } from '../connections/avControllerLink';
import { managingOutlets } from '../connections/managingOutlets';
import { canReboot, canRebootThrough } from './actionRights';
import { translate } from './actions.texts';
import { askAbout } from './askAbout';
import { lookAgain } from './lookAgain';
import { noteRestart } from './restarts';
import { isRunning, whileRunning } from './runningActions';
import { sendWithLoader } from './sendWithLoader';

/**
 * The call that restarts the device, together with the texts that fit this way of doing it.
 */
interface Way {
  reboot: () => Promise<unknown>;
  loading: TextKey;
  done: TextKey;
  failed: TextKey;
}

interface RebootOptions {
  /** Who acts on a controller restarts what it manages through that one alone. */
  controllerId?: number;
  /** For devices that have a rule of their own. */
  right?: Right;
}

/** Restarts a device: by itself, or through what controls it. */
export async function rebootDevice(
  device: Device,
  { controllerId, right = rightTo(device, controllerId) }: RebootOptions = {},
): Promise<void> {
  // A right is more than yes or no, so anything other than true refuses. The refusal is tracked
  // and nothing is shown here.
  if (right !== true) {
    const isUnderWay = isRunning('reboot', device.id);
    const error = isUnderWay
      ? 'Rebooting is already in progress'
      : 'Device is offline or not rebootable';
    return track('DEVICE_REBOOT', { error });
  }
  const isSure = await askAbout(device, 'DEVICE.REBOOT.ASK', {
    iconClass: 'alert-reboot',
    title: translate('DEVICE.REBOOT.TITLE'),
    okText: translate('DEVICE.DETAILS.WIFI_ACCESS_POINT.REBOOT.DIALOG.YES_REBOOT'),
  });
  // It may have been asked twice.
  if (!isSure || isRunning('reboot', device.id)) return;
  // Chosen after the answer, so the outlets are those known when the command goes out, not when
  // the question was opened.
  const { reboot, ...texts } = wayFor(device, controllerId);
  const isAccepted = await whileRunning('reboot', device.id, () =>
    sendWithLoader(reboot, { ...texts, tracks: ['DEVICE_REBOOT'] }),
  );
  // Only an accepted command is noted as a restart, but the device is read again either way, and
  // nobody waits for that.
  if (isAccepted) noteRestart([device]);
  lookAgain([device]);
}

const rightTo = (device: Device, controllerId?: number): Right =>
  controllerId === undefined ? canReboot(device) : canRebootThrough(device, controllerId);

/**
 * The order decides: managing outlets win over an AV controller, and the device's own command is
 * left for when there is neither. A given controllerId narrows the outlets to those of that
 * controller.
 */
function wayFor(device: Device, controllerId?: number): Way {
  const { performOutletCycle } = inject('outletService');
  const managing =
    controllerId === undefined
      ? device.plugged_in_outlet.filter(({ outlet }) => outlet.type === 'WIFI_CONTROLLER')
      : managingOutlets(device, controllerId);
  if (managing.length > 0) {
    const cycle = ({ device_id, outlet_id }: PluggedIn) =>
      performOutletCycle(device_id, outlet_id, device.hw_address ?? undefined);
    return {
      // All outlets are cycled at once. If one call fails the whole restart counts as failed, even
      // where others went through.
      reboot: () => Promise.all(managing.map(cycle)),
      loading: 'DEVICE.DETAILS.REBOOTING_DEVICE',
      done: 'DEVICE.DETAILS.DEVICE_REBOOTED',
      failed: 'DEVICE.REBOOT.FAILED',
    };
  }
  const controller = avControllerLink(device);
  if (controller) {
    return {
      reboot: () => performOutletCycle(controller.device_id, controller.outlet_id),
      loading: 'DEVICE.DETAILS.WYRESTORM.REBOOT.DIALOG.REBOOTING',
      done: 'DEVICE.DETAILS.WYRESTORM.REBOOT.DIALOG.DEVICE_REBOOTED',
      failed: 'UNABLE_REBOOT',
    };
  }
  return {
    reboot: () => inject('deviceService').performAction(device.id, 'reboot'),
    loading: 'DEVICE.DETAILS.REBOOTING_DEVICE',
    done: 'DEVICE.DETAILS.DEVICE_REBOOTED',
    failed: 'UNABLE_REBOOT',
  };
}
