/*
 * Maps the security requests of a site to their paths. Reads accept a signal that can end them
 * early; writes take none.
 */
import type { PortScan, SecurityIssue } from '@/requests/sites/securityRecords';
import { siteResource } from '@/requests/sites/siteResource';

/**
 * These three fields are what sortFindings groups and orders by.
 */
const issues = siteResource('/security/issue', {
  query: { method: 'GET', isList: true, needs: ['type', 'key', 'last_update'] },
});
const issue = siteResource('/security/issue/:kind/:issue_id');
const safe = siteResource('/security/issue/:kind/:issue_id/safe');
const scans = siteResource('/security/tcp-ports-scan');
const automaticScan = siteResource('/settings/periodical-tasks/tcp-ports-scan');

/**
 * The kind is in its path form, such as tcp-open-port, which securityService makes from the type
 * before it calls.
 */
export type Place = { agent_id: number; kind: string; issue_id: SecurityIssue['id'] };

export const securityHandler = {
  getIssues: (agent_id: number, lifetime?: AbortSignal) =>
    issues.query<SecurityIssue[]>({ agent_id }, undefined, lifetime),
  // The mark is a resource below the finding: posting sets it, and deleting it leaves the finding
  // itself in place.
  markAsSafe: (place: Place) => safe.post(place),
  unmark: (place: Place) => safe.delete(place),
  deleteIssue: (place: Place) => issue.delete(place),
  /** The latest first. */
  getScans: (agent_id: number, lifetime?: AbortSignal) =>
    scans.query<PortScan[]>({ agent_id, limit: 2 }, undefined, lifetime),
  startScan: (agent_id: number) => scans.post({ agent_id }),
  getAutomaticScan: (agent_id: number, lifetime?: AbortSignal) =>
    automaticScan.get<{ enabled: boolean }>({ agent_id }, undefined, lifetime),
  setAutomaticScan: (agent_id: number, enabled: boolean) =>
    automaticScan.put({ agent_id }, { enabled }),
};
