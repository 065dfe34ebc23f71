/*
 * Shows a device's serial number and opens a layer in which it can be edited. What the layer
 * reports goes through the rows' context under the id of this device, so the cell keeps no state.
 */
import { use } from 'react';
import { EditSerial } from '@/devices/information/EditSerial';
import { openLayer } from '@/kit/layers/openLayer';
import { MultiLineEditCell } from '@/kit/table/cells/MultiLineEditCell';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { trackItemClick } from '../tracking';
import { DeviceRowsContext } from './DeviceRowsContext';

type NumberedDevice = Pick<SearchedDevice, 'id' | 'agent_id' | 'details'>;

/** The serial number, which people may correct. */
export function SerialCell({ device: { id, agent_id, details } }: { device: NumberedDevice }) {
  const { onDeviceUpdate } = use(DeviceRowsContext);
  const serial = details?.serial ?? '';
  const discovered = details?.serials?.discovered ?? '';
  function edit() {
    trackItemClick();
    // A serial equal to the discovered one is passed as an empty `own`: "A1" over "A1" gives "",
    // while "B2" over "A1" gives "B2".
    openLayer(EditSerial, {
      agentId: agent_id,
      deviceId: id,
      own: serial === discovered ? '' : serial,
      discovered,
      emptyIsNone: true,
      onDeviceUpdate: (change) => onDeviceUpdate(id, change),
    });
  }
  return <MultiLineEditCell primary={serial} onClick={edit} />;
}
