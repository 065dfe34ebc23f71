import { useEffect, useEffectEvent, useMemo, useReducer, useState } from 'react';
import { askAllAgain } from '@/api/sessionAnswers';
import { useAnswer } from '@/api/useAnswer';
import type { SearchedListOptions } from '@/devices/list/listAddress';
import type { DeviceStatusFilter } from '@/devices/listChoices';
import { siteNameOf } from '@/devices/row/siteNameOf';
import { translate } from '@/devices/selection/selection.texts';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { buildFilters } from '@/requests/devices/deviceFilters';
import { isEnoughToSearch } from '../searchLimits';
import { enterDeviceSearch } from './deviceSearch';

/** What the devices of all sites are searched for, and those that were found. */
export function useDeviceSearch({
  searchText,
  searchFilters: filters,
  sortBy,
  sortByReverse: descending,
  activeStatusFilter,
}: SearchedListOptions) {
  const [search] = useState(enterDeviceSearch);
  const wanted = searchText.trim();
  const isEnough = isEnoughToSearch(wanted, filters);
  const isByChange = sortBy.property === 'last_status_change';
  const order = isByChange
    ? ({ property: 'LAST_STATUS_CHANGE', descending } as const)
    : ({ property: 'NAME', descending: sortBy.property === 'name' && descending } as const);
  const { answer, isFormer, isLoading, hasFailed, askAgain } = useAnswer(
    isEnough
      ? search.find(wanted, buildFilters(filters), order, statusOf(activeStatusFilter))
      : undefined,
    { keepsFormer: true },
  );
  const searchAgain = useEffectEvent(askAgain);
  useEffect(() => rootScope.$on('performManageDeviceSearch', () => searchAgain()), []);

  const [removals, countRemoval] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was removed is found no more
  const devices = useMemo(
    () => inOrder(answer?.ids.flatMap((id) => search.getDevice(id) ?? []) ?? [], isByChange),
    [answer, removals, search, isByChange],
  );

  return {
    devices,
    getDevice: search.getDevice,
    hasMore: answer?.hasMore ?? false,
    /** More match than were found, so that nobody can count them. */
    isCut: answer?.isCut ?? false,
    isEnough,
    isFirst: isLoading && !answer,
    isFormer,
    isLoading,
    hasFailed: hasFailed && !isLoading,
    searchAgain: askAgain,
    /** Devices that became one would be taken for what they were until they are found anew. */
    async searchMerged(): Promise<void> {
      const { showLoader, hideLoader } = inject('globalLoaderService');
      showLoader(translate('MERGE_DEVICES.GROUPING'), false);
      await askAllAgain([search.find]);
      hideLoader();
    },
    /** Takes deleted devices off the list without another search. */
    forget(ids: readonly number[]) {
      search.forget(ids);
      countRemoval();
    },
  };
}

const statusOf = (filter: DeviceStatusFilter | undefined) =>
  filter?.value === 'online' || filter?.value === 'offline' ? filter.value : undefined;

/** The list keeps this order within one name, which hundreds of sites may have, and within one day. */
function inOrder(devices: readonly Device[], isByChange: boolean): Device[] {
  const keyOf = (device: Device) =>
    (isByChange ? device.last_status_change : siteNameOf(device)) ?? '';
  return devices.toSorted((a, b) => keyOf(a).localeCompare(keyOf(b)));
}
