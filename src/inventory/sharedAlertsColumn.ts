/*
 * Describes a column whose number and wording both come from the same count, so that they cannot
 * differ.
 */
import { translate } from './columns.texts';
import { alertProfilesFilter } from './filters/alertProfilesFilter';

type Watched = { event_profile_ids?: readonly number[] | null };

/**
 * A list that is null or absent counts as 0.
 */
const countOf = ({ event_profile_ids }: Watched): number => event_profile_ids?.length ?? 0;

/** How many shared alerts watch a site or a device. */
export const sharedAlertsColumn = {
  id: 'alertsProfiles',
  filter: alertProfilesFilter,
  sortFields: ['event_profile_ids'],
  value: countOf,
  text: (row: Watched) => translate('INVENTORY_DASHBOARD.SHARED_ALERTS', { count: countOf(row) }),
  width: 150,
};
