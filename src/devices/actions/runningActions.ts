import { liveChanged } from '@/platform/live';

type Work = 'reboot' | 'wifi' | `connect ${string}`;

const running = new Set<string>();
const nameOf = (work: Work, deviceId: number) => `${work} ${deviceId}`;

/** Whether something that takes its time is being done to a device, on whichever screen. */
export const isRunning = (work: Work, deviceId: number): boolean =>
  running.has(nameOf(work, deviceId));

export async function whileRunning<Value>(
  work: Work,
  deviceId: number,
  run: () => Promise<Value>,
): Promise<Value> {
  running.add(nameOf(work, deviceId));
  liveChanged();
  try {
    return await run();
  } finally {
    running.delete(nameOf(work, deviceId));
    liveChanged();
  }
}
