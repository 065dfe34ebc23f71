/*
 * Checks securityStateOf against a table in which each row gives the issues, the collector version
 * and two scan settings, and then the class and subtitle to expect. Found issues win over paused
 * scans for the class, while the subtitle still tells of the pause.
 */
import { expect, it } from 'vitest';
import { securityStateOf } from './securityState';

const PORTS = 'DASHBOARD.TILE.SECURITY.PORTS_SCANNING_PAUSED';
const GATEWAY = 'DASHBOARD.TILE.SECURITY.UPNP_PORTS_SCANNING_PAUSED';
const BOTH = 'DASHBOARD.TILE.SECURITY.SOME_SERVICES_PAUSED';

/** Whether a scan is on; nothing for a site that has never been told. */
type Scan = boolean | undefined;

// A row without a text expects no subtitle. Version 1.10.0 has to count as later than 1.8.4, which
// a comparison letter by letter would get wrong.
it.each<[issues: number, version: string, ports: Scan, gateway: Scan, look: string, text?: string]>(
  [
    [0, '5.4.1', true, true, 'tvx-whole'],
    [0, '5.4.1', false, true, 'tvx-paused', PORTS],
    [0, '5.4.1', true, false, 'tvx-paused', GATEWAY],
    [0, '5.4.1', false, false, 'tvx-paused', BOTH],
    [3, '5.4.1', true, true, 'tvx-alerted'],
    [3, '5.4.1', false, true, 'tvx-alerted', PORTS],
    // Nobody has paused what was never set.
    [0, '5.4.1', undefined, true, 'tvx-whole'],
    [0, '5.4.1', undefined, false, 'tvx-paused', BOTH],
    // Older collectors look into the gateway whatever is set.
    [0, '1.8.3', true, false, 'tvx-whole'],
    [0, '1.8.4', true, false, 'tvx-paused', GATEWAY],
    [0, '1.10.0', true, undefined, 'tvx-paused', GATEWAY],
  ],
)(
  '%i issues, collector %s, ports %s, gateway %s: %s',
  (issues, agent, ports, gateway, look, text) => {
    // An undefined setting is left out of the record, because a missing periodical_tasks and a
    // disabled scan give different results while the gateway is scanned.
    const state = securityStateOf({
      discovered_issues_count: issues,
      version: { agent },
      settings: {
        ...(ports !== undefined && { periodical_tasks: { tcp_ports_scan: { enabled: ports } } }),
        ...(gateway !== undefined && { upnp_igd_scanner: gateway }),
      },
    });
    expect(state.tileClass).toBe(look);
    expect(state.tileSubtitle).toBe(text);
  },
);
