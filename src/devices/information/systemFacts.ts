/*
 * Asks the service over GraphQL for the name, version and build of a device's operating system.
 */
import { question } from '@/api/question';
import { graphqlHandler } from '@/requests/search/graphqlHandler';

const OS_INFO = `query DeviceOsInfo($deviceId: Int) {
  devices(filters: { device_ids: [$deviceId] }) {
    data { os_info { name version build_number } }
  }
}`;

interface OsInfo {
  name?: string | null;
  version?: string | null;
  build_number?: string | null;
}

/** What runs on a device, as far as the service knows. */
export const osInfo = question('osInfo', async (lifetime, deviceId: number) => {
  // Bypasses the client's cache, so a repeated question brings fresh facts.
  const { data } = await graphqlHandler.customQuery<{
    devices: { data: { os_info?: OsInfo | null }[] };
  }>({ query: OS_INFO, variables: { deviceId }, fetchPolicy: 'no-cache', lifetime });
  // Only one id is asked for, so the first entry is the answer; an empty list or missing facts
  // give null.
  return data.devices.data[0]?.os_info ?? null;
});
