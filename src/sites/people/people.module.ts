/*
 * Declares three addresses for one screen; SitePeople tells by the name of the state which half to
 * show. The two about sharing name the activity state as their tab, the only one that people.parts
 * adds.
 */
import './people.labels.texts';
import { maySeeSharing } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

const screen = {
  title: 'SITE.PEOPLE',
  // Imported on demand, so the screen is not loaded along with this declaration.
  component: async () => (await import('./SitePeople')).SitePeople,
} as const;

export const feature: Feature = {
  name: 'site-people',
  states: [
    {
      name: 'app.agent.activityLog',
      url: '/activity',
      ...screen,
      access: { isEntry: true },
    },
    {
      name: 'app.agent.collaboration_owner',
      siteTab: 'app.agent.activityLog',
      url: '/sharing',
      ...screen,
      access: { isEntry: true, isAllowed: maySeeSharing },
    },
    {
      name: 'app.agent.manufacturers',
      siteTab: 'app.agent.activityLog',
      url: '/manufacturer-support',
      ...screen,
      access: { isEntry: true },
    },
  ],
};
