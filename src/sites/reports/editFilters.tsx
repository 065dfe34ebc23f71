/*
 * Lets a person set several filters of a section in one go, moving between the list of filters and
 * the popup for a value. `filters` is what the list shows, and `chosen` gathers what is still to
 * be saved.
 */
import { translate as translateKit } from '@/kit/kit.texts';
import { inject } from '@/platform/injector';
import { chooseFilterValue } from './chooseFilterValue';
import { FilterOptions } from './FilterOptions';
import {
  type DocumentChange,
  filterSection,
  type ReportFilter,
  type ReportSection,
  withFilter,
} from './reportDocument';
import { translate } from './reports.texts';
import { sectionName } from './sectionName';

/**
 * From the list of filters to the values of one, and back, until the person is done. Only then it is
 * saved; what is cleared is saved at once.
 */
export async function editFilters(
  section: ReportSection,
  save: (change: DocumentChange) => Promise<boolean>,
): Promise<void> {
  let filters = section.filter ?? [];
  const chosen = new Map<string, string>();

  // Also forgets a value chosen in this round, or the save at the end would bring the cleared
  // filter back.
  function clear(property: string) {
    filters = withFilter(filters, property, undefined);
    chosen.delete(property);
    void save(filterSection(section.name, property));
  }

  for (;;) {
    const property = await chooseFilter(section, filters, clear);
    if (!property) break;
    const known = filters.find(({ attribute }) => attribute === property)?.value;
    const value = await chooseFilterValue(section, property, known);
    // Closing the value popup, an empty text or the same value leads back to the list without
    // noting a change.
    if (!value || value === known) continue;
    filters = withFilter(filters, property, value);
    chosen.set(property, value);
  }
  // After clearing alone there is nothing left to save.
  if (chosen.size === 0) return;
  // The choices are replayed on the document that `save` passes in, not on the section shown at
  // the start, so changes made elsewhere meanwhile are kept.
  await save((document) =>
    [...chosen].reduce(
      (changed, [property, value]) => filterSection(section.name, property, value)(changed),
      document,
    ),
  );
}

async function chooseFilter(
  section: ReportSection,
  filters: readonly ReportFilter[],
  onClear: (property: string) => void,
): Promise<string | undefined> {
  let chosen: string | undefined;
  await inject('tvxPopup').alert({
    type: 'control',
    title: translate('FILTER_BY_SECTION', { section: sectionName(section) }),
    okText: translateKit('DONE'),
    okType: 'positive',
    contentTemplate: ({ closeCurrentPopup }) => (
      <FilterOptions
        filters={filters}
        onClear={onClear}
        onChoose={(property) => {
          // Set before closing, because closing lets the awaiting code go on. Leaving by the
          // button gives undefined, which ends the loop.
          chosen = property;
          closeCurrentPopup();
        }}
      />
    ),
  });
  return chosen;
}
