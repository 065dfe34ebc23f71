/*
 * Builds a filter from the user's event profiles, with a mode for rows that have no alerts.
 * Profiles are held by id, so a renamed one is still found.
 */
import { knownSharedAlerts } from '@/alerts/shared/sharedAlerts';
import { useAnswer } from '@/api/useAnswer';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../columns.texts';
import { CONTENT } from '../rules/chosenRule';
import { NO_ALERTS } from '../rules/profilesRule';
import { choicesFilter } from './choicesFilter';
import { ALL_ROWS, byLabel } from './filterChoices';

/** The shared alerts that watch a site or a device. */
export const alertProfilesFilter = choicesFilter(() => {
  // Only tells whether loading is over; the options come from the user service. Until then, a
  // stored choice is not taken for outdated.
  const { answer } = useAnswer(knownSharedAlerts());
  const options = useLive(() => {
    const profiles = inject('userService').getUser().getEventProfiles() ?? [];
    return profiles.map(({ id, name }) => ({ name, label: name, value: id })).sort(byLabel);
  });
  return {
    modes: [ALL_ROWS, { value: NO_ALERTS, label: translate('INVENTORY_DASHBOARD.NO_ALERTS') }],
    groups: [
      {
        id: CONTENT,
        title: translate('INVENTORY_DASHBOARD.FILTER.SHARED_ALERTS'),
        options,
        // Ticks do not count beside the mode for no alerts.
        isOpen: (mode) => mode !== NO_ALERTS,
      },
    ],
    isLoaded: answer !== undefined,
  };
});
