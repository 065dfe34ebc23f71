import { setAlertLevel } from './alertLevel';
import { limitSensors } from './limitSensors';
import type { Site } from './sites.records';

const HOUR = 3600;

/** What only some sites show, by their place in the list; README.md names them. */
const SPECIAL: Record<number, (site: Site, now: () => number) => void> = {
  0: (site) => {
    site.organization_id = 501;
    limitSensors(site, 300);
  },
  2: (site) => {
    site.chat_status = 'WAITING_OPERATOR';
    // As many as it has.
    limitSensors(site, 8);
  },
  3: ({ settings }, now) => {
    setAlertLevel(settings, 'NONE', Math.floor(now() / 1000) + 20 * HOUR, now);
  },
  4: ({ settings }) => {
    settings.broadcast_discovery = false;
  },
  5: (site) => {
    // Its collector is too old for sets of sensors.
    site.capabilities = site.capabilities.filter((one) => !one.endsWith('OVERLAY_DISCOVER'));
  },
  6: (site) => {
    site.keeper = { name: 'minion@sample.test' };
  },
  8: ({ settings }, now) => {
    setAlertLevel(settings, 'NONE', null, now);
  },
};

export const makeSpecial = (site: Site, index: number, now: () => number): void =>
  SPECIAL[index]?.(site, now);
