import { changeRecord } from '@/api/changeRecord';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import type { DelayThresholds } from '@/requests/devices/deviceMonitoringHandlers';
import { hasDelay } from './hasDelay';

const LEAST_DELAY = 10;
const DELAY_OF_THE_UNKNOWN = 100;
const PACKETS_LOST = 15;

/** From when on the device counts as slow: as somebody has set it, else out of what is usual for it. */
export function thresholdsOf({
  rtd,
  rtdThresholds,
}: Pick<Device, 'rtd' | 'rtdThresholds'>): Required<DelayThresholds> {
  const usual = rtd?.avg_median;
  const proposed =
    usual === undefined ? DELAY_OF_THE_UNKNOWN : Math.max(LEAST_DELAY, Math.trunc(usual * 1.5));
  return {
    avg: rtdThresholds?.avg ?? proposed,
    packet_loss: rtdThresholds?.packet_loss ?? PACKETS_LOST,
  };
}

/** The service keeps both as one: a colleague may have set the other meanwhile. */
export async function changeThresholds(
  device: Device,
  changes: Partial<DelayThresholds> = {},
): Promise<void> {
  await changeRecord(
    `delay limits of device ${device.id}`,
    async () => {
      await device.fetchRTDThreshold();
      return thresholdsOf(device);
    },
    (thresholds) => ({ ...thresholds, ...changes }),
    ({ avg, packet_loss }) => device.setRTDThreshold(avg, packet_loss),
  );
}

/** Reads the thresholds. What was never set is saved as proposed, so that the service knows it too. */
export async function readThresholds(device: Device): Promise<void> {
  await Promise.all([
    // Without it a slow line would be proposed for every device.
    !device.rtd && inject('deviceService').loadDelays(),
    device.fetchRTDThreshold(),
  ]);
  const { avg, packet_loss } = device.rtdThresholds ?? {};
  if (!hasDelay(device) || (avg != null && packet_loss != null)) return;
  await changeThresholds(device);
}
