/**
 * Holds a fixed table of device categories and hands out the ones a caller asks for by code. Each
 * row joins a label and an icon to a filter, which is a field of the device and the value it must
 * hold; nothing here applies that filter to devices. The declaration makes the service known to
 * the injector's types.
 */
declare module '@/platform/injector' {
  interface Services {
    categoryService: typeof categoryService;
  }
}

/** What a device list can be narrowed to: the devices whose field `key` holds `value`. */
export interface DeviceCategory {
  readonly category_id: number;
  readonly code: string;
  readonly name: string;
  readonly icon: 'icon-device' | 'icon-fav-filled' | 'icon-plug';
  /**
   * False as `key` occurs only in the row 'all', which names no field to compare `value` with.
   */
  readonly filter: { readonly key: CategoryKey | false; readonly value: boolean };
}

type CategoryKey =
  'favourite' | 'vital' | 'plugged_in_power_outlet' | 'is_alerted' | 'isAuthenticated';

const category = (
  category_id: number,
  code: string,
  name: string,
  key: CategoryKey | false,
  value: boolean,
  icon: DeviceCategory['icon'] = 'icon-device',
): DeviceCategory => ({ category_id, code, name, icon, filter: { key, value } });

const CATEGORIES: readonly DeviceCategory[] = [
  category(0, 'all', 'All Devices', false, false),
  category(1, 'favorites', 'Favorites', 'favourite', true, 'icon-fav-filled'),
  category(2, 'important', 'Important', 'vital', true),
  category(3, 'indifferent', 'Not Important', 'vital', false),
  category(4, 'plugged_in', 'Plugged-in', 'plugged_in_power_outlet', true, 'icon-plug'),
  category(5, 'not_plugged', 'Not Plugged', 'plugged_in_power_outlet', false),
  category(6, 'alerted', 'Alerted', 'is_alerted', true),
  category(7, 'not_alerted', 'Not Alerted', 'is_alerted', false),
  category(8, 'locked', 'Locked', 'isAuthenticated', false),
];

/**
 * Codes that match no row are dropped and repeated ones give one row: ['locked', 'all', 'x']
 * yields 'all', then 'locked'.
 */
export const categoryService = {
  CATEGORIES,
  /** In the order of the categories, whatever the order of the codes. */
  getCategories: (codes: readonly string[]): DeviceCategory[] =>
    CATEGORIES.filter(({ code }) => codes.includes(code)),
};
