import type { Device } from '@/domain/devices/Device';
import { deriveLocation } from '@/domain/devices/facts/deriveDevice';
import { setCapabilities } from '@/domain/devices/facts/deviceCapabilities';
import type { DeviceContext } from '@/domain/devices/facts/deviceContext';
import type { PluggedIn } from '@/domain/devices/outlets/outlets';
import { inject } from '@/platform/injector';
import { buildOutletsList } from '../outlets/outletsList';
import type { DeviceData } from './deviceData';
import { forEachDevice } from './forEachDevice';
import { getOrInsert } from './getOrInsert';

/**
 * Works out what a device is only beside others: what it is plugged into, what can be done with it,
 * whether it is the collector's own box. Devices of a list are worked out together.
 */
export function deriveFlags(
  data: DeviceData,
  devices: readonly Device[],
  context: DeviceContext,
): void {
  const favourites = new Set(data.favourites);
  const collectorIp = inject('agentService').getCurrentAgentIp();

  // Whatever hangs on a device asks for these, so all devices have them before the first one asks.
  forEachDevice(devices, (device) => {
    const type = context.internalType(device.internal_type);
    device.favourite = favourites.has(device.id) || undefined;
    device.typeCapabilities = type.capabilities;
    device.is_zigbee_controller = type.isZigbeeController;
    device.is_tarvex = Boolean(
      collectorIp && device.isOnline && device.ip_addresses?.includes(collectorIp),
    );
    device.rebootable_outlet = Object.values(device.outlet).some(
      ({ type }) => type === 'REBOOTABLE',
    );
  });
  forEachDevice(devices, (device) => {
    derivePlugs(data, device, context);
    setCapabilities(device, context);
    deriveLocation(device, context);
  });
  for (const device of devices) buildOutletsList(device.outlet, data.outlet_assoc[device.id]);
}

/** What the device is plugged into; also after somebody has plugged it in somewhere else. */
export function derivePlugs(data: DeviceData, device: Device, context: DeviceContext): void {
  const kinds = new Set<PlugKind | undefined>();
  for (const link of device.plugged_in_outlet) {
    const host = context.device(link.device_id);
    if (!host) continue;
    kinds.add(plugKindOf(link, context.internalType(host.internal_type)));
    if (link.outlet.type === 'WIFI') device.setWifiRSSI(link, context);
    const plugged = getOrInsert(getOrInsert(data.outlet_assoc, host.id, {}), link.outlet_id, []);
    if (!plugged.includes(device.id)) plugged.push(device.id);
  }
  device.plugged_in_wifi_ap = kinds.has('wifi');
  device.plugged_in_rebootable_outlet = kinds.has('rebootable');
  device.plugged_in_power_outlet = kinds.has('power');
  device.plugged_in_poe_outlet = kinds.has('poe');
  device.plugged_in_switch_outlet = isOnSwitch(data, device, context);
}

type PlugKind = 'wifi' | 'rebootable' | 'power' | 'poe';

/** The first that fits: a smart plug may also have outlets that can only be cycled. */
function plugKindOf(
  { outlet }: PluggedIn,
  host: ReturnType<DeviceContext['internalType']>,
): PlugKind | undefined {
  if (outlet.type === 'WIFI') return 'wifi';
  if (outlet.type === 'REBOOTABLE') return 'rebootable';
  if (host.isSmartPlug) return 'power';
  return host.isPoeSwitch && outlet.type === 'POE' ? 'poe' : undefined;
}

function isOnSwitch(data: DeviceData, { id }: Device, context: DeviceContext): boolean {
  return (data.attached_network_map[id] ?? []).some(({ host_device_id, outlet }) => {
    const host = context.device(host_device_id);
    return Boolean(
      host?.snmp_info?.number_of_interfaces &&
        (outlet?.type === 'ETHERNET' || outlet?.type === 'POE') &&
        context.internalType(host.internal_type).isSwitch,
    );
  });
}
