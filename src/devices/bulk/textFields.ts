import type { TextKey } from '@/platform/texts';
import type { DeviceChanges } from '@/requests/devices/deviceRecord';

export interface TextField {
  caption: TextKey;
  /** How it is called when its edits are counted. */
  counted: string;
  toChange: (text: string) => DeviceChanges;
  /** Emptied, it is again what the collector has found, or holds nothing. */
  emptied?: 'DISCOVERED' | 'EMPTY';
}

/** What can be typed for a whole selection of devices. */
export const textFields = {
  name: { caption: 'NAME', counted: 'Name', toChange: (name) => ({ name }) },
  vendor: {
    caption: 'MAKE',
    counted: 'Make',
    toChange: (vendor) => ({ vendor }),
    emptied: 'DISCOVERED',
  },
  model: {
    caption: 'MODEL',
    counted: 'Model',
    toChange: (model) => ({ model }),
    emptied: 'DISCOVERED',
  },
  location: {
    caption: 'LOCATION',
    counted: 'Location',
    toChange: (room) => ({ details: { room } }),
    emptied: 'EMPTY',
  },
  zone: {
    caption: 'ZONE',
    counted: 'Zone',
    toChange: (zone) => ({ details: { zone } }),
    emptied: 'EMPTY',
  },
  serial: {
    caption: 'SERIAL',
    counted: 'Serial Number',
    toChange: (serial) => ({ details: { serial } }),
    emptied: 'DISCOVERED',
  },
} satisfies Record<string, TextField>;
