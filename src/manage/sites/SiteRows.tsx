/*
 * Lays the column titles over a virtual list whose rows are either group headings or sites, told
 * apart by `isGroup`. The selection is owned by the caller: its ids decide which rows are ticked,
 * and its `select` receives each tick. The width of the area sets the row height, while the width
 * of the window together with a running selection decides whether a press on a name selects or
 * opens.
 */
import { figure } from '@/platform/figures';
import '@/sites/sites.labels.texts';
import { useCallback, useState } from 'react';
import { useMediaQuery } from '@/components/useMediaQuery';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { useOnResize } from '@/kit/useOnResize';
import { isGroup, type ListedSite } from './listSites';
import { SiteRowItem } from './SiteRowItem';
import { SiteTitles, type SiteTitlesProps } from './SiteTitles';
import { translate } from './sites.texts';
import '@/devices/list/DeviceRows.css';

interface SiteRowsProps extends SiteTitlesProps {
  rows: readonly ListedSite[];
  /** What the rows answer. */
  question: string;
  searchText: string;
}

/**
 * The prefix keeps headings and sites apart: a group called 5 has the key "group 5", the site with
 * id 5 has the number 5.
 */
const keyOf = (row: ListedSite) => (isGroup(row) ? `group ${row.group}` : row.id);

/** Where the columns become two lines. */
const NARROW = 600;

/** The sites that were found, in the form of every list of devices. */
export function SiteRows({
  rows,
  options,
  question,
  searchText,
  selection,
  onSort,
}: SiteRowsProps) {
  const { selectedIds, select } = selection;
  // With a finger a whole row is easier to hit than its box.
  const isTouched = useMediaQuery('(max-width: 700px)') && selectedIds.length > 0;
  // Measured on the area itself and not on the window, since other things may take up room beside
  // the list. A width of exactly 600 still counts as narrow.
  const [isNarrow, setNarrow] = useState(false);
  // Kept stable between renders, so `useOnResize` is handed the same callback each time.
  const measure = useCallback((area: Element) => setNarrow(area.clientWidth <= NARROW), []);
  const area = useOnResize<HTMLDivElement>(measure);
  // Applies to site rows; headings are 33 in both layouts. `VirtualRows` learns the heights from
  // these numbers through `heightOf`, so they have to agree with the styles of the rows.
  const height = isNarrow ? 62 : 51;
  return (
    <div ref={area} className="tvx-devices-area tvx-device-rows" data-sorted-by={options.sortBy}>
      <SiteTitles options={options} selection={selection} onSort={onSort} />
      <VirtualRows
        aria-label={translate('SITES.TITLE')}
        rows={rows}
        question={question}
        keyOf={keyOf}
        heightOf={(row) => (isGroup(row) ? 33 : height)}
      >
        {(row) =>
          isGroup(row) ? (
            <h3 className="tvx-device-rows__group">
              {row.group || translate('MANAGE.SITES.NO_KEEPER')}
              <small>{figure(row.count)}</small>
            </h3>
          ) : (
            <SiteRowItem
              site={row}
              searchText={searchText}
              isSelected={selectedIds.includes(row.id)}
              isMultipleSelectionActive={isTouched}
              onSelectedCallback={select}
            />
          )
        }
      </VirtualRows>
    </div>
  );
}
