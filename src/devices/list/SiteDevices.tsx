import { SharedDeviceRow } from '@/components/SharedDeviceRow';
import type { Device } from '@/entities/Device';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';

/** The devices of the open site. */
export function SiteDevices() {
  const { getDevice } = inject('deviceService');
  const ids = useLive(() =>
    inject('entitiesService')
      .getDevicesWithRules()
      .map(({ id }) => id),
  );
  return (
    <VirtualRows
      aria-label={translate('DEVICES')}
      rows={ids}
      keyOf={(id) => id}
      heightOf={() => 61}
    >
      {(id) => {
        const device: Device | undefined = getDevice(id);
        return device && <SharedDeviceRow device={device} />;
      }}
    </VirtualRows>
  );
}
