import './neighbours.texts';
import type { Parts } from '@/platform/feature';
import { settings } from '@/platform/settings';
import { showsCustomIntegrations } from '../detail/deviceRights';

/** In the names of the tables in which a device keeps what its neighbours tell of themselves. */
const LLDP = '8802';

export const parts: Parts = {
  deviceTabs: [
    {
      key: 'lldp',
      label: 'DEVICE.NEIGHBOURS.TITLE',
      isOffered: (device) =>
        settings.CONFIGURATIONS.ENABLE_LLDP_TAB &&
        Object.keys(device.protocol_details?.snmp ?? {}).some((name) => name.includes(LLDP)) &&
        showsCustomIntegrations(device),
      component: async () => (await import('./Neighbours')).Neighbours,
    },
  ],
};
