import { keptQuestion } from '@/api/question';
import { inject } from '@/platform/injector';

/** Where alerts are sent, asked again: a colleague may have changed it. The user keeps them. */
export const contactChannels = keptQuestion(
  'contactChannels',
  () => inject('userService').getUser().fetchCommunicationChannels(true),
  { kept: () => inject('userService').getUser().allChannels },
);
