import { inject } from '@/platform/injector';
import { liveChanged, useLive } from '@/platform/live';
import { endSelection } from '../selection/deviceEdits';
import type { PlainRow } from './deviceGrouping';
import { selectionBoxOf } from './selectionBox';

/** The marks on the open site's devices. They stay while somebody searches for the next device. */
export function useMarkedDevices(rows: readonly PlainRow[], isNarrowed: boolean) {
  const { data, getDevice } = inject('deviceService');
  const { selectedDevices, leftOut } = useLive(() => {
    const selected = data.devices.filter((device) => device.selected).map(({ id }) => id);
    return { selectedDevices: selected, leftOut: selected.length > 0 ? countLeftOut() : 0 };
  });

  const selectionBox = selectionBoxOf(selectedDevices.length, rows.length, isNarrowed);

  /** Devices that nobody watches don't join; it counts once they are the only ones. */
  function countLeftOut(): number {
    let count = 0;
    for (const row of rows) {
      const device = typeof row === 'number' ? getDevice(row) : undefined;
      if (!device || device.selected) continue;
      if (!device.isDummy) return 0;
      count++;
    }
    return count;
  }

  /** Only a full box ends the selection: otherwise the listed devices join it. */
  function selectAllDevices(): void {
    if (selectionBox === 'ticked') {
      endSelection(selectedDevices, getDevice);
      return;
    }
    for (const row of rows) {
      const device = typeof row === 'number' ? getDevice(row) : undefined;
      if (device && !device.isDummy) device.selected = true;
    }
    liveChanged();
  }

  return { selectedDevices, leftOut, selectionBox, selectAllDevices };
}
