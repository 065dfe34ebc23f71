/*
 * Adds one OID sensor to a device and supplies the options for that write. A 409 counts as success
 * once the sensors of the device have been fetched again, so the host is told in that case, too;
 * other failures go on to the caller.
 */
import type { SensorPlace } from '../../sensorPlace';
import '../snmpSensors.texts';
import { failureFacts, isFailure } from '@/api/failure';
import type { WriteOptions } from '@/api/write';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import type { NewOidSensor, OidValue } from '@/requests/devices/deviceSensorHandlers';
import { sensorBudget } from '../../budget/sensorBudget';
import { explainLimit } from '../../budget/sensorLimit';
import { tellHost } from '../tellHost';

/** Watches one more value; one that was just read needn't be asked for again. */
export async function addOidSensor(
  place: SensorPlace,
  sensor: NewOidSensor,
  known?: OidValue,
): Promise<void> {
  // Stands before the try, so a missing device is thrown without being tracked.
  const device = inject('deviceService').getDevice(place.deviceId);
  if (!device) throw new Error(`Device ${place.deviceId} is not there any more`);
  try {
    await device.createOidSensor(sensor, known?.value, known?.enum_value);
    track('VIGILS_ADD_SNPM');
  } catch (error) {
    // Comes before the 409 is told apart, so a conflict is tracked with its error although the
    // caller sees none.
    track('VIGILS_ADD_SNPM', { error: failureFacts(error) });
    if (!isFailure(error, 409)) throw error;
    // A colleague watches it already.
    await inject('deviceService').fetchDeviceOidSensors(place.deviceId);
  }
  tellHost(place);
}

/**
 * Renews the budget because a new sensor changes how many are used.
 */
export const addingOidSensor = ({ agentId }: SensorPlace): WriteOptions => ({
  failed: 'ADD_SNMP.NOT_ADDED',
  renews: [sensorBudget(agentId)],
  explains: explainLimit(agentId),
});
