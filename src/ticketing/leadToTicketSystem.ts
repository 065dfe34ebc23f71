import type { TicketingSystem } from '@/alerts/channels/contactChannelTypes';
import { inject } from '@/platform/injector';

/** For whoever is elsewhere: its line on the contact channels opens by itself. */
export function leadToTicketSystem(id: TicketingSystem): void {
  inject('sharedAlertService').data.displayConfigurationForChannel = id;
  inject('router').stateService.go('app.alerts_settings', { tab: 'contact_channels' });
}
