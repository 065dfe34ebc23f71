import './selection.texts';
import { logFailure } from '@/api/failure';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { devicesWritten, takeInDevices } from '@/domain/devices/openSite/takeInDevices';
import { popups } from '@/kit/layers/openPopup';
import { inject, injectOptional } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import type { DeviceChanges } from '@/requests/devices/deviceRecord';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { readDevicesAnew } from '../readDevicesAnew';

export const EDIT_COLUMN_POPUP = 'tvxDeviceEditColumnPopup';

/**
 * Shows on the open site's devices what the service has accepted for all of them. An emptied maker or
 * name brings back what the collector had found.
 */
export async function onDevicesUpdate(
  ids: readonly number[],
  change: DeviceChanges,
): Promise<void> {
  const { personal_alert } = change;
  if (personal_alert !== undefined) {
    const alerts = injectOptional('alertService');
    for (const id of ids) {
      alerts?.updateServiceData(id, personal_alert?.id, personal_alert ? 0 : 1);
    }
  }
  if (change.name === '') {
    // What they are called now only the service knows.
    devicesWritten(ids.map((id) => ({ id })));
    await readNames(ids).catch((error) => logFailure('The former names were not read', error));
    return;
  }
  const { getDevice } = inject('deviceService');
  const news = ids.map((id) => {
    const vendor = change.vendor === '' ? getDevice(id)?.vendors?.discovered : change.vendor;
    return { ...change, ...(vendor !== undefined && { vendor }), id };
  });
  devicesWritten(news);
}

async function readNames(ids: readonly number[]): Promise<void> {
  const asked = beforeAsking();
  const { data } = await graphqlHandler.getDevicesInformation([...ids]);
  takeInDevices(data.devices.data, { asked, isPartial: true });
}

/** Merged devices are one from now on: the selection ends and the site's devices are read anew. */
export async function onDevicesMerged(ids: readonly number[], onDone?: () => void): Promise<void> {
  popups[EDIT_COLUMN_POPUP]?.close();
  endSelection(ids, onDone);
  await readDevicesAnew('MERGE_DEVICES.GROUPING');
}

/** The selection is a mark on the devices, so every list sees that it is gone. */
export function endSelection(ids: readonly number[], onDone?: () => void): void {
  const { getDevice } = inject('deviceService');
  for (const id of ids) {
    const device = getDevice(id);
    if (device) device.selected = false;
  }
  onDone?.();
  liveChanged();
}
