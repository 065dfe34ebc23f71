import { inject } from '@/platform/injector';
import type { EventProfileRecord } from '@/requests/alerts/alertRecords';
import { getGroupedEvents } from './alertEvents';
import { EventProfile } from './EventProfile';

declare module '@/platform/injector' {
  interface Services {
    eventProfileFactory: typeof eventProfileFactory;
  }
}

/** The colour that stands for each tag of a shared alert. */
const COLORS = {
  RED: 'offline',
  GREEN: 'online',
  YELLOW: 'favourites',
  BLUE: 'light-blue',
} as const;

export const eventProfileFactory = {
  class: EventProfile.className,
  createEventProfile: (record: EventProfileRecord, owner = inject('userService').getUser()) =>
    new EventProfile(record, owner),
  getAvailableColors: () => COLORS,
  getGroupedEvents,
};
