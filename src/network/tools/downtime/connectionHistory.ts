/*
 * Fetches the agent events of one site for the 30 days up to now and lets connectionPeriods join
 * them to periods.
 */
import { question } from '@/api/question';
import { daysBefore } from '@/components/times/dateRange';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { connectionPeriods } from './connectionPeriods';

const DAYS = 30;

export const connectionHistory = question(
  'connectionHistory',
  async (_lifetime, siteId: number) => {
    const to = new Date(now());
    // The service is asked in whole seconds, while getTime gives milliseconds: 1500 becomes 2.
    const seconds = (time: Date) => Math.round(time.getTime() / 1000);
    const events = await inject('agentService').getHistoryWithTimeFrame(
      seconds(daysBefore(to, DAYS)),
      seconds(to),
      '',
      '',
      undefined,
      'agent',
      siteId,
    );
    return connectionPeriods(events);
  },
);
