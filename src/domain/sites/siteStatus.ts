import { now } from '@/platform/dates';
import type { SiteStatus } from '@/requests/sites/agentRecord';

const SETTLING_IN = 60 * 60_000;

/** The live site and the store's copy answer by the same rules. */
export const isOnline = (status: Pick<SiteStatus, 'value'> | undefined): boolean =>
  status?.value.toUpperCase() === 'ONLINE';

/** In its first hour a collector is still looking around. */
export const isJustCreated = (creationTime: string | undefined): boolean =>
  creationTime !== undefined && now() - Date.parse(creationTime) < SETTLING_IN;
