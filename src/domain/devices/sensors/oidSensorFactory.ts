/*
 * Offers the injector's users a way to build an OidSensor from its record and its device's id.
 */
import type { OidSensorRecord } from '@/requests/devices/deviceSensorHandlers';
import { OidSensor } from './OidSensor';

declare module '@/platform/injector' {
  interface Services {
    oidSensorFactory: typeof oidSensorFactory;
  }
}

export const oidSensorFactory = {
  class: OidSensor.className,
  createOidSensor: (record: OidSensorRecord, deviceId: number) => new OidSensor(record, deviceId),
};
