import type { World } from '../core/records';
import type { Site } from './sites.records';

declare module './sites.records' {
  interface Site {
    /** The collector runs on the maker's own box. */
    is_tarvex_box: boolean;
  }
  interface Licence {
    id?: number;
    /** The machine that the collector may run on. */
    bound_mac_address?: string;
  }
}

const BOOKED = ['security', 'cloud_integration', 'onvif', 'periodic_rtd', 'customer'];
const OF_NEW_COLLECTORS = [
  'vpn',
  'vpn_routing_policy',
  'advanced_alerting',
  'custom_drivers',
  'monitoring_dashboards',
];

/** Older collectors offer less, whatever was booked. */
export const siteFields = (site: Site, { random }: World) => {
  const isNew = site.version.agent !== '5.2.0';
  const offered = [...BOOKED, ...(isNew ? OF_NEW_COLLECTORS : [])];
  return {
    is_tarvex_box: site.platform === 'raspberry' && random(`box of ${site.id}`).chance(0.5),
    licence: { id: site.id + 400_000, bound_mac_address: site.hw_address },
    feature: {
      limit: [
        ...site.feature.limit,
        { name: 'sensors', value: 100 },
        { name: 'external_subnet_limit', value: 5 },
        ...offered.map((name) => ({ name, value: 1 })),
      ],
    },
  };
};
