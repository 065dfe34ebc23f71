import type { LinkError } from '@/requests/dashboards/overlayLinks';

export const devicesOf = ({ device_ids, device_id }: LinkError): number[] =>
  device_ids ?? (device_id ? [device_id] : []);

export const countDevices = (errors: readonly LinkError[]): number =>
  new Set(errors.flatMap(devicesOf)).size;

/** The refusals by their kind. A device that has the sensor already lacks nothing. */
export function refusalsByCode(errors: readonly LinkError[]): [code: string, LinkError[]][] {
  const codes = new Set(errors.map(({ error_code }) => error_code));
  codes.delete('DEVICE_SENSOR_ALREADY_PRESENT');
  return [...codes].map((code) => [code, errors.filter(({ error_code }) => error_code === code)]);
}
