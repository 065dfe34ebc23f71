import { question } from '@/api/question';
import { inject } from '@/platform/injector';

/** They come when a site is opened. Who needs them asks again only when that has failed. */
export const alertProfiles = question('alertProfiles', async (lifetime, siteId: number) => {
  await inject('alertService').getAlerts(siteId, lifetime);
  return true;
});
