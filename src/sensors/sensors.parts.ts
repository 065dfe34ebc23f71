/*
 * Offers the sensor tabs and the TCP section to the device screen, and a section about sensors to
 * the site settings. Each component sits behind a dynamic import, so its code loads when
 * `component` is called, while the labels are imported up front because the tabs name their keys.
 */
import './sensors.labels.texts';
import { showsSensors } from '@/devices/detail/deviceRights';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  deviceTabs: [
    {
      key: 'snmp',
      label: 'SENSORS.SNMP',
      isOffered: showsSensors,
      component: async () => (await import('./snmp/SnmpTab')).SnmpTab,
    },
    {
      key: 'tcp',
      label: 'SENSORS.TCP',
      isOffered: showsSensors,
      component: async () => (await import('./tcp/TcpTab')).TcpTab,
    },
  ],
  deviceSections: [
    {
      id: 'tcp',
      order: 31,
      // A device that was entered by hand has no address where a service could answer.
      isShown: ({ isDummy }) => !isDummy && showsSensors(),
      component: async () => (await import('./tcp/TcpSummary')).TcpSummary,
    },
  ],
  siteSettingSections: [
    {
      id: 'sensors',
      order: 40,
      isBeside: true,
      isShown: showsSensors,
      component: async () => (await import('./budget/SiteSensors')).SiteSensors,
    },
  ],
};
