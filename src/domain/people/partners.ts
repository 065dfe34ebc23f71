import type { Rules } from '../core/matchesRules';

/** A maker whose devices stand out in the application. */
export interface PartnerEntry {
  /** Recognise the maker's devices; the values are written in lower case. */
  filterRules: Rules;
  useAndOperator?: boolean;
  /** Must match as well. */
  secondRules?: Rules;
  secondRulesUseAndOperators?: boolean;
  badge: boolean;
  logo: boolean;
  /** Some of the maker's devices show a picture of their own in place of the logo. */
  customDeviceHeaderImage?: { filterRules: Rules; image: string };
  /** On the site's dashboard, with a list of the maker's devices behind it. */
  tile: false | { title: string; listHeaderImage: string };
}

const shown = { badge: true, logo: true };

export const PARTNERS: Record<string, PartnerEntry> = {
  nuvo: {
    filterRules: { vendor: ['nuvo', 'nuvo technologies', 'legrand', '^legrand '] },
    ...shown,
    tile: { title: 'Nuvo', listHeaderImage: 'nuvo' },
  },
  wyrestorm: {
    filterRules: { vendor: ['^wyrestorm'] },
    ...shown,
    tile: { title: 'WyreStorm', listHeaderImage: 'wyrestorm' },
  },
  liberty_av: {
    filterRules: { vendor: ['^liberty av', 'libav'] },
    ...shown,
    tile: { title: 'Liberty AV', listHeaderImage: 'liberty_av' },
  },
  ruckus: {
    filterRules: { vendor: ['^ruckus'] },
    ...shown,
    customDeviceHeaderImage: { filterRules: { model: ['^zd'] }, image: 'ruckus_zone_director' },
    tile: false,
  },
  meraki: {
    filterRules: { vendor: ['^cisco meraki', '^meraki'] },
    ...shown,
    tile: false,
  },
  honeywell_home: {
    filterRules: { vendor: ['^honeywell'] },
    secondRules: { 'type.identifier': ['heating-cooling', 'security-system'] },
    badge: true,
    logo: false,
    tile: false,
  },
};
