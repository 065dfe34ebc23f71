/*
 * Checks how sortFindings groups, orders and flags findings, against a fixed time so that ages
 * never depend on the clock.
 */
import { expect, it } from 'vitest';
import type { IssueType, SecurityIssue } from '@/requests/sites/securityRecords';
import { sortFindings } from './findings';

const NOW = Date.parse('2026-01-10T12:00:00Z');

/**
 * The id is 1 throughout, so the expectations tell findings apart by key.
 */
const found = (
  type: IssueType,
  key: string,
  hoursAgo: number,
  status: SecurityIssue['status'] = 'OPEN',
): SecurityIssue => ({
  id: 1,
  type,
  key,
  status,
  last_update: new Date(NOW - hoursAgo * 3_600_000).toISOString(),
});

it('what was seen last comes first, then the lower port; only open findings of a day are new', () => {
  const { open_ports, upnp, default_passwords } = sortFindings(
    [
      found('TCP_OPEN_PORT', '22', 25),
      found('TCP_OPEN_PORT', '443', 23),
      found('TCP_OPEN_PORT', '80', 23),
      found('TCP_OPEN_PORT', '8443', 1, 'ACKNOWLEDGED'),
      found('UPNP_IGD_FORWARD', '5060/UDP', 2),
      found('UPNP_IGD_SERVICE', 'WANIPConnection', 2),
      found('SOMETHING_LATER' as IssueType, 'x', 1),
    ],
    NOW,
  );
  const told = (findings: typeof open_ports.open) => findings.map(({ key, isNew }) => [key, isNew]);
  // Ports 80 and 443 were seen at the same moment, so the key decides, and as a number: as text,
  // 443 would come first. At 25 hours, port 22 is past the day.
  expect(told(open_ports.open)).toEqual([
    ['80', true],
    ['443', true],
    ['22', false],
  ]);
  expect(told(open_ports.safe)).toEqual([['8443', false]]);
  expect(told(upnp.open)).toEqual([
    ['5060/UDP', true],
    ['WANIPConnection', true],
  ]);
  expect(default_passwords.open).toEqual([]);
});
