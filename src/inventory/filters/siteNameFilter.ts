import { useMemo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { selectSiteLabels } from '@/domain/sites/siteLabels';
import { translate } from '../columns.texts';
import { CONTENT } from '../rules/chosenRule';
import { translate as translateSaved } from '../savedFilters/savedFilters.texts';
import { choicesFilter } from './choicesFilter';
import { byLabel, type FilterChoices } from './filterChoices';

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
    gone: translateSaved('CUSTOM_FILTERS.CONFIGURATOR.NAMELESS'),
    // Saved filters may go on naming a site that is gone.
    isLoaded: false,
  };
}

export const siteNameFilter = choicesFilter(useSiteChoices);
