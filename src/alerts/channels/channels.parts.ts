import './channels.texts';
import type { Parts } from '@/platform/feature';
import { CLICKABLE_CONTACTS_CHANNEL_TYPES } from './clickableChannelTypes';

const telegram = CLICKABLE_CONTACTS_CHANNEL_TYPES.find(({ id }) => id === 'TELEGRAM');

export const parts: Parts = {
  integrationBoxes: [
    {
      kind: 'messages',
      serviceName: 'TELEGRAM',
      name: 'CHANNELS.TELEGRAM',
      state: 'app.alerts_settings',
      open: () => telegram?.onAddClick(() => {}),
    },
  ],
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
