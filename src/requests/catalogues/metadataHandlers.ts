import { tvxResource } from '@/api/tvxResource';
import { inject } from '@/platform/injector';

const metadata = tvxResource('metadata/:catalogue');
const mostUsed = tvxResource('metadata/user-type/most-used', {
  actions: { query: { isList: true, timeout: 15_000 } },
});
const countries = tvxResource('country', {
  base: () => inject('configService').getPivotUrl(),
  actions: { get: { timeout: 15_000 } },
});

/** A type that a user can give a device. */
export interface UserTypeRecord {
  label: string;
  identifier: string;
  /** Devices of this type count as important from the start. */
  vital: boolean;
  group?: { id: number; name: string; label?: string };
  /** Seconds that a device of this type may be silent. */
  custom_grace_period?: number;
}

/** What a device is to the service: it decides what can be done with it. */
export interface InternalTypeRecord {
  name: string;
  capabilities?: DeviceTypeCapabilities;
}

export interface DeviceTypeCapabilities {
  reboot?: boolean;
  cycle?: boolean;
  update_firmware?: boolean;
  wifi_power_management?: boolean;
}

/** Names by key. */
export interface AlertOptions {
  action: Record<string, { name: string }>;
  event: Record<string, { name: string } | null>;
}

export interface Country {
  iso_code: string;
  full_name: string;
  /** Decides which terms apply; empty where none do. */
  region: string;
  has_vat: boolean;
}

export const errorCodesHandler = {
  getErrorCodes: () =>
    metadata.get<Record<string, { resolution?: string }>>({ catalogue: 'error-code' }),
};

export const oidSensorTypeHandler = {
  getSensorType: () => metadata.get<Record<string, unknown>>({ catalogue: 'oid-sensor-type' }),
};

export const userTypeHandler = {
  getUserTypes: () => metadata.get<Record<string, UserTypeRecord>>({ catalogue: 'user-type' }),
  getMostUsedUserTypes: () => mostUsed.query<number[]>(),
};

export const internalTypeHandler = {
  getInternalTypes: () =>
    metadata.get<Record<string, InternalTypeRecord>>({ catalogue: 'internal-type' }),
};

export const alertOptionHandler = {
  getAlertOptions: () => metadata.get<AlertOptions>({ catalogue: 'alert-option' }),
};

export const countryHandler = {
  getCountries: () => countries.get<{ countries: Country[] }>(),
};
