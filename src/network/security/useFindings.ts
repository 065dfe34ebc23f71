import { useAnswer } from '@/api/useAnswer';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { sortFindings } from './findings';
import { scansOfSite } from './securityQuestions';

/** What the scans have found on the open site, which keeps it; this asks whether there is more. */
export function useFindings(siteId: number) {
  const reply = useAnswer(scansOfSite(siteId));
  const { issues, scans, isOffered } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    return {
      issues: site?.discovered_issues ?? [],
      scans: site?.last_tcp_scans ?? [],
      isOffered: Boolean(site?.hasSecurityCapability()),
    };
  });
  return {
    reply,
    /** Without scans there is nothing to find, which does not mean that all is well. */
    isOffered,
    /** Also after a failure, as long as something was read before. */
    isKnown: reply.answer === true || issues.length > 0,
    findings: sortFindings(issues, now()),
    scans,
  };
}
