/*
 * Registers one shared object that makes event profiles and passes on the alert colours and the
 * grouped events.
 */
import { inject } from '@/platform/injector';
import type { EventProfileRecord } from '@/requests/alerts/alertRecords';
import { ALERT_COLORS } from './alertColors';
import { getGroupedEvents } from './alertEvents';
import { EventProfile } from './EventProfile';

declare module '@/platform/injector' {
  interface Services {
    eventProfileFactory: typeof eventProfileFactory;
  }
}

export const eventProfileFactory = {
  class: EventProfile.className,
  // The default owner is looked up at each call, not when the module loads, so it follows a change
  // of user.
  createEventProfile: (record: EventProfileRecord, owner = inject('userService').getUser()) =>
    new EventProfile(record, owner),
  getAvailableColors: () => ALERT_COLORS,
  getGroupedEvents,
};
