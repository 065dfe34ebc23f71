/*
 * Puts a site under one of three statuses or none. The counters, the filter and the color on the
 * map all rest on bucketOf, so they agree with each other.
 */
import type { AgentState } from '@/domain/sites/agentState';
import { statusOf } from '@/domain/sites/siteStatus';
import type { HealthColor } from '../list/siteHealth';
import { type StatusCounters, type StatusId, statusOptions } from '../list/statusOptions';

/** Where a site counts; one that is neither online nor offline and has no issues counts nowhere. */
export function bucketOf(site: AgentState): StatusId | undefined {
  const status = statusOf(site.status);
  const findings = site.discoveredIssuesCount ?? 0;
  // Offline is tested first: an offline site with 3 findings is Down, not Issues.
  if (status === 'OFFLINE') return 'Down';
  if (findings > 0) return 'Issues';
  if (status !== 'ONLINE') return undefined;
  return (site.importantDevicesOffline ?? 0) > 0 ? 'Issues' : 'Healthy';
}

export function countBuckets(sites: readonly AgentState[]): StatusCounters {
  const counters: StatusCounters = { Healthy: 0, Issues: 0, Down: 0 };
  for (const site of sites) {
    const bucket = bucketOf(site);
    // Sites without a status are skipped, so the three counts can add up to less than the number
    // of sites.
    if (bucket) counters[bucket]++;
  }
  return counters;
}

export const bucketColor = (site: AgentState): HealthColor =>
  statusOptions.find(({ id }) => id === bucketOf(site))?.color ?? 'offline';
