/*
 * Registers the sensor settings as a page of a site, for those whom `maySeeSensors` admits. The
 * labels load at once because the title is one of their keys; the page waits for its dynamic
 * import.
 */
import './sensors.labels.texts';
import { maySeeSensors } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'sensors',
  states: [
    {
      name: 'app.agent.tarvex_vigils_setting',
      siteTab: 'app.agent.details',
      url: '/settings/sensors',
      title: 'SENSORS.TITLE',
      component: async () => (await import('./budget/SensorSettings')).SensorSettings,
      access: { isEntry: true, isAllowed: maySeeSensors },
    },
  ],
};
