import './people.labels.texts';
import type { Parts } from '@/platform/feature';
import { shownPeopleSections } from './sitePeopleParts';

export const parts: Parts = {
  siteTabs: [
    {
      state: 'app.agent.activityLog',
      label: 'SITE.PEOPLE',
      alsoActiveIn: [
        'app.agent.collaboration_owner',
        'app.agent.manufacturers',
        'app.agent.collaboration_guest_manage',
      ],
      isOffered: () => shownPeopleSections().length > 0,
    },
  ],
};
