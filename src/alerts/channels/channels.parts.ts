import './channels.texts';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  alertsMenu: [
    {
      menu: 'contact_channels',
      label: 'ALERTS_SETTINGS.CONTACT_CHANNELS.TITLE',
      shortLabel: 'ALERTS_SETTINGS.CONTACT_CHANNELS.MOBILE_TITLE',
      count: ({ communicationChannels }) => communicationChannels?.length,
      component: async () => (await import('./ContactChannels')).ContactChannels,
    },
  ],
};
