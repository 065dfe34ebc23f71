import './selection.texts';
import { logFailure } from '@/api/failure';
import { beforeAsking, withoutWritten } from '@/domain/core/acceptedWrites';
import { store } from '@/domain/core/store';
import { createDeviceContext } from '@/domain/devices/facts/deviceContext';
import type { DeviceNews } from '@/domain/devices/openSite/mergeRecords';
import { devicesWritten, takeInDevices } from '@/domain/devices/openSite/takeInDevices';
import { deviceActions } from '@/domain/devices/store/devicesSlice';
import { inject, injectOptional } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import type { DeviceChanges } from '@/requests/devices/deviceRecord';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { discoveredSerial } from '../information/serialNumber';
import { readDevicesAnew } from '../readDevicesAnew';
import type { GetDevice } from '../row/DeviceSource';

export interface EditedDevices {
  /** Where their list has them from. */
  getDevice: GetDevice;
  onNews?: ((news: readonly DeviceNews[]) => void) | undefined;
}

/** Shows on the devices of a list what the service has accepted for all of them. */
export async function onDevicesUpdate(
  ids: readonly number[],
  change: DeviceChanges,
  list: EditedDevices,
): Promise<void> {
  const { personal_alert } = change;
  if (personal_alert !== undefined) {
    const alerts = injectOptional('alertService');
    for (const id of ids.filter(isOfOpenSite)) {
      alerts?.updateServiceData(id, personal_alert?.id, personal_alert ? 0 : 1);
    }
  }
  if (!isReset(change)) {
    const news = ids.map((id) => ({ ...change, id }));
    devicesWritten(news);
    changeElsewhere(news, list);
  }
  // Another type brings its own importance.
  if (isReset(change) || change.type) await readChanged(ids, list);
  if (change.details?.serial !== undefined) storeSerials(ids, change.details.serial, list);
}

/** Parts that show nothing but the serial number read it from the store. */
function storeSerials(
  ids: readonly number[],
  typed: string | null,
  { getDevice }: EditedDevices,
): void {
  const devices = ids.map((id) => {
    const device = getDevice(id);
    return { id, serial: typed || (device && discoveredSerial(device)) || null };
  });
  store.dispatch(deviceActions.updateDevicesSerialNumber({ devices }));
}

/** For changes of which only the service knows what has become of them. False when it didn't tell. */
export async function readChanged(ids: readonly number[], list: EditedDevices): Promise<boolean> {
  devicesWritten(ids.map((id) => ({ id })));
  try {
    await readFound(ids, list);
    return true;
  } catch (error) {
    logFailure('The devices were not read', error);
    return false;
  }
}

const isOfOpenSite = (id: number) => inject('deviceService').getDevice(id) !== undefined;

/** An emptied field brings back what the collector had found, which only the service knows. */
const isReset = ({ name, vendor, model, details }: DeviceChanges): boolean =>
  [name, vendor, model, details?.serial].includes('');

async function readFound(ids: readonly number[], list: EditedDevices): Promise<void> {
  const asked = beforeAsking();
  const { data } = await graphqlHandler.getDevicesInformation([...ids]);
  takeInDevices(data.devices.data, { asked, isPartial: true });
  const news = data.devices.data.map((record) =>
    withoutWritten(record, asked, `device ${record.id}`),
  );
  changeElsewhere(news, list);
}

/** Devices that aren't on the open site are known to their list alone. */
function changeElsewhere(news: readonly DeviceNews[], { getDevice, onNews }: EditedDevices): void {
  const site = inject('deviceService');
  const context = createDeviceContext();
  for (const { id, ...change } of news) {
    const device = getDevice(id);
    if (device && device !== site.getDevice(id)) device.updateDeviceWith(change, { context });
  }
  onNews?.(news);
  liveChanged();
}

/** Merged devices are one from now on: the selection ends and the site's devices are read anew. */
export async function onDevicesMerged(ids: readonly number[], getDevice: GetDevice): Promise<void> {
  endSelection(ids, getDevice);
  await readDevicesAnew('MERGE_DEVICES.GROUPING');
}

/** The selection is a mark on the devices, so every list sees that it is gone. */
export function endSelection(ids: readonly number[], getDevice: GetDevice): void {
  for (const id of ids) {
    const device = getDevice(id);
    if (device) device.selected = false;
  }
  liveChanged();
}
