import { now } from '@/platform/dates';
import type { SiteStatus } from '@/requests/sites/agentRecord';

const SETTLING_IN = 60 * 60_000;

type RawStatus = Partial<Pick<SiteStatus, 'value'>> | null | undefined;

/** "ONLINE" or "OFFLINE", however the resource wrote it that told last; empty where none did. */
export const statusOf = (status: RawStatus): string => String(status?.value ?? '').toUpperCase();

/** The live site and the store's copy answer by the same rules. */
export const isOnline = (status: RawStatus): boolean => statusOf(status) === 'ONLINE';

/** In its first hour a collector is still looking around. */
export const isJustCreated = (creationTime: string | undefined): boolean =>
  creationTime !== undefined && now() - Date.parse(creationTime) < SETTLING_IN;
