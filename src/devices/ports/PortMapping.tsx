/*
 * Shows how many devices sit behind a security gateway's ports, and lists them in a modal on a
 * press. The tile and the modal both use devicesBehind, so the count and the rows follow the same
 * rules.
 */
import '../devices.labels.texts';
import '../devices.texts';
import { SharedDeviceRow } from '@/components/SharedDeviceRow';
import type { Device } from '@/domain/devices/Device';
import { Card } from '@/kit/Card';
import { tvxModal } from '@/kit/layers/tvxModal';
import { inject } from '@/platform/injector';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { DeviceTile } from '../detail/DeviceTile';
import { devicesBehindPorts } from './devicesBehindPorts';
import { translate } from './ports.texts';

const devicesBehind = ({ outlet }: Device) =>
  devicesBehindPorts(outlet, inject('deviceService').getDevice);

/** What a security gateway sees behind its ports. */
export function PortMapping() {
  const { deviceId } = useDeviceHost();
  // Only the length is needed for the tile; the devices themselves are worked out when the modal
  // draws them.
  const count = useDevice((device) => devicesBehind(device).length);
  if (!count) return null;
  return (
    <Card Component="section" flexDirection="column" py="xs">
      <DeviceTile
        tileIcon="network-equipment"
        tileTitle={translate('DEVICE.PORT_MAPPING.TITLE', { count })}
        tileAccessoryIcon="chevron-right"
        clickCallback={() => showDevices(deviceId)}
      />
    </Card>
  );
}

function showDevices(deviceId: number): void {
  // The gateway is looked up by id on the press, and nothing opens if it is gone by then.
  const gateway = inject('deviceService').getDevice(deviceId);
  if (!gateway) return;
  tvxModal.new({
    title: translate('DEVICES'),
    // Each row gets closeModal as its callback, so that the row can close the list.
    contentTemplate: ({ closeModal }) =>
      devicesBehind(gateway).map((device) => (
        <SharedDeviceRow key={device.id} device={device} navigateOnClick callback={closeModal} />
      )),
  });
}
