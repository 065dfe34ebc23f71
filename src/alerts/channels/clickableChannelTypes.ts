import { inject } from '@/platform/injector';
import { CONTACT_CHANNELS_TYPES, type ContactChannelType } from './contactChannelTypes';
import { triggerContactsEvent } from './triggerContactsEvent';

export const CHANNELS_PAGE = {
  to: 'app.alerts_settings',
  params: { tab: 'contact_channels' },
};

const ORDER: readonly ContactChannelType[] = [
  'EMAIL',
  'TICKETING_SYSTEM',
  'SLACK',
  'MICROSOFT_TEAMS',
  'TELEGRAM',
  'WEBHOOK',
];

/** The kinds of channels for a picker elsewhere, each with the way to add one. */
export const CLICKABLE_CONTACTS_CHANNEL_TYPES = ORDER.map((type) => ({
  ...CONTACT_CHANNELS_TYPES[type],
  /** Leads to the contact channels; `close` closes the picker. */
  onAddClick(close: () => void): void {
    // A ticket system is set up on the page itself.
    if (type !== 'TICKETING_SYSTEM') {
      triggerContactsEvent(type, 'communicationChannelReady', 'openAddPopup');
    }
    inject('router').stateService.go(CHANNELS_PAGE.to, CHANNELS_PAGE.params);
    close();
  },
}));
