/*
 * Fetches the conflicts of a site while the alert profiles for their metric load into the store,
 * then asks for the devices involved. The second request has to wait, because its ids come from
 * the first. If either step fails, the error goes to `logAndThrow` with its own message.
 */
import { IP_CONFLICT_METRIC } from '@/alerts/monitoring/operators';
import { logAndThrow } from '@/api/logAndThrow';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { monitoringProfileActions } from '@/domain/alerts/monitoringProfileActions';
import { store } from '@/domain/core/store';
import { getIPConflict, loadDevicesEntityRowForIPConflict } from '@/requests/sites/dhcpRequests';

/** Which addresses several devices of a site use. The store gets the alert that watches for them. */
export const siteIpConflicts = question('siteIpConflicts', async (lifetime, siteId: number) => {
  const [{ data }] = await Promise.all([
    getIPConflict(siteId, lifetime),
    store.dispatch(
      monitoringProfileActions.loadAvailableByMetric({ metric: IP_CONFLICT_METRIC }, lifetime),
    ),
  ]).catch((error) => logAndThrow('Error obtaining IP Conflicts', error));
  // An empty answer doesn't say that there are none.
  if (!data) logAndThrow('Error obtaining IP Conflicts', new Error('The answer has no data'));
  const conflicts = soundRecords(data, 'Conflicts of addresses', ['ip']).map((conflict) => ({
    ...conflict,
    conflicting_devices: soundRecords(conflict.conflicting_devices, 'A conflict of addresses', [
      'mac',
    ]),
  }));
  // One device can be part of several conflicts. The Set asks for it once: ids 7, 9, 7 become 7,
  // 9.
  const ids = conflicts.flatMap((conflict) => conflict.conflicting_devices.map(({ id }) => id));
  const devices = await loadDevicesEntityRowForIPConflict([...new Set(ids)], lifetime).catch(
    (error) => logAndThrow('Error obtaining device details', error),
  );
  // Readers find a device by the id in `conflicting_devices`; an id without details gives
  // undefined.
  return { conflicts, devices: new Map(devices.map((device) => [device.id, device])) };
});
