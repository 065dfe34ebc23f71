/*
 * Lists the devices joined to the open one, each with its port. The two network maps of the device
 * service go through neighboursOf, the resulting ids are looked up as devices, and each row leads
 * to its device.
 */
import { SharedDeviceRow } from '@/components/SharedDeviceRow';
import { Card } from '@/kit/Card';
import { Label } from '@/kit/Label';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useDevice } from '../detail/DeviceHost';
import { translate } from './neighbours.texts';
import { neighboursOf } from './neighboursOf';

/** What is joined to the device, port by port. */
export function Neighbours() {
  const neighbours = useDevice((device) => {
    // A device without an entry in a map gets an empty list or object, so neighboursOf needs no
    // check for missing ones.
    const { attached_network_map, network_map } = inject('deviceService').data;
    return neighboursOf(
      device,
      attached_network_map[device.id] ?? [],
      network_map[device.id] ?? {},
    );
  });
  const rows = (neighbours ?? []).flatMap(({ id, port }) => {
    const device = inject('deviceService').getDevice(id);
    // A neighbour that is not among the known devices is left out; one without a port is labelled
    // as the uplink.
    return device ? [{ device, port: port ?? translate('DEVICE.NEIGHBOURS.UPLINK') }] : [];
  });
  // Also reached when neighbours exist but none of them is a known device.
  if (rows.length === 0) {
    return <Placeholder iconName="devices" title={translate('DEVICE.NEIGHBOURS.NONE')} />;
  }
  // The key includes the port, since one device may be joined at two: the id alone would then
  // occur twice.
  return (
    <Card flexDirection="column" py="xs">
      {rows.map(({ device, port }) => (
        <SharedDeviceRow
          key={`${device.id} ${port}`}
          device={device}
          navigateOnClick
          rightSide={
            <Label color="medium-gray" ellipsis title={port} className="tvx-entity-row__right">
              {port}
            </Label>
          }
        />
      ))}
    </Card>
  );
}
