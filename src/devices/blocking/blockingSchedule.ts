import { question } from '@/api/question';
import { inject } from '@/platform/injector';
import { deviceCustomerHandler } from '@/requests/devices/deviceReadHandlers';
import type { ScheduleAction } from './scheduleList';

/** When the customers of a site want a device to be blocked: a plan from each of them. */
export const blockingSchedules = question(
  'blockingSchedules',
  async (lifetime, siteId: number, deviceId: number): Promise<ScheduleAction[][]> => {
    const customers = await inject('agentService').getAgentCustomer(siteId);
    const answers = await Promise.all(
      customers.map(({ id }) =>
        deviceCustomerHandler.getCustomerSchedule(siteId, deviceId, id, lifetime),
      ),
    );
    return answers.map(({ actions }) => actions ?? []);
  },
);
