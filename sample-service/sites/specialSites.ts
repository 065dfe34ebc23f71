import type { Site } from './sites.records';

const HOUR = 3600;

/** What only some sites show, by their place in the list; README.md names them. */
const SPECIAL: Record<number, (site: Site, now: number) => void> = {
  0: (site) => {
    site.organization_id = 501;
  },
  2: (site) => {
    site.chat_status = 'WAITING_OPERATOR';
  },
  3: ({ settings }, now) => {
    settings.alert_level = 'NONE';
    settings.wake_up_timestamp = Math.floor(now / 1000) + 20 * HOUR;
  },
  4: ({ settings }) => {
    settings.broadcast_discovery = false;
  },
  6: (site) => {
    site.keeper = { name: 'minion@sample.test' };
  },
  8: ({ settings }) => {
    settings.alert_level = 'NONE';
  },
};

export const makeSpecial = (site: Site, index: number, now: number): void =>
  SPECIAL[index]?.(site, now);
