import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { beforeAsking, withoutWritten } from '@/domain/core/acceptedWrites';
import type { Device } from '@/domain/devices/Device';
import { createDeviceContext } from '@/domain/devices/facts/deviceContext';
import { forEachDevice } from '@/domain/devices/openSite/forEachDevice';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import type { DeviceFilters } from '@/requests/devices/deviceFilters';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { SEARCH_LIMIT } from '../searchLimits';

/** Decides which devices come when there are more than one search brings. */
interface SearchOrder {
  property: 'NAME' | 'LAST_STATUS_CHANGE';
  descending: boolean;
}

type DeviceSearch = ReturnType<typeof createDeviceSearch>;
const searches = new WeakMap<AbortSignal, DeviceSearch>();

/** One for each session, so that the way back to the list does not wait. The selection ends with the screen. */
export function enterDeviceSearch(): DeviceSearch {
  const session = sessionLifetime.signal;
  const search = searches.get(session) ?? createDeviceSearch();
  searches.set(session, search);
  search.deselectOthers([]);
  return search;
}

/**
 * Devices over all sites, which no open site holds. The same device is found as the same object again,
 * so that what was changed here still shows when an older search is repeated.
 */
function createDeviceSearch() {
  const known = new Map<number, Device>();

  const find = question(
    'devicesOfAllSites',
    async (lifetime, searchText: string, filters: DeviceFilters, sorting: SearchOrder) => {
      const asked = beforeAsking();
      // As in the list of a site.
      const { protocol: protocols } = inject('entitiesService').getDefaultDevicePreFilterRules();
      const search = {
        searchText,
        filters: { ...filters, protocols },
        sorting,
        limit: SEARCH_LIMIT,
      };
      const { data } = await graphqlHandler.searchDevices(search, lifetime);
      const { has_more: hasMore } = data.devices;
      const records = soundRecords(data.devices.data, 'The search for devices', ['id', 'agent_id']);
      const context = createDeviceContext();
      const ids: number[] = [];
      forEachDevice(records, (record) => {
        const device = known.get(record.id);
        const news = withoutWritten(record, asked, `device ${record.id}`);
        if (device) device.updateDeviceWith(news, { context });
        else known.set(record.id, inject('deviceFactory').createDevice(record, context));
        ids.push(record.id);
      });
      deselectOthers(ids);
      return { ids, hasMore };
    },
  );

  /** What isn't found any more would be changed unseen. */
  function deselectOthers(ids: readonly number[]): void {
    const found = new Set(ids);
    for (const device of known.values()) if (!found.has(device.id)) device.selected = false;
  }

  return {
    find,
    deselectOthers,
    getDevice: (id: number) => known.get(id),
    forget(ids: readonly number[]) {
      for (const id of ids) known.delete(id);
    },
  };
}
