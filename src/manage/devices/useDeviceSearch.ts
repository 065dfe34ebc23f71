import { useEffect, useEffectEvent, useMemo, useReducer, useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { rootScope } from '@/platform/rootScope';
import { buildFilters, type DeviceFilter } from '@/requests/devices/deviceFilters';
import { createDeviceSearch } from './createDeviceSearch';

/** A shorter text would find half of the account. */
export const MIN_CHAR_TO_SEARCH = 3;

/** What the devices of all sites are searched for, and those that were found. */
export function useDeviceSearch(text: string, filters: readonly DeviceFilter[]) {
  const [search] = useState(createDeviceSearch);
  const wanted = text.trim();
  const isEnough = wanted.length >= MIN_CHAR_TO_SEARCH || filters.length > 0;
  const { answer, isLoading, hasFailed, askAgain } = useAnswer(
    isEnough ? search.find(wanted, buildFilters(filters)) : undefined,
    { keepsFormer: true },
  );
  const searchAgain = useEffectEvent(askAgain);
  useEffect(() => rootScope.$on('performManageDeviceSearch', () => searchAgain()), []);

  const [removals, countRemoval] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was removed is found no more
  const devices = useMemo(
    () => answer?.ids.flatMap((id) => search.getDevice(id) ?? []) ?? [],
    [answer, removals, search],
  );

  return {
    devices,
    getDevice: search.getDevice,
    hasMore: answer?.hasMore ?? false,
    isEnough,
    isFirst: isLoading && !answer,
    isLoading,
    hasFailed: hasFailed && !isLoading,
    searchAgain: askAgain,
    /** They are gone from the service. */
    forget(ids: readonly number[]) {
      search.forget(ids);
      countRemoval();
    },
  };
}
