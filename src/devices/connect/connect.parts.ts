/*
 * Offers the connect card as a section of the device details, and an action that switches to the
 * info tab and scrolls to that card. Both are hidden for dummy devices.
 */
import { afterPaint } from '@/platform/afterPaint';
import type { Parts } from '@/platform/feature';
import { canReach } from '../actions/actionRights';
import { scrollToDetailsSection } from '../detail/scrollToDetailsSection';
import { translate } from './connect.texts';
import { connectCardId } from './connectCardId';

export const parts: Parts = {
  deviceSections: [
    {
      id: 'connect',
      order: 5,
      isWide: true,
      isShown: ({ isDummy }) => !isDummy,
      // Imported on demand, so the card's code loads only when the section is needed.
      component: async () => (await import('./ConnectCard')).ConnectCard,
    },
  ],
  deviceActions: [
    {
      id: 'connect',
      icon: 'click-to-enter',
      label: 'CONNECT.TITLE',
      group: 'now',
      isShown: ({ isDummy }) => !isDummy,
      right: canReach,
      hint: () => translate('CONNECT.HINT'),
      urgency: ({ c2eServices }) => (c2eServices.length > 0 ? 2 : 0),
      run({ id }, host) {
        host.selectTab('info');
        // The card may not be in the page until the tab is drawn; looking it up earlier could find
        // null.
        afterPaint(() => {
          const current = document.getElementById(connectCardId(id));
          scrollToDetailsSection({ ref: { current } });
        });
      },
    },
  ],
};
