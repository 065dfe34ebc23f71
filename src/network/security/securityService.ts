/*
 * Reads the port scans and findings of the open site, changes findings, and watches a scan while
 * it runs. Results go into the site through takeInSites or sitesWritten, and AgentIssuesUpdated is
 * broadcast after findings were read or changed. Reading a running scan starts the watch, which
 * repeats both reads until no scan runs, the site's lifetime ends or clearTimeouts is called.
 */
import { logFailure } from '@/api/failure';
import { goneAnyway } from '@/api/goneAnyway';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { siteLifetime } from '@/domain/sites/siteLifetime';
import { sitesWritten, takeInSites } from '@/domain/sites/takeInSites';
import { inject } from '@/platform/injector';
import { latestLifetime, runEvery } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import type { IssueType, PortScan, SecurityIssue } from '@/requests/sites/securityRecords';
import { type Place, securityHandler } from './securityHandler';

declare module '@/platform/injector' {
  interface Services {
    securityService: ReturnType<typeof createSecurityService>;
  }
}
declare module '@/platform/rootScope' {
  interface RootEvents {
    /** What the scans have found about the open site has changed. */
    AgentIssuesUpdated: [];
  }
}

const LOOK_AGAIN = 20_000;

/** As it stands in paths: "tcp-open-port". */
type IssueKind = IssueType | Lowercase<string>;
/**
 * TCP_OPEN_PORT becomes tcp-open-port. A kind already in that form comes out unchanged, so callers
 * may pass either.
 */
const kindOf = (type: IssueKind) => type.toLowerCase().replaceAll('_', '-');

/** Scans of the open site's network, and what they have found. */
export function createSecurityService() {
  const nextWatch = latestLifetime();
  let watch: AbortSignal | undefined;
  const openSite = () => {
    const site = inject('agentService').getCurrentAgent();
    if (!site) throw new Error('Agent undefined');
    return site;
  };

  const service = {
    async getIssuesForCurrentAgent(isForced = false): Promise<SecurityIssue[]> {
      const { id, discovered_issues } = openSite();
      // An empty list counts as not read yet, so a site without findings is asked about again on
      // each call.
      if (!isForced && discovered_issues.length > 0) return discovered_issues;
      const asked = beforeAsking();
      const issues = await securityHandler.getIssues(id, siteLifetime.signal);
      takeInSites([{ id, ...found(issues) }], { asked, isPartial: true });
      rootScope.$broadcast('AgentIssuesUpdated');
      return issues;
    },
    async getLastTwoScansForCurrentAgent(isForced = false) {
      const { id, last_tcp_scans } = openSite();
      // Here an empty list is an answer: a site known to have no scans is not asked about again
      // unless forced.
      if (!isForced && last_tcp_scans) return last_tcp_scans;
      const asked = beforeAsking();
      const scans = await securityHandler.getScans(id, siteLifetime.signal);
      takeInSites([{ id, last_tcp_scans: scans }], { asked, isPartial: true });
      // Also one that somebody else has started, or that was started on an earlier visit.
      if (scans.some(isRunning)) watchScan();
      return scans;
    },

    async startTCPPortScan(): Promise<void> {
      // Taken before the wait, so that the check below is about the lifetime in which the scan was
      // asked for.
      const { signal } = siteLifetime;
      await securityHandler.startScan(openSite().id);
      if (signal.aborted) return;
      watchScan();
      // It runs, also when nobody can read that right now.
      await service
        .getLastTwoScansForCurrentAgent(true)
        .catch((error) => logFailure('The new scan could not be read', error));
    },

    async getAutomaticTCPPortsScanSetting(siteId: number): Promise<boolean> {
      const asked = beforeAsking();
      const { enabled } = await securityHandler.getAutomaticScan(siteId, siteLifetime.signal);
      takeInSites([{ id: siteId, settings: scanSetting(enabled) }], { asked, isPartial: true });
      return enabled;
    },
    async setAutomaticTCPPortsScanSetting(siteId: number, enabled: boolean): Promise<void> {
      await securityHandler.setAutomaticScan(siteId, enabled);
      sitesWritten([{ id: siteId, settings: scanSetting(enabled) }]);
    },

    setIssueAsSafe: (kind: IssueKind, issue: SecurityIssue) =>
      change(kind, issue, securityHandler.markAsSafe, { ...issue, status: 'ACKNOWLEDGED' }),
    unsetIssueAsSafe: (kind: IssueKind, issue: SecurityIssue) =>
      change(kind, issue, securityHandler.unmark, { ...issue, status: 'OPEN' }),
    deleteIssue: (kind: IssueKind, issue: SecurityIssue) =>
      change(kind, issue, (place) => goneAnyway(securityHandler.deleteIssue(place))),

    clearTimeouts(): void {
      nextWatch();
    },
  };

  /** A running scan finds something new until it ends. */
  function watchScan(): void {
    // The read in look comes back here while a scan runs, so without this check each round would
    // begin another watch.
    if (watch && !watch.aborted) return;
    watch = AbortSignal.any([nextWatch(), siteLifetime.signal]);
    const look = async () => {
      // Findings are read after the scans, also in the round that sees no scan running any more,
      // so what was found last still arrives before the watch ends. If either read fails, the
      // watch goes on to its next round.
      const scans = await service.getLastTwoScansForCurrentAgent(true);
      await service.getIssuesForCurrentAgent(true);
      if (!scans.some(isRunning)) nextWatch();
    };
    runEvery(
      LOOK_AGAIN,
      () => look().catch((error) => logFailure('The running scan could not be read', error)),
      watch,
    );
  }

  async function change(
    kind: IssueKind,
    issue: SecurityIssue,
    send: (place: Place) => Promise<unknown>,
    next?: SecurityIssue,
  ): Promise<void> {
    // Kept from before the wait, so the result goes to the site where the change began, even if
    // another is open by then.
    const { id } = openSite();
    await send({ agent_id: id, kind: kindOf(kind), issue_id: issue.id });
    // Read after sending, so findings that came in meanwhile are kept, and a refused request
    // leaves the list as it was.
    const known = inject('agentService').getAgent(id)?.discovered_issues ?? [];
    // The changed finding keeps its position; without next, as for a deletion, the empty array
    // drops it.
    const issues = known.flatMap((one) => (one.id === issue.id ? (next ?? []) : one));
    sitesWritten([{ id, ...found(issues) }]);
    rootScope.$broadcast('AgentIssuesUpdated');
  }

  return service;
}

export const isRunning = ({ status }: PortScan) => status === 'RUNNING';

const scanSetting = (enabled: boolean) => ({
  periodical_tasks: { tcp_ports_scan: { enabled } },
});

/** Those that somebody has marked as safe don't count. */
const found = (issues: SecurityIssue[]) => ({
  discovered_issues: issues,
  discovered_issues_count: issues.filter(({ status }) => status === 'OPEN').length,
});
