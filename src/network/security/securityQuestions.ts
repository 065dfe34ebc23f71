import { question } from '@/api/question';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';

const DAY = 86_400;

/** The open site keeps what was found, so the answer says only that it is up to date. */
export const scansOfSite = question('scansOfSite', async (_lifetime, _siteId: number) => {
  const { getIssuesForCurrentAgent, getLastTwoScansForCurrentAgent } = inject('securityService');
  await Promise.all([getIssuesForCurrentAgent(true), getLastTwoScansForCurrentAgent(true)]);
  return true;
});

/** Who joined the network of the open site since yesterday, the latest first; some have left again. */
export const devicesOfLastDay = question('devicesOfLastDay', (_lifetime, siteId: number) => {
  const to = Math.floor(now() / 1000);
  const { getHistoryWithTimeFrame } = inject('agentService');
  return getHistoryWithTimeFrame(to - DAY, to, undefined, 'CREATED', undefined, undefined, siteId);
});
