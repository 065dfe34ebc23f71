/*
 * Adds the uptime of three periods to the `Device` type. The figures are nullable because the one
 * for the device is missing when its site was not watched at all.
 */
import type { SchemaPart } from '../search/schema';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    "In per cent of a period"
    type Uptime {
      "How long the site was online, and the device watched"
      agent: Float
      "How long the device was up meanwhile"
      device: Float
    }

    type UptimePeriods {
      uptime24h: Uptime
      uptime7d: Uptime
      uptime30d: Uptime
    }

    type DeviceStatistics {
      uptime: UptimePeriods
    }

    extend type Device {
      statistics: DeviceStatistics
    }
  `,
};
