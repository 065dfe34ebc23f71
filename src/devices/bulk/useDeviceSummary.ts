import { createDeviceContext } from '@/domain/devices/facts/deviceContext';
import type { DeviceNews } from '@/domain/devices/openSite/mergeRecords';
import { inject } from '@/platform/injector';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { summarizeDevices, toDevices } from './deviceSummary';
import { changeSelected, useSelectionSummary } from './useSelectionSummary';

/** For writes that change what a selection has in common. */
export const deviceSummary = { key: ['deviceSummary'] };

const summary = {
  ...deviceSummary,
  async read(ids: number[], lifetime: AbortSignal) {
    const { data } = await graphqlHandler.getDevicesInformation(ids, lifetime);
    const { getDevice } = inject('deviceService');
    // What their customer calls them is known of the open site alone.
    return toDevices(
      data.devices.data.map((record) => ({
        ...record,
        customer_name: getDevice(record.id)?.customer_name ?? null,
      })),
    );
  },
  summarize: summarizeDevices,
};

/** What the selected devices have in common. */
export const useDeviceSummary = (deviceIds: readonly number[]) =>
  useSelectionSummary(deviceIds, summary);

/** What is known of devices by now shows at once in what a selection has in common. */
export function takeInSummary(news: readonly DeviceNews[]): void {
  const byId = new Map(news.map((record) => [record.id, record]));
  const context = createDeviceContext();
  changeSelected(summary, [...byId.keys()], (device) =>
    device.updateDeviceWith(byId.get(device.id) ?? {}, { context }),
  );
}
