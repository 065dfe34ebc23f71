import { question } from '@/api/question';
import { inject } from '@/platform/injector';

/** The user's shared alerts, asked again: a colleague may have changed them. The user keeps them. */
export const sharedAlerts = question('sharedAlerts', async () => {
  return (await inject('userService').getUser().fetchEventProfiles(true)) ?? [];
});
