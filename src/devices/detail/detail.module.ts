/*
 * Registers the addresses of a device, which share one page whose screen is loaded on demand. The
 * import of the labels is there for its effect alone: it registers the text that `title` names.
 */
import './detail.labels.texts';
import type { Transition } from '@uirouter/core';
import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

/** Every address of a device leads to the same page. */
const page = {
  title: 'DEVICE.DETAILS.DEVICE_DETAILS',
  hasOwnHeader: true,
  scroll: false,
  component: async () => (await import('./DeviceScreen')).DeviceScreen,
  access: { isEntry: true },
} as const;

/** Leads to one card of that page, by the id of its section. */
const leadingTo = (card: string) => ({
  ...page,
  // `tab` and `card` stand after the spread and so win over those of the address, while
  // `device_id` passes through: `/device/7/matrix-network` ends at `app.agent.detail` with device
  // 7 and the card `matrix-ports`.
  redirectTo: (transition: Transition) => ({
    state: 'app.agent.detail',
    params: { ...transition.params(), tab: '', card },
  }),
});

export const feature: Feature = {
  name: 'device-detail',
  states: [
    {
      name: 'app.agent.detail',
      url: '/device/:device_id?tab&port&card',
      params: { tab: inAddress, port: inAddress, card: inAddress },
      ...page,
    },
    {
      name: 'app.agent.detail.dummy',
      url: '/by-hand',
      ...page,
    },
    {
      name: 'app.agent.detail.basic',
      url: '/basic',
      ...page,
    },
    {
      name: 'app.agent.detail.wyrestorm_network_configuration',
      url: '/matrix-network',
      ...leadingTo('matrix-ports'),
    },
    {
      name: 'app.agent.detail.wyrestorm_tx_rx_network_configuration',
      url: '/endpoint-network',
      ...leadingTo('matrix-endpoint-network'),
    },
  ],
};
