/*
 * Feeds the bulk edit column with the ticked rows. Each record becomes a device object that the
 * content of the column finds by id through `DeviceSource`, and changes travel back to the rows
 * through `DeviceNewsContext`. The ticks belong to the list, so a deletion or a merge has to
 * update them here too.
 */
import { useMemo } from 'react';
import { renewAnswers } from '@/api/sessionAnswers';
import type { ServedList } from '@/components/table/useServedList';
import { DeviceEditColumn } from '@/devices/bulk/DeviceEditColumn';
import { DeviceNewsContext, DeviceSource } from '@/devices/row/DeviceSource';
import { createDeviceContext } from '@/domain/devices/facts/deviceContext';
import { inject } from '@/platform/injector';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { deviceCounters, searchedDevices } from './deviceQueries';
import { changeDevices, forgetDevices } from './inventoryRows';

interface TickedDevicesProps {
  list: Pick<ServedList<SearchedDevice>, 'selected' | 'select'>;
}

/** What the ticked devices have in common, and what can be done with all of them. */
export function TickedDevices({ list: { selected, select } }: TickedDevicesProps) {
  // Built anew only when the selection changes; all devices of one selection share a single
  // context.
  const devices = useMemo(() => {
    const { createDevice } = inject('deviceFactory');
    const context = createDeviceContext();
    return new Map(selected.map((record) => [record.id, createDevice(record, context)]));
  }, [selected]);
  return (
    <DeviceSource value={(id) => devices.get(id)}>
      <DeviceNewsContext value={changeDevices}>
        <DeviceEditColumn
          deviceIds={selected.map(({ id }) => id)}
          onDevicesDeleted={(gone) => {
            forgetDevices(gone);
            // Ticks on deleted devices must go as well, or their ids would still be edited: of 1,
            // 2 and 3 with 2 gone, 1 and 3 stay ticked.
            select(selected.filter(({ id }) => !gone.includes(id)));
          }}
          onDevicesMerged={() => {
            select([]);
            // One of them is left, and only the service knows which.
            renewAnswers([searchedDevices, deviceCounters]);
          }}
        />
      </DeviceNewsContext>
    </DeviceSource>
  );
}
