/**
 * Holds the types a user can choose for a device, each with its group, its importance and
 * sometimes a grace period. `type` builds an entry from a group key and a label and lets extra
 * values override the defaults. The numbers in USER_TYPES identify a type; `identifier` does not,
 * since 3 and 81 are both "switch".
 */
export interface DeviceType {
  label: string;
  identifier: string;
  /** Devices of this type count as important from the start. */
  vital: boolean;
  group: { id: number; name: string; label: string };
  custom_grace_period?: number;
}

/**
 * The order of the keys matters: a group's id is its position plus one, so a group put in between
 * renumbers those after it.
 */
const GROUPS = {
  'audio-video': 'Audio and video',
  'home-office': 'Home and office',
  network: 'Network',
  'smart-home': 'Smart home',
  mobile: 'Mobile',
  server: 'Server',
  engineering: 'Engineering',
} as const;

type Group = keyof typeof GROUPS;

/**
 * For "network", the third key, the index is 2 and the id 3. `more` is spread last so that it can
 * replace `vital: false`, but its loose type lets a misspelt key through unnoticed.
 */
const type = (group: Group, label: string, identifier: string, more = {}): DeviceType => ({
  label,
  identifier,
  vital: false,
  group: { id: Object.keys(GROUPS).indexOf(group) + 1, name: group, label: GROUPS[group] },
  ...more,
});

/**
 * Shared by many rows; the spread copies its value into each entry, so the entries do not hold
 * this object itself.
 */
const vital = { vital: true };

/** The types that a user can give a device, by type id. */
export const USER_TYPES: Record<number, DeviceType> = {
  1: type('network', 'Generic', 'generic'),
  2: type('network', 'Router', 'router', vital),
  3: type('network', 'Switch', 'switch', vital),
  4: type('network', 'PoE Switch', 'poe-switch', vital),
  5: type('network', 'Access Point', 'wifi', vital),
  6: type('network', 'Firewall', 'firewall', vital),
  7: type('network', 'Modem', 'modem', vital),
  8: type('network', 'Network Equipment', 'network-equipment'),
  10: type('server', 'Server', 'server', vital),
  11: type('server', 'NAS', 'nas', vital),
  12: type('server', 'Virtual Machine', 'virtual-machine'),
  20: type('home-office', 'Desktop PC', 'pc-desktop'),
  21: type('home-office', 'Notebook', 'pc-notebook'),
  22: type('home-office', 'Printer', 'printer-fax'),
  23: type('home-office', 'VoIP Phone', 'voip'),
  24: type('home-office', 'UPS', 'ups', vital),
  30: type('mobile', 'Mobile Phone', 'mobile', { custom_grace_period: 1800 }),
  31: type('mobile', 'Tablet', 'tablet', { custom_grace_period: 1800 }),
  32: type('mobile', 'Wearable', 'wearable', { custom_grace_period: 1800 }),
  40: type('audio-video', 'TV', 'tv'),
  41: type('audio-video', 'AV Receiver', 'audio-video'),
  42: type('audio-video', 'Speaker', 'speaker'),
  43: type('audio-video', 'Media Player', 'media-player'),
  44: type('audio-video', 'Game Console', 'game-console'),
  50: type('smart-home', 'Camera', 'camera'),
  51: type('smart-home', 'Home Automation', 'home-automation'),
  52: type('smart-home', 'Smart Plug', 'smart-power-plug'),
  53: type('smart-home', 'Lighting', 'lighting'),
  54: type('smart-home', 'Sensor', 'sensor'),
  55: type('smart-home', 'Heating and Cooling', 'heating-cooling'),
  56: type('smart-home', 'Security System', 'security-system', vital),
  57: type('smart-home', 'Appliance', 'appliance'),
  60: type('engineering', 'Control System', 'control', vital),
  61: type('engineering', 'Industrial Device', 'industrial'),
  62: type('engineering', 'Healthcare Device', 'healthcare-device'),
  63: type('engineering', 'Custom Device', 'custom-device'),
  81: type('network', 'Unmanaged Switch', 'switch'),
};

/**
 * Type ids, not positions: each has to be a key of USER_TYPES.
 */
export const MOST_USED_TYPES = [2, 3, 5, 20, 21, 22, 30, 50];
