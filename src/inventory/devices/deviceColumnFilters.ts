/*
 * Describes what the filters of four device columns offer: modes, groups of options, and whether
 * the choices have loaded. Some of the callbacks call hooks, so they have to run while a component
 * renders. The ids of groups and names of options must fit what the rules in `deviceRules` write
 * and read.
 */
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../columns.texts';
import { choicesFilter } from '../filters/choicesFilter';
import { ALL_ROWS } from '../filters/filterChoices';
import { useSiteChoices } from '../filters/siteNameFilter';
import { AVAILABLE_INTEGRATIONS } from './deviceRules';
import { availableSensors } from './sensorsRule';

/** By the sites of the devices, or by how these are. */
export const deviceSiteFilter = choicesFilter(() => ({
  ...useSiteChoices(),
  modes: [
    ALL_ROWS,
    { value: 'Online', label: translate('INVENTORY_DASHBOARD.FILTER.ONLINE') },
    { value: 'Offline', label: translate('INVENTORY_DASHBOARD.FILTER.OFFLINE') },
  ],
}));

export const deviceTypeFilter = choicesFilter(() => {
  // A group without a label shows its name, and a type without an id counts as 0.
  const groups = useLive(() =>
    inject('userTypeService').data.user_groups_types.map(({ id, name, label = name, types }) => ({
      id: String(id),
      title: label,
      options: types.map(({ id = 0, label }) => ({ name: String(id), label, value: id })),
    })),
  );
  // An empty catalogue counts as not loaded yet, since the types come from a live service.
  return { modes: [], groups, isLoaded: groups.length > 0 };
});

export const sensorsFilter = choicesFilter(() => ({
  modes: [
    ALL_ROWS,
    {
      value: 'NO_SENSORS',
      label: translate('INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.FILTER.NO_SENSORS'),
    },
  ],
  groups: [
    {
      id: 'SENSORS',
      title: translate('INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.FILTER.SENSORS_GROUP_TITLE'),
      options: Object.entries(availableSensors).map(([value, label]) => ({
        name: label,
        label,
        value,
      })),
      // The list of sensors is closed while devices without sensors are asked for, and open in the
      // other modes.
      isOpen: (mode) => mode !== 'NO_SENSORS',
    },
  ],
  hasSearch: false,
  isLoaded: true,
}));

/**
 * "statusGroup", "status" and "services" are spelled the same in `setupRule`, and options are
 * named by label there too; a rename on one side alone would break the link between choice and
 * rule.
 */
export const setupIntegrationsFilter = choicesFilter(() => ({
  modes: [
    ALL_ROWS,
    { value: 'LOCKED', label: translate('INVENTORY_DASHBOARD.FILTER.LOCKED') },
    { value: 'UNLOCKED', label: translate('INVENTORY_DASHBOARD.FILTER.UNLOCKED') },
  ],
  modePlace: { group: 'statusGroup', name: 'status' },
  groups: [
    {
      id: 'services',
      title: translate('INVENTORY_DASHBOARD.FILTER.SERVICES'),
      options: AVAILABLE_INTEGRATIONS.map(({ id, label }) => ({ name: label, label, value: id })),
    },
  ],
  hasSearch: false,
  isLoaded: true,
}));
