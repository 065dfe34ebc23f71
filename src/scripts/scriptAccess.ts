import type { DeviceAccessKey } from '@/requests/devices/deviceRecord';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';

/** Whether people have to say with which user and password a script gets into a device. */
export const needsCredentials = (
  { credentials_required = false }: Partial<Pick<CustomDriver, 'credentials_required'>>,
  { device_access_keys }: { device_access_keys?: readonly DeviceAccessKey[] | null },
): boolean =>
  credentials_required &&
  !device_access_keys?.some(
    ({ purpose, authentication_status }) =>
      purpose === 'CUSTOM_DRIVER_MANAGEMENT' && authentication_status === 'AUTHENTICATED',
  );
