import { keptQuestion } from '@/api/question';
import { inject } from '@/platform/injector';
import { STANDARD_PROFILE } from './alertService';

/** Asked whenever they are looked at: other windows change them too. The alert service keeps them. */
export const alertProfiles = keptQuestion(
  'alertProfiles',
  (lifetime, siteId: number) => inject('alertService').getAlerts(siteId, lifetime),
  {
    kept: () => inject('alertService').getAlertById(STANDARD_PROFILE)?.monitored_devices,
  },
);
