/*
 * Declares two pages of a site, its device list and its ignored devices, with their addresses,
 * parameters and titles. The labels are imported for their effect alone, so that the title keys
 * are known without loading a page.
 */
import './devices.labels.texts';
import { inAddress, listInAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

/**
 * The spread comes first, so `value` and `type` replace what `inAddress` may set: a switch that
 * the address doesn't name is off.
 */
const switchInAddress = { ...inAddress, value: false, type: 'bool' };

export const feature: Feature = {
  name: 'devices',
  states: [
    {
      name: 'app.agent.devices',
      url: '/devices?display_vital&display_offline&display_online&search&filter&category&status&sort&group',
      params: {
        display_vital: switchInAddress,
        display_offline: switchInAddress,
        display_online: switchInAddress,
        search: inAddress,
        filter: listInAddress,
        category: inAddress,
        status: inAddress,
        sort: inAddress,
        group: inAddress,
      },
      title: 'DEVICES',
      scroll: false,
      // The import runs only when this function is called, which keeps the list out of what the
      // routes load.
      component: async () => (await import('./list/SiteDevices')).SiteDevices,
      access: { isEntry: true },
    },
    {
      name: 'app.agent.device_blacklist',
      siteTab: 'app.agent.devices',
      url: '/ignored-devices',
      title: 'DEVICE.IGNORED.TITLE',
      scroll: false,
      component: async () => (await import('./ignored/IgnoredDevices')).IgnoredDevices,
      access: { isEntry: true },
    },
  ],
};
