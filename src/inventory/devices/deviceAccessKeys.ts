/*
 * Asks the service for the access keys of a single device, bypassing the query cache, and returns
 * them as a plain list of purposes and protocols.
 */
import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import type { DeviceAccessKey } from '@/requests/devices/deviceRecord';

const ACCESS_KEYS = `query getDeviceAccessKeys($deviceId: Int) {
  devices(filters: { device_ids: [$deviceId] }) {
    data { device_access_keys { purpose protocol } }
  }
}`;

type Key = Pick<DeviceAccessKey, 'purpose' | 'protocol'>;

/** By which protocol the service gets into a device, for each purpose. */
export const deviceAccessKeys = question('deviceAccessKeys', async (lifetime, deviceId: number) => {
  const { data } = await graphqlQuery<{
    devices: { data: { device_access_keys?: Key[] | null }[] };
  }>(
    {
      query: ACCESS_KEYS,
      variables: { deviceId },
      fetchPolicy: 'no-cache',
      lifetime,
    },
    'integration_side_panel',
  );
  // No such device, or keys that are null, both end as an empty list; a reader can't tell the two
  // apart.
  return data.devices.data[0]?.device_access_keys ?? [];
});
