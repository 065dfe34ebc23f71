import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import {
  type DeviceStatusFilter,
  defaultCategoryCodes,
  getGroupChoices,
  getSortChoices,
} from '../choices';

const getStatusFilters = (): DeviceStatusFilter[] => [
  {
    value: 'offline',
    label: translate('KIT.OFFLINE'),
    filterFn: ({ isOnline }) => isOnline === false,
  },
  {
    value: 'online',
    label: translate('KIT.ONLINE'),
    filterFn: ({ isOnline }) => isOnline === true,
  },
];

export type SiteChoices = ReturnType<typeof getSiteChoices>;

/** All that can be chosen for the open site's device list. */
export const getSiteChoices = (hasDelays: boolean) => ({
  categories: inject('categoryService').getCategories(defaultCategoryCodes),
  statusFilters: getStatusFilters(),
  sortChoices: [
    ...getSortChoices(),
    ...(hasDelays ? [{ property: 'rtd.latest_median', name: translate('DEVICE.LIST.DELAY') }] : []),
  ],
  groupChoices: getGroupChoices(),
});
