/*
 * Shows how many devices a section of the report covers, its order and its filters, and lets the
 * user change the latter two. It keeps no state: what it shows is worked out from the section it
 * is given. Each choice becomes a change to the document that goes to the service through save,
 * whether it comes from the sorting popup, a chip or editFilters.
 */
import { write } from '@/api/write';
import { FilterChip } from '@/components/FilterChip';
import { areDevicesUnread } from '@/domain/devices/openSite/areDevicesUnread';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { editFilters } from './editFilters';
import {
  type DocumentChange,
  filterSection,
  type ReportFormat,
  type ReportSection,
  sortOf,
  sortSection,
} from './reportDocument';
import { translate } from './reports.texts';
import { reportsService } from './reportsService';
import {
  countDevices,
  filterByOptions,
  nameIn,
  sortingByOptions,
  valueText,
} from './sectionChoices';
import { sectionName } from './sectionName';

interface DeviceSectionOptionsProps {
  siteId: number;
  format: ReportFormat;
  section: ReportSection;
}

/** Which devices a section of the report tells about, and in what order. */
export function DeviceSectionOptions({ siteId, format, section }: DeviceSectionOptionsProps) {
  const { name, filter = [] } = section;
  // Undefined while the devices are not read yet, and then no number is drawn. Zero is a real
  // answer and has a text of its own.
  const count = useLive(() => (areDevicesUnread() ? undefined : countDevices(section)));
  const sort = sortOf(section);
  const isReverse = sort.order === 'descending';
  const sortName = nameIn(sortingByOptions(), sort.attribute);
  // The one way out for changes here, so each of them fails with the same message.
  const save = (change: DocumentChange) =>
    write(() => reportsService.saveCustomReportFormat(siteId, format, change), {
      failed: 'CUSTOM_REPORTS.NOT_SAVED',
    });

  // The popup speaks of orderBy and reverse, the section of attribute and order. A descending
  // section therefore opens it with reverse set to true, and sortSection takes the popup's terms
  // back into a change.
  function chooseSort() {
    void inject('tvxPopup').sorting({
      title: translate('SORT_BY_SECTION', { section: sectionName(section) }),
      sortingByOptions: sortingByOptions(),
      sortingOptionsSelected: { orderBy: sort.attribute, reverse: isReverse },
      sortingOptionsCallback: ({ orderBy, reverse }) =>
        void save(sortSection(name, orderBy, reverse)),
    });
  }

  return (
    <>
      {count === 0 ? (
        <small className="tvx-report-section__none">{translate('CUSTOM_REPORTS.NO_DEVICE')}</small>
      ) : (
        count && <small>{translate('CUSTOM_REPORTS.DEVICES', { count })}</small>
      )}
      <div className="tvx-report-section__chips">
        <button
          type="button"
          className="tvx-filter-chip"
          aria-label={translate('CUSTOM_REPORTS.SORTED_BY', { name: sortName, isReverse })}
          onClick={chooseSort}
        >
          <SvgIcon iconName={isReverse ? 'sorted-down' : 'sorted-up'} size={1} />
          {sortName}
        </button>
        {filter.map((one) => {
          // Joins name and value, and serves both as the chip's text and in its label for screen
          // readers. The attribute is the key of the chip and all that is passed to clear it, so a
          // section should hold one filter per attribute.
          const text = `${nameIn(filterByOptions(), one.attribute)}: ${valueText(one)}`;
          return (
            <button
              key={one.attribute}
              type="button"
              className="tvx-filter-chip tvx-filter-chip--active"
              aria-label={translate('CUSTOM_REPORTS.CLEAR_FILTER', { name: text })}
              onClick={() => void save(filterSection(name, one.attribute))}
            >
              {text}
              <SvgIcon iconName="close" size={1} />
            </button>
          );
        })}
        <FilterChip isActive={false} onClick={() => void editFilters(section, save)}>
          <SvgIcon iconName="filter" size={1} />
          {translate('CUSTOM_REPORTS.FILTER')}
        </FilterChip>
      </div>
    </>
  );
}
