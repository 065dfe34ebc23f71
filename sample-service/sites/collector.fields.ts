import type { World } from '../core/records';
import type { Site } from './sites.records';

declare module './sites.records' {
  interface Site {
    /** The collector runs on the maker's own box. */
    is_tarvex_box: boolean;
  }
}

const BOOKED = ['security', 'cloud_integration', 'onvif', 'periodic_rtd', 'customer'];
const OF_NEW_COLLECTORS = ['vpn', 'vpn_routing_policy', 'advanced_alerting'];

/** Older collectors offer less, whatever was booked. */
export const siteFields = (site: Site, { random }: World) => {
  const isNew = site.version.agent !== '5.2.0';
  const offered = [...BOOKED, ...(isNew ? OF_NEW_COLLECTORS : [])];
  return {
    is_tarvex_box: site.platform === 'raspberry' && random(`box of ${site.id}`).chance(0.5),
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
