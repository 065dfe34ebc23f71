import { keptQuestion } from '@/api/question';
import { inject } from '@/platform/injector';

const user = () => inject('userService').getUser();

/** The ids of the user's shared alerts, asked again: a colleague may have changed them. The user keeps them. */
export const sharedAlerts = keptQuestion('sharedAlerts', () => user().fetchEventProfiles(true), {
  kept: () => user().event_profiles?.map(({ id }) => id),
});

/** The same, where it is enough that they came with the sign-in. */
export const knownSharedAlerts = keptQuestion(
  'knownSharedAlerts',
  () => user().fetchEventProfiles(true),
  { kept: () => user().event_profiles?.map(({ id }) => id), isLasting: true },
);

/** The same, with what they watch in a site: a colleague may have taken them off it. */
export const sharedAlertsAt = keptQuestion(
  'sharedAlertsAt',
  async (_lifetime, siteId: number) => {
    const site = inject('agentService').getAgent(siteId);
    await Promise.all([
      user().fetchEventProfiles(true),
      site?.fetchEventProfiles(),
      site?.fetchDeviceEventProfiles(),
    ]);
  },
  { kept: () => user().event_profiles?.map(({ id }) => id) },
);
