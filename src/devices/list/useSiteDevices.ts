import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useAddressParams } from '@/components/useAddressParams';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { RootState } from '@/store/store';
import { plainRow } from './deviceGrouping';
import { getSortedDevices, type SiteListOptions } from './getSortedDevices';
import { readAddress, writeAddress } from './siteAddress';
import { getSiteChoices } from './siteChoices';
import { useDelays } from './useDelays';

/** What is chosen for the open site's device list, and the rows that follow from it. */
export function useSiteDevices() {
  const hasDelays = useSelector(({ dashboard }: RootState) => Boolean(dashboard.items.rtd));
  useDelays(hasDelays);
  const choices = useMemo(() => getSiteChoices(hasDelays), [hasDelays]);
  const [address, changeAddress] = useAddressParams();
  const options = readAddress(address, choices);
  const list = useLive(
    () => {
      const { rows, counts } = getSortedDevices(options, choices);
      return { counts, rows: rows.map(plainRow) };
    },
    // Thousands of devices are sorted again only for another question, or when there is news.
    () => [inject('deviceService').data.news, address, hasDelays],
  );
  return {
    ...list,
    choices,
    options,
    hasDelays,
    change: (changes: Partial<SiteListOptions>) =>
      changeAddress(writeAddress({ ...options, ...changes }, choices)),
  };
}
