/*
 * Offers the map as a site tab, importing the labels that its key needs.
 */
import './map.labels.texts';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  siteTabs: [{ state: 'app.agent.network_topology', label: 'NETWORK_TOPOLOGY.TITLE' }],
};
