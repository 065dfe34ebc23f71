/*
 * Builds what the open site's device list offers: categories, status filters, sort orders and
 * groups. Labels are translated during the call, so a caller that keeps the result has to build it
 * anew when `hasDelays` or `isPast` changes.
 */
import '../devices.texts';
import { inject } from '@/platform/injector';
import {
  type DeviceStatusFilter,
  defaultCategoryCodes,
  getGroupChoices,
  getSortChoices,
} from '../listChoices';
import { translate } from '../row/row.texts';
import type { ListChoices } from './listAddress';

export const getStatusFilters = (isPast: boolean): DeviceStatusFilter[] => [
  {
    value: 'offline',
    label: translate('KIT.OFFLINE'),
    // Compares strictly: a device whose `isOnline` is neither true nor false passes neither
    // filter.
    filterFn: ({ isOnline }) => isOnline === false,
  },
  {
    value: 'online',
    label: translate(isPast ? 'KIT.WAS_ONLINE' : 'KIT.ONLINE'),
    filterFn: ({ isOnline }) => isOnline === true,
  },
];

/** All that can be chosen for the open site's device list; filters speak like the rows below them. */
export const getSiteChoices = (hasDelays: boolean, isPast: boolean): ListChoices => ({
  categories: inject('categoryService').getCategories(defaultCategoryCodes),
  statusFilters: getStatusFilters(isPast),
  sortChoices: [
    ...getSortChoices(),
    ...(hasDelays ? [{ property: 'rtd.latest_median', name: translate('DEVICE.LIST.DELAY') }] : []),
  ],
  groupChoices: getGroupChoices(),
});
