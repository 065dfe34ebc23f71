import { useMemo } from 'react';
import { useAddressParams } from '@/components/useAddressParams';
import { useIsStateUnknown } from '@/components/useIsStateUnknown';
import { workedOut } from '@/domain/devices/openSite/workedOut';
import { measuresDelays } from '@/domain/sites/siteRights';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { countDevices } from './countDevices';
import { plainRow } from './deviceGrouping';
import { findDevices, getSortedDevices } from './getSortedDevices';
import type { SearchedListOptions } from './listAddress';
import { readAddress, writeAddress } from './siteAddress';
import { getSiteChoices } from './siteChoices';
import { useDelays } from './useDelays';

/** What is chosen for the open site's device list, and the rows that follow from it. */
export function useSiteDevices() {
  const hasDelays = useLive(() => measuresDelays(inject('agentService').getCurrentAgent()));
  useDelays(hasDelays);
  const isPast = useIsStateUnknown();
  const choices = useMemo(() => getSiteChoices(hasDelays, isPast), [hasDelays, isPast]);
  const [address, changeAddress] = useAddressParams();
  const options = readAddress(address, choices);
  const { searchText, searchFilters, activeCategoryId, activeStatusFilter } = options;

  // Thousands of devices are looked through again only when there is news, or for another question:
  // another order asks neither for a new search nor for new counts.
  const { data } = inject('deviceService');
  const asked = [searchText, searchFilters, activeCategoryId, activeStatusFilter?.value];
  const counts = useLive(
    () =>
      workedOut('device counts', asked, () => countDevices(findDevices(options), options, choices)),
    () => [data.revision, ...asked, choices],
  );
  const rows = useLive(
    () => getSortedDevices(options, choices).map(plainRow),
    () => [data.revision, address, choices],
  );
  return {
    rows,
    counts,
    question: JSON.stringify(address),
    choices,
    options,
    hasDelays,
    change: (changes: Partial<SearchedListOptions>) =>
      changeAddress(writeAddress({ ...options, ...changes }, choices)),
  };
}
