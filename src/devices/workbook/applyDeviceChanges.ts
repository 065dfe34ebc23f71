import './workbook.texts';
import { DeletedMeanwhile } from '@/api/meanwhile';
import { writeAll } from '@/api/writeAll';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { editableFieldsOf, propertiesFrom } from './editableFields';
import type { DeviceChange, RowError } from './readWorkbook';

/** Without `now` it is compared with the device as it is. */
export type EditedDevice = Omit<DeviceChange, 'now'> & Partial<Pick<DeviceChange, 'now'>>;

/** Sends each device what the file changes; resolves with the rows that were refused. */
export async function applyDeviceChanges(
  changes: readonly EditedDevice[],
  isOneDevice = false,
  onProgress?: (ended: number) => void,
): Promise<RowError[]> {
  const { getDevice } = inject('deviceService');
  // Whoever opens another site meanwhile has still asked for all of them.
  const devices = new Map(changes.map(({ id }) => [id, getDevice(id)]));
  const { failed } = await writeAll(
    changes,
    async ({ id, diff, now }) => {
      const device = devices.get(id);
      if (!device) throw new DeletedMeanwhile();
      await device.setProperties(propertiesFrom(diff, now ?? editableFieldsOf(device)));
    },
    {
      failed: 'IMPORT_EXPORT.NOT_CHANGED',
      nameOf: ({ name }) => name,
      // The report names them, with their rows.
      tell() {},
      onProgress,
    },
  );
  rootScope.$broadcast(isOneDevice ? 'DeviceDetailUpdatedEvent' : 'DeviceListUpdatedEvent');
  return failed.map(({ item: { line, name, mac }, reason }) => ({ line, name, mac, err: reason }));
}
