import type { Device } from '@/domain/devices/Device';
import { deviceSheetOf } from './deviceSheet';
import { startSheetWorker } from './startSheetWorker';

/** The file itself. Undefined when its script, which is large, can't be had; people have been told then. */
export async function buildDeviceWorkbook(
  devices: readonly Device[],
): Promise<ArrayBuffer | undefined> {
  const worker = await startSheetWorker();
  try {
    return await worker?.writeSheet(deviceSheetOf(devices));
  } finally {
    worker?.end();
  }
}
