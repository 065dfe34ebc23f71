import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';

type Texts<Names extends string> = Partial<Record<Names, string | null>>;

/** What a network controller tells about itself, beside what every device does. */
interface ControllerDetails {
  system: Texts<'max_ap' | 'build_version' | 'description'> & {
    /** Seconds. */
    connected_time?: number | string | null;
    /** Unix time, in seconds. */
    last_seen?: number | string | null;
  };
  network: Texts<
    'ip' | 'ip_type' | 'netmask' | 'gateway' | 'dns1' | 'dns2' | 'by_dhcp' | 'ipv6' | 'ipv6_type'
  >;
  mesh: Texts<'enabled' | 'max_hops' | 'max_fanout' | 'gateway_timeout'>;
  radio_properties: Texts<'country' | 'environment' | 'beacon_interval'>;
}

type RawDetails = { [Name in keyof ControllerDetails]?: ControllerDetails[Name] | null };

/** What it doesn't tell may be missing or null. */
export function controllerDetails({ details }: Pick<Device, 'details'>) {
  const told = (details ?? {}) as RawDetails;
  return {
    system: told.system ?? {},
    network: told.network ?? undefined,
    mesh: told.mesh ?? undefined,
    radio_properties: told.radio_properties ?? undefined,
  };
}

/** While somebody unlocks it, it stands there already. */
export const isShut = (device: Device): boolean =>
  device.isLocked('device-management') && !inject('unlockDeviceService').data.unlockingDevice;
