import { question } from '@/api/question';
import { inject } from '@/platform/injector';

/** Whether the user's shared alerts and contact channels are there; the user keeps them. */
export const sharedAlerts = question('sharedAlerts', async () => {
  const user = inject('userService').getUser();
  await Promise.all([user.fetchEventProfiles(), user.fetchCommunicationChannels()]);
  return true;
});
