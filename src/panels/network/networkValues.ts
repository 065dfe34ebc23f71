import { hasText } from '@/platform/texts';
import type { OutletNetwork } from '@/requests/devices/deviceRecord';
import { translate } from '../panels.texts';

/** What the form edits. A port of a controller has no choice of modes: its address is always fixed. */
interface NetworkValues {
  mode: string;
  address: string;
  subnetMask: string;
  gateway: string;
}

export const MODES = ['static', 'dhcp', 'autoip'] as const;

export function modeText(mode: string | undefined): string {
  const key = `PANELS.NETWORK.MODES.${mode}`;
  return translate(hasText(key) ? key : 'UNKNOWN');
}

export function toNetworkValues(network?: OutletNetwork | null): NetworkValues {
  const { ip_mode, address, subnet_mask, gateway } = network ?? {};
  return {
    mode: ip_mode ?? '',
    address: address ?? '',
    subnetMask: subnet_mask ?? '',
    gateway: gateway ?? '',
  };
}

/** An address that the network gives, or the device makes up, is not sent. */
export function toConfiguration(values: NetworkValues, hasModes: boolean): OutletNetwork {
  const fixed = {
    address: values.address.trim(),
    subnet_mask: values.subnetMask.trim(),
    gateway: values.gateway.trim(),
  };
  if (!hasModes) return fixed;
  return values.mode === 'static' ? { ip_mode: values.mode, ...fixed } : { ip_mode: values.mode };
}
