/*
 * Renders the button that ends the ignoring of one device, with the write behind it. The service
 * is asked first, and the application's own data follows only once it has agreed.
 */
import { useWrite } from '@/api/useWrite';
import { devicesWritten } from '@/domain/devices/openSite/takeInDevices';
import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { deviceBlacklistHandler } from '@/requests/devices/deviceActionHandlers';
import { translate } from './ignored.texts';

/** Brings an ignored device back into the lists of its site. */
export function StopIgnoring({ deviceId }: { deviceId: number }) {
  // The default applies when no device is found for the id, as agent_id is undefined then.
  const { siteId = 0, name } = useLive(() => {
    const device = inject('deviceService').getDevice(deviceId);
    return { siteId: device?.agent_id, name: device?.enriched_name };
  });
  const stop = useWrite(
    async () => {
      await deviceBlacklistHandler.removeDeviceFromBlacklist(siteId, deviceId);
      // Reached only if the call above succeeds; after a failure the device stays in the list and
      // the failure text is shown.
      devicesWritten([{ id: deviceId, details: { is_blacklisted: false } }]);
    },
    { failed: 'DEVICE.IGNORED.NOT_STOPPED' },
  );
  return (
    <Button
      height="small"
      aria-label={translate('DEVICE.IGNORED.STOP_FOR', { name })}
      loading={stop.isBusy}
      onClick={() => void stop.run()}
    >
      {translate('DEVICE.IGNORED.STOP')}
    </Button>
  );
}
