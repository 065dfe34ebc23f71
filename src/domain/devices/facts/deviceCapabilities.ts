import { inject } from '@/platform/injector';
import { siteLifetime } from '../../sites/siteLifetime';
import type { Device } from '../Device';
import { poeControl } from '../outlets/devicePoe';
import { outletControls } from '../outlets/devicePower';
import { rebootOf } from '../outlets/deviceReboot';
import { isCyclable } from '../outlets/outletRights';
import type { PluggedIn } from '../outlets/outlets';
import type { DeviceContext } from './deviceContext';

/** What can be done with a device, by what it is and by what powers it. */
export interface DeviceCapabilities {
  power: boolean;
  isRebootable: boolean;
  /** The device restarts itself when it is told to. */
  nativeReboot: boolean;
  authorizable: boolean;
  unauthorizable: boolean;

  /** From here on: known once the powering devices have been read again. */
  powerVisible: boolean;
  isDisabled: boolean;
  powerDisabled: boolean;
  powerPluggedInOutles: PluggedIn[];
  poweringDevices: { smartplug: Record<number, Device> };
}

const POWERING = ['POWER', 'POE', 'REBOOTABLE'];

/** By what is known already: for every device of a list. */
export function setCapabilities(device: Device, context: DeviceContext): void {
  const { reboots: nativeReboot } = context.internalType(device.internal_type);
  const isManaged = device.power_management !== false;
  const isCycled = poweringOf(device, context).some(
    ({ link, plug }) => isCyclable(plug, link.outlet) === true,
  );
  const links = device.plugged_in_outlet.filter(({ outlet }) => POWERING.includes(outlet.type));
  Object.assign(device.capabilities, {
    nativeReboot,
    power: isManaged && (nativeReboot || links.length > 0),
    isRebootable: isManaged && (nativeReboot || isCycled),
    ...authorizationOf(device, context),
  });
  Object.assign(device, rebootOf(device, context));
}

/** After reading the powering devices again: for the device that somebody looks at. */
export async function buildCapabilities(device: Device, context: DeviceContext): Promise<void> {
  setCapabilities(device, context);
  const powering = device.power_management === false ? [] : poweringOf(device, context);
  for (const { link } of powering) {
    link.isSmartPlug = true;
    link.is_outlet = isShared(link);
  }
  Object.assign(device.capabilities, {
    powerVisible: false,
    isDisabled: true,
    powerDisabled: true,
    powerPluggedInOutles: powering.map(({ link }) => link),
    poweringDevices: {
      smartplug: Object.fromEntries(powering.map(({ plug }) => [plug.id, plug])),
    },
  });
  await readAgain(device.plugged_in_outlet.map(({ device_id }) => device_id));
  Object.assign(device.capabilities, outletControls(powering));
}

/** Whether the switch that powers the device can turn it off and on. */
export async function buildPoeControl(device: Device, context: DeviceContext): Promise<void> {
  device.switch = poeControl([], false);
  const links = inject('deviceService').data.attached_network_map[device.id] ?? [];
  const hosts = [...new Set(links.map(({ host_device_id }) => host_device_id))];
  const { signal } = siteLifetime;
  await readAgain(hosts);
  if (signal.aborted) return;
  const { data, generateDeviceInterfacesList } = inject('interfacesService');
  await Promise.allSettled(hosts.map((id) => generateDeviceInterfacesList(id, true)));
  const ports = hosts.flatMap((id) => {
    const host = context.device(id);
    if (!host) return [];
    const { isOnline, isAuthenticatedForGenericPurpose } = host;
    const { isPoeSwitch } = context.internalType(host.internal_type);
    return (data.interfaces[id] ?? [])
      .filter((port) =>
        port.connected_devices?.some((item) => item.attached_device_id === device.id),
      )
      .map(({ outlet }) => ({
        outlet,
        host: { isPoeSwitch, isOnline, isAuthenticatedForGenericPurpose },
      }));
  });
  device.switch = poeControl(ports, device.canExecuteAction());
}

/** The smart plugs that the device hangs on. */
function poweringOf(device: Device, context: DeviceContext) {
  return device.plugged_in_outlet.flatMap((link) => {
    const plug = context.device(link.device_id);
    const isPowering = ['POWER', 'REBOOTABLE'].includes(link.outlet.type);
    if (!plug || !isPowering || !context.internalType(plug.internal_type).isSmartPlug) return [];
    return [{ link, plug }];
  });
}

function isShared({ device_id, outlet_id }: PluggedIn): boolean {
  const { outlet_assoc } = inject('deviceService').data;
  return (outlet_assoc[device_id]?.[outlet_id]?.length ?? 0) > 1;
}

/** What powers a device often connects it, too: both ask for it at the same time. */
const underWay = new Map<number, Promise<unknown>>();

/** One that can't be read keeps what is known of it. */
async function readAgain(ids: number[]): Promise<void> {
  await Promise.allSettled([...new Set(ids)].map((id) => underWay.get(id) ?? read(id)));
}

function read(id: number): Promise<unknown> {
  const reading = inject('deviceService')
    .fetchDevice(id)
    .finally(() => underWay.delete(id));
  underWay.set(id, reading);
  return reading;
}

type Permission = Pick<DeviceCapabilities, 'authorizable' | 'unauthorizable'>;

/** Devices of other makers' clouds are opened through an integration that the site must have. */
function authorizationOf(device: Device, context: DeviceContext): Permission {
  const type = context.internalType(device.internal_type);
  const site = context.site(device.agent_id);
  const both = (isAllowed: boolean | undefined): Permission => ({
    authorizable: Boolean(isAllowed),
    unauthorizable: Boolean(isAllowed),
  });
  if (type.isSmartThings) return both(site?.hasSmartThingsCapability());
  if (type.isRing) return both(site?.hasRingCapability());
  if (type.isHoneywell) return both(site?.hasHoneywellCapability());
  if (type.isOnvifCamera) {
    return { authorizable: Boolean(site?.hasOnvifCapability()), unauthorizable: false };
  }
  if (type.isCloudController) return both(site?.hasCloudIntegrationCapability());
  return { authorizable: true, unauthorizable: false };
}
