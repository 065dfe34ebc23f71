import { ONE_DAY } from '@/platform/dates';
import type { IssueType, SecurityIssue } from '@/requests/sites/securityRecords';

export type FindingKind = 'open_ports' | 'default_passwords' | 'upnp';

export interface Finding extends SecurityIssue {
  /** Seen within the last day. */
  isNew: boolean;
}

export interface Findings {
  /** Findings that somebody has to look at. */
  open: Finding[];
  /** Somebody has marked them as safe. */
  safe: Finding[];
}

const kinds: Record<IssueType, FindingKind> = {
  TCP_OPEN_PORT: 'open_ports',
  DEFAULT_PASSWORD: 'default_passwords',
  UPNP_IGD_FORWARD: 'upnp',
  UPNP_IGD_SERVICE: 'upnp',
};

/** What the scans have found, by kind, the latest first. */
export function sortFindings(
  issues: readonly SecurityIssue[],
  now: number,
): Record<FindingKind, Findings> {
  const sorted: Record<FindingKind, Findings> = {
    open_ports: { open: [], safe: [] },
    default_passwords: { open: [], safe: [] },
    upnp: { open: [], safe: [] },
  };
  for (const issue of [...issues].sort(latestFirst)) {
    // A later service may find more than we know.
    const kind = sorted[kinds[issue.type]];
    const isNew = issue.status === 'OPEN' && now - Date.parse(issue.last_update) <= ONE_DAY;
    if (issue.status === 'OPEN') kind?.open.push({ ...issue, isNew });
    if (issue.status === 'ACKNOWLEDGED') kind?.safe.push({ ...issue, isNew });
  }
  return sorted;
}

function latestFirst(a: SecurityIssue, b: SecurityIssue): number {
  return Date.parse(b.last_update) - Date.parse(a.last_update) || compareKeys(a.key, b.key);
}

/** Port 80 comes before port 443. */
function compareKeys(a: string | number, b: string | number): number {
  const areNumbers = [a, b].every((key) => /^\d+$/.test(String(key)));
  return areNumbers ? Number(a) - Number(b) : String(a).localeCompare(String(b));
}
