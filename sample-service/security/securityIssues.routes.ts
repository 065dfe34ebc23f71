/*
 * Lists and settles the security issues of a site, and runs port scans that finish by the clock,
 * without a timer. The issue handlers that change something share one lookup and alter the stored
 * record itself. Listing and starting scans both go through a settling step, which closes a
 * running scan once its time is up.
 */
import { notFound, Refusal, refuseOtherFields, unreachable } from '../core/refusal';
import { created, done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Site } from '../sites/sites.records';

const SCAN_TAKES = 60_000;
const ISSUE = '/security/issue/:kind/:issue{[0-9]+}';

/** What scans have found, and the scans themselves. */
export const addRoutes: AddRoutes = ({ site, world: { records, now } }) => {
  site.get('/security/issue', (c) =>
    c.json([...records.securityIssues.get(c.var.site.id).values()]),
  );

  const issueOf = (siteId: number, kind: string, id: string) => {
    // Issues are kept by numeric id, so the text from the path has to become a number before it
    // can match.
    const issue = records.securityIssues.get(siteId).get(Number(id));
    // A type such as OPEN_PORT answers only to the path part open-port. Without an issue the left
    // side is undefined and never equals the kind, so a missing id ends here as well.
    if (issue?.type.toLowerCase().replaceAll('_', '-') !== kind) throw notFound('issue');
    return issue;
  };
  site.on(['POST', 'DELETE'], `${ISSUE}/safe`, (c) => {
    const issue = issueOf(c.var.site.id, c.req.param('kind'), c.req.param('issue'));
    issue.status = c.req.method === 'POST' ? 'ACKNOWLEDGED' : 'OPEN';
    return done(c);
  });
  site.delete(ISSUE, (c) => {
    const { id } = issueOf(c.var.site.id, c.req.param('kind'), c.req.param('issue'));
    records.securityIssues.get(c.var.site.id).delete(id);
    return done(c);
  });

  const scansOf = ({ id, status }: Site) => {
    const scans = records.portScans.get(id);
    // Nobody hears how it went until the collector is back.
    if (status.value === 'OFFLINE') return scans;
    for (const scan of scans) {
      const end = Date.parse(scan.start_time) + SCAN_TAKES;
      if (scan.status === 'RUNNING' && end <= now()) {
        // The end is counted from the start, not from the moment of asking: a scan begun at
        // 12:00:00 and first read at 12:05:00 ended at 12:01:00.
        Object.assign(scan, { status: 'FINISHED', end_time: new Date(end).toISOString() });
      }
    }
    return scans;
  };
  site.get('/security/tcp-ports-scan', (c) =>
    c.json(scansOf(c.var.site).slice(0, Number(c.req.query('limit') ?? 10))),
  );
  site.post('/security/tcp-ports-scan', (c) => {
    if (c.var.site.status.value === 'OFFLINE') throw unreachable();
    // Settling comes first, or a scan whose minute is long over would still block the next one.
    // New scans go in at the front, so looking at the first is enough.
    const scans = scansOf(c.var.site);
    if (scans[0]?.status === 'RUNNING') {
      throw new Refusal(409, 'SCAN_RUNNING', 'A scan of this site is running');
    }
    scans.unshift({ status: 'RUNNING', start_time: new Date(now()).toISOString(), end_time: null });
    return created(c, scans.length);
  });

  const SETTING = '/settings/periodical-tasks/tcp-ports-scan';
  site.get(SETTING, (c) => c.json(c.var.site.settings.periodical_tasks?.tcp_ports_scan ?? {}));
  site.put(SETTING, async (c) => {
    const body = await c.req.json<{ enabled: boolean }>();
    refuseOtherFields(body, ['enabled']);
    c.var.site.settings.periodical_tasks = { tcp_ports_scan: body };
    return done(c);
  });
};
