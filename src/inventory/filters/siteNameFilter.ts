import { useMemo } from 'react';
import { translate } from '../columns.texts';
import { CONTENT } from '../rules/chosenRule';
import { useSiteNames } from '../useNames';
import { choicesFilter } from './choicesFilter';
import { byLabel, type FilterChoices } from './filterChoices';

/** The sites of the account, to find some of them or what belongs to them. */
export function useSiteChoices(): FilterChoices {
  const names = useSiteNames();
  const options = useMemo(
    () =>
      Object.entries(names)
        .map(([id, label]) => ({ name: id, label, value: id }))
        .sort(byLabel),
    [names],
  );
  return {
    modes: [],
    groups: [{ id: CONTENT, title: translate('INVENTORY_DASHBOARD.FILTER.SITES'), options }],
    // Saved filters may go on naming a site that is gone.
    isLoaded: false,
  };
}

export const siteNameFilter = choicesFilter(useSiteChoices);
