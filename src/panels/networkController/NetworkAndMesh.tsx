import { useDevice } from '@/devices/detail/DeviceHost';
import { Facts } from '@/devices/detail/Facts';
import type { Device } from '@/domain/devices/Device';
import { withValue } from '../controls/factLines';
import { translate } from '../panels.texts';
import { controllerDetails } from './controllerDetails';

const TEXTS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT.NETWORK_INFO';

/** How the controller is in the network, and how its access points reach each other without cables. */
export function NetworkAndMesh() {
  const device = useDevice(readNetwork);
  if (!device) return null;
  return (
    <>
      <Facts facts={device.network} />
      {device.mesh && (
        <section>
          <h3>{translate(`${TEXTS}.MESH.TITLE`)}</h3>
          <Facts facts={device.mesh} />
        </section>
      )}
    </>
  );
}

function readNetwork(device: Device) {
  const { network = {}, mesh } = controllerDetails(device);
  return {
    network: withValue([
      [translate('IP_ADDRESS'), network.ip],
      [translate(`${TEXTS}.IP_TYPE`), network.ip_type],
      [translate(`${TEXTS}.BY_DHCP`), network.by_dhcp],
      [translate('PANELS.NETWORK.SUBNET_MASK'), network.netmask],
      [translate('PANELS.NETWORK.GATEWAY'), network.gateway],
      [translate(`${TEXTS}.DNS`, { number: 1 }), network.dns1],
      [translate(`${TEXTS}.DNS`, { number: 2 }), network.dns2],
      [translate(`${TEXTS}.IPV6`), network.ipv6],
      [translate(`${TEXTS}.IPV6_TYPE`), network.ipv6_type],
    ]),
    mesh:
      mesh &&
      withValue([
        [translate(`${TEXTS}.MESH.DETAILS.ENABLED`), mesh.enabled],
        [translate(`${TEXTS}.MESH.DETAILS.MAX_HOPS`), mesh.max_hops],
        [translate(`${TEXTS}.MESH.DETAILS.MAX_FANOUT`), mesh.max_fanout],
        [translate(`${TEXTS}.MESH.DETAILS.GATEWAY_TIMEOUT`), mesh.gateway_timeout],
      ]),
  };
}
