/*
 * Describes two pages: the sites offered to the user, and the user's own access to a shared site.
 * The second depends on maySeeGuestAccess. The components are imported when asked for, while the
 * titles are loaded along with this description.
 */
import './sharing.labels.texts';
import { maySeeGuestAccess } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'site-sharing',
  states: [
    {
      name: 'app.collaboration_request',
      url: '/shared-with-you',
      title: 'SHARING.REQUESTS',
      headerName: 'SHARING.REQUESTS',
      component: async () => (await import('./guest/CollaborationRequests')).CollaborationRequests,
      access: { isEntry: true },
    },
    {
      name: 'app.agent.collaboration_guest_manage',
      siteTab: 'app.agent.activityLog',
      url: '/your-access',
      title: 'SHARING.YOUR_ACCESS',
      component: async () => (await import('./guest/GuestAccess')).GuestAccess,
      access: { isEntry: true, isAllowed: maySeeGuestAccess },
    },
  ],
};
