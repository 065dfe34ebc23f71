import { hostProblem } from '@/kit/form/networkProblems';
import { isIpv6Address } from '@/platform/networkAddress';
import { settings } from '@/platform/settings';

export const CUSTOM = 'custom';

/** It becomes an argument of a command on the site's collector: a host, an address, and nothing else. */
export const targetProblem = (typed: string): string | undefined =>
  isIpv6Address(typed.trim()) ? undefined : hostProblem(typed);

/** Where the route leads: a host that the deployment offers, or the typed one. */
export const targetHost = (chosen: string, typed: string): string =>
  chosen === CUSTOM ? typed.trim() || settings.ROUTE_DEFAULT_HOST : chosen;
