import type { Agent } from '@/domain/sites/Agent';
import { inject } from '@/platform/injector';

/** The site belongs to another account, which lets this user in. */
export const isSharedByAnother = (site: Pick<Agent, 'access_right'> | undefined): boolean =>
  site?.access_right?.status === 'GRANTED';

export const isOwnSite = (site: Agent): boolean => site.access_right?.status === 'OWNED';

/** A collector that doesn't tell its version can't be relied on for anything newer. */
export function hasVersion({ version }: Agent, least: string): boolean {
  return Boolean(
    version?.agent && inject('agentService').compareVersions(version.agent, least) <= 0,
  );
}

export const canPing = (site: Pick<Agent, 'capabilities'> | undefined): boolean =>
  Boolean(site?.capabilities?.includes('NETWORK/NATIVE_PING'));
