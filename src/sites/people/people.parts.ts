/*
 * Adds the people tab to a site, offered while at least one section is shown.
 */
import './people.labels.texts';
import type { Parts } from '@/platform/feature';
import { shownPeopleSections } from './sitePeopleParts';

export const parts: Parts = {
  siteTabs: [
    {
      state: 'app.agent.activityLog',
      label: 'SITE.PEOPLE',
      isOffered: () => shownPeopleSections().length > 0,
    },
  ],
};
