/*
 * Derives from a device's SNMP state and access keys what the service can do with it, and whether
 * that is unlocked. The list is worked out at each read, so it follows later changes of the keys.
 */
import type { Device } from '../devices/devices.records';
import type { AccessKey, Purpose } from './createAccessKey';

/** Something that the service can do with a device once it is let in. */
interface SetupIntegration {
  type: string;
  status: 'LOCKED' | 'UNLOCKED';
}

declare module '../devices/devices.records' {
  interface Device {
    readonly setup_integrations: SetupIntegration[];
  }
}

const OPENED_BY: Partial<Record<Purpose, string>> = {
  OS_MANAGEMENT: 'OS_MONITORING',
  CONFIGURATION_MANAGEMENT: 'CONFIGURATION_MANAGEMENT',
  DEVICE_MANAGEMENT: 'DEVICE_MANAGEMENT',
};

const OPEN = ['AUTHENTICATED', 'NO_AUTHENTICATION'];

export const deviceFields = (device: Device) => ({
  get setup_integrations() {
    const { status } = device.snmp_status();
    const isSnmpKnown = status !== 'NOT_FOUND';
    return [
      ...(isSnmpKnown ? [integration('SNMP_MANAGEMENT', status === 'READING_DATA')] : []),
      ...device.device_access_keys.flatMap(ofKey),
    ];
  },
});

/**
 * The ONVIF protocol decides before the purpose does, so a camera's DEVICE_MANAGEMENT key gives
 * ONVIF_CAMERA. A purpose without an entry, such as CUSTOM_DRIVER_MANAGEMENT, gives an empty list,
 * which flatMap drops.
 */
function ofKey({ purpose, protocol, authentication_status }: AccessKey): SetupIntegration[] {
  const type = protocol === 'ONVIF' ? 'ONVIF_CAMERA' : OPENED_BY[purpose];
  return type ? [integration(type, OPEN.includes(authentication_status))] : [];
}

const integration = (type: string, isOpen: boolean): SetupIntegration => ({
  type,
  status: isOpen ? 'UNLOCKED' : 'LOCKED',
});
