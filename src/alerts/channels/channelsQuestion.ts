import { question } from '@/api/question';
import { inject } from '@/platform/injector';

/** Where alerts are sent, asked again: a colleague may have changed it. `useContactsChannelGroup` has them. */
export const contactChannels = question('contactChannels', () =>
  inject('userService').getUser().fetchCommunicationChannels(true),
);
