import { hostProblem } from '@/kit/form/networkProblems';
import { translate } from '@/kit/kit.texts';
import { inject } from '@/platform/injector';

/** Most external hosts are of no special type. */
export function genericType(): string {
  const types = inject('userTypeService').data.user_types_array;
  return String(types.find(({ identifier }) => identifier === 'generic')?.id ?? '');
}

/** Those on lists: one that is ignored may be watched as a host of its own. */
export function newHostProblem(host: string): string | undefined {
  const ip = host.trim();
  if (ip === '') return undefined;
  const isKnown = inject('entitiesService').getDevicesWithRules({ ip }).length > 0;
  return isKnown ? translate('ERROR_CODES.NETWORK_OVERLAP') : hostProblem(ip);
}
