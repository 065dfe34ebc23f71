import { inject } from '@/platform/injector';
import { changed, useLive } from '@/platform/live';
import { endSelection } from '../selection/deviceEdits';
import type { PlainRow } from './deviceGrouping';
import { selectionBoxOf } from './selectionBox';

/** The marks on the open site's devices. They stay while somebody searches for the next device. */
export function useSiteSelection(rows: readonly PlainRow[], isNarrowed: boolean) {
  const { data, getDevice } = inject('deviceService');
  const selectedDevices = useLive(() =>
    data.devices.filter(({ selected }) => selected).map(({ id }) => id),
  );

  /** The listed devices join the selection; once all of them are in it, it ends. */
  function selectAllDevices(): void {
    const listed = rows.flatMap((row) => (typeof row === 'number' ? (getDevice(row) ?? []) : []));
    const real = listed.filter(({ isDummy }) => !isDummy);
    if (real.every(({ selected }) => selected)) {
      endSelection(selectedDevices);
      return;
    }
    for (const device of real) device.selected = true;
    changed();
  }

  return {
    selectedDevices,
    selectionBox: selectionBoxOf(selectedDevices.length, rows.length, isNarrowed),
    selectAllDevices,
  };
}
