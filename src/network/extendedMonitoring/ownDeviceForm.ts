import { hostProblem } from '@/kit/form/networkProblems';
import { inject } from '@/platform/injector';
import { translate } from './extendedMonitoring.texts';

/** Most hosts elsewhere are of no special type. */
export function genericType(): string {
  const types = inject('userTypeService').data.user_types_array;
  return String(types.find(({ identifier }) => identifier === 'generic')?.id ?? '');
}

/** Those on lists: one that is ignored may be watched as a host of its own. */
export function newHostProblem(host: string): string | undefined {
  const ip = host.trim();
  if (ip === '') return undefined;
  const isKnown = inject('entitiesService').getDevicesWithRules({ ip }).length > 0;
  return isKnown
    ? translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.IP_ADDRESS_EXISTS')
    : hostProblem(ip);
}
