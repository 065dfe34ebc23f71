import { createSelector } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { translate } from '../columns.texts';
import { CONTENT } from '../rules/chosenRule';
import { choicesFilter } from './choicesFilter';
import { byLabel, type FilterChoices } from './filterChoices';

/** By id: "Head office (Meridian Law)" where there are several of that name. */
const selectSiteLabels = createSelector([agentsSelectors.selectAll], (sites) => {
  const known = new Set<string>();
  const repeated = new Set<string>();
  for (const { displayName } of sites) (known.has(displayName) ? repeated : known).add(displayName);
  return Object.fromEntries(
    sites.map(({ id, displayName, organization }) => [
      id,
      organization && repeated.has(displayName)
        ? `${displayName} (${organization.name})`
        : displayName,
    ]),
  );
});

/** The sites of the account, to find some of them or what belongs to them. */
export function useSiteChoices(): FilterChoices {
  const labels = useSelector(selectSiteLabels, shallowEqual);
  const options = useMemo(
    () =>
      Object.entries(labels)
        .map(([id, label]) => ({ name: id, label, value: id }))
        .sort(byLabel),
    [labels],
  );
  return {
    modes: [],
    groups: [{ id: CONTENT, title: translate('INVENTORY_DASHBOARD.FILTER.SITES'), options }],
    // Saved filters may go on naming a site that is gone.
    isLoaded: false,
  };
}

export const siteNameFilter = choicesFilter(useSiteChoices);
