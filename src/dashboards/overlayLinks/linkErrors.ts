import type { LinkError } from '@/requests/dashboards/overlayLinks';

export const devicesOf = ({ device_ids, device_id }: LinkError): number[] =>
  device_ids ?? (device_id ? [device_id] : []);

export const countDevices = (errors: readonly LinkError[]): number =>
  new Set(errors.flatMap(devicesOf)).size;

/** All refusals, and once more by the kinds that callers know. */
export function errorsByKind(errors: LinkError[]) {
  const ofKind = (code: string) => errors.filter(({ error_code }) => error_code === code);
  return {
    errors,
    agentConsumptionLimitExceededErrors: ofKind('AGENT_CONSUMPTION_LIMIT_EXCEEDED'),
    agentMissingFeatureErrors: ofKind('AGENT_MISSING_FEATURE'),
    deviceSensorAlreadyPresentErrors: ofKind('DEVICE_SENSOR_ALREADY_PRESENT'),
  };
}

/** The refusals by their kind. A device that has the sensor already lacks nothing. */
export function refusalsByCode(errors: readonly LinkError[]): [code: string, LinkError[]][] {
  const codes = new Set(errors.map(({ error_code }) => error_code));
  codes.delete('DEVICE_SENSOR_ALREADY_PRESENT');
  return [...codes].map((code) => [code, errors.filter(({ error_code }) => error_code === code)]);
}
