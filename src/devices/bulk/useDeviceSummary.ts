import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { summarizeDevices, toDevices } from './deviceSummary';
import { useSelectionSummary } from './useSelectionSummary';

/** For writes that change what a selection has in common. */
export const deviceSummary = { key: ['deviceSummary'] };

const summary = {
  ...deviceSummary,
  async read(ids: number[], lifetime: AbortSignal) {
    const { data } = await graphqlHandler.getDevicesInformation(ids, lifetime);
    return toDevices(data.devices.data);
  },
  summarize: summarizeDevices,
};

/** What the selected devices have in common. */
export const useDeviceSummary = (deviceIds: readonly number[]) =>
  useSelectionSummary(deviceIds, summary);
