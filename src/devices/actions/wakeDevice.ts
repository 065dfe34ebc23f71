/*
 * Sends a wake-up to a device, or switches its automatic waking on or off, each after a question.
 * A single wake-up shows a loader and a message of success, while the automatic setting is written
 * quietly and speaks up only on failure.
 */
import { write } from '@/api/write';
import type { Device } from '@/domain/devices/Device';
import { whileEditing } from '@/domain/devices/openSite/useDeviceEditing';
import { inject } from '@/platform/injector';
import { canWake } from './actionRights';
import { translate } from './actions.texts';
import { askAbout } from './askAbout';
import { sendWithLoader } from './sendWithLoader';

export async function wakeDevice(device: Device): Promise<void> {
  // Checked before asking, so nobody confirms something that would then be refused.
  if (canWake(device) !== true) return;
  const isSure = await askAbout(device, 'DEVICE.WAKE.ASK', {
    iconClass: 'wake',
    title: translate('DEVICE.WAKE.TITLE'),
    okText: translate('DEVICE.WAKE.SEND'),
  });
  if (!isSure) return;
  await sendWithLoader(() => inject('deviceService').wakeOnLanDevice(device.id), {
    loading: 'DEVICE.WAKE.SENDING',
    done: 'DEVICE.WAKE.SENT',
    failed: 'DEVICE.WAKE.FAILED',
    tracks: ['WAKE_ON_LAN'],
  });
}

/** Whether the collector wakes the device whenever it disappears from the network. */
export const changeAutoWake = (device: Device, isOn: boolean): Promise<void> =>
  whileEditing(async () => {
    // The question depends on the direction of the change, while the title stays the same. Both
    // the question and the write run inside whileEditing, so the edit lasts until the write has
    // settled.
    const isSure = await askAbout(device, isOn ? 'DEVICE.AUTO_WAKE.ASK' : 'DEVICE.AUTO_WAKE.STOP', {
      iconClass: 'auto-wake',
      title: translate('DEVICE.AUTO_WAKE.TITLE'),
      okText: translate(isOn ? 'DEVICE.AUTO_WAKE.ENABLE' : 'DEVICE.AUTO_WAKE.DISABLE'),
    });
    // A no leaves the setting as it was, and nothing is written or tracked.
    if (!isSure) return;
    await write(() => inject('deviceService').autoWakeOnLanDevice(device.id, isOn), {
      failed: 'DEVICE.AUTO_WAKE.FAILED',
      tracks: ['AUTO_WAN_ON_LAN', { status: isOn }],
    });
  });
