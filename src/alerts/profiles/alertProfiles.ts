import { question } from '@/api/question';
import { inject } from '@/platform/injector';

/** Asked whenever they are looked at: other windows change them too. The alert service keeps them. */
export const alertProfiles = question('alertProfiles', async (lifetime, siteId: number) => {
  await inject('alertService').getAlerts(siteId, lifetime);
  return true;
});
