/*
 * Asks for the requests and the agent's settings at the same time, then loads the devices that the
 * requests name. The answer itself has no device records: readers take them from the store by
 * `deviceIds`, which is why the load is awaited before returning.
 */
import { askedApart } from '@/api/askedApart';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { store } from '@/domain/core/store';
import { deviceThunks } from '@/domain/devices/store/deviceThunks';
import { inject } from '@/platform/injector';
import { getDhcpRequests, loadDevicesEntityRowForDhcp } from '@/requests/sites/dhcpRequests';

/** Which devices ask for an address. The store gets them, and whether their site looks for others. */
export const siteDhcpRequests = question('siteDhcpRequests', async (lifetime, siteId: number) => {
  const [{ data }] = await Promise.all([
    getDhcpRequests(siteId, lifetime),
    askedApart('Who asks for an address', inject('agentService').getAgentSettings(siteId)),
  ]);
  // Ids become numbers, so '42' and 42 are the same key in the filter below and in lookups by
  // `deviceIds`.
  const requests = soundRecords(data.devices, 'Who asks for an address', ['device_id']).map(
    (one) => ({ ...one, device_id: Number(one.device_id) }),
  );
  const deviceIds = requests.map(({ device_id }) => device_id);
  // Without ids the load is skipped, so no empty filter is sent.
  if (deviceIds.length > 0) {
    const query = loadDevicesEntityRowForDhcp;
    await askedApart(
      'Who asks for an address',
      store.dispatch(deviceThunks.loadDevices({ filters: { deviceIds }, query })),
    );
  }
  return { requests, deviceIds, unknownDevices: data.unknown_devices_count ?? 0 };
});
