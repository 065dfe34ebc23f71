import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { beforeAsking, withoutWritten } from '@/domain/core/acceptedWrites';
import type { Device } from '@/domain/devices/Device';
import { createDeviceContext } from '@/domain/devices/facts/deviceContext';
import { forEachDevice } from '@/domain/devices/openSite/forEachDevice';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import type { DeviceFilters } from '@/requests/devices/deviceFilters';
import { deviceKinds } from '@/requests/devices/deviceKinds';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { SEARCH_LIMIT } from '../searchLimits';

/** Decides which devices come when there are more than one search brings. */
interface SearchOrder {
  property: 'NAME' | 'LAST_STATUS_CHANGE';
  descending: boolean;
}

/**
 * A device without an answer is "OFFLINE" before it is "DOWN", and may be silent that long if its type
 * allows it: only the device itself tells which side it is on.
 */
const STATUSES = { online: ['ONLINE', 'OFFLINE'], offline: ['DOWN', 'OFFLINE'] } as const;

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
    async (
      lifetime,
      searchText: string,
      filters: DeviceFilters,
      sorting: SearchOrder,
      status: keyof typeof STATUSES | undefined,
    ) => {
      const asked = beforeAsking();
      // As in the list of a site.
      const { protocol: protocols } = inject('entitiesService').getDefaultDevicePreFilterRules();
      const search = async (narrowed: DeviceFilters = {}) => {
        const wanted = { ...filters, ...narrowed, protocols };
        const { data } = await graphqlHandler.searchDevices(
          { searchText, filters: wanted, sorting, limit: SEARCH_LIMIT },
          lifetime,
        );
        return data.devices;
      };
      const all = await search();
      const isCut = all.has_more;
      // Of thousands the first few hundred say nothing about how many are offline.
      const answers =
        isCut && status
          ? await Promise.all(STATUSES[status].map((one) => search({ status: one })))
          : [all];
      const records = soundRecords(
        answers.flatMap(({ data }) => data),
        'The search for devices',
        ['id', 'agent_id'],
        deviceKinds,
      );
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
      return { ids, isCut, hasMore: answers.some(({ has_more }) => has_more) };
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
