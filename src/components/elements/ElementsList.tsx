import { useState } from 'react';
import { Label } from '@/kit/Label';
import { listKeys } from '@/kit/listKeys';
import { Placeholder } from '@/kit/Placeholder';
import { Spinner } from '@/kit/Spinner';
import type { IconName } from '@/kit/SvgIcon';
import { sameValues } from '@/platform/live';
import { ElementGroupRows, ROW_CONTROL } from './ElementGroupRows';
import type { ElementAction } from './ElementRow';
import type { ElementContent } from './elementContent';
import { type ElementSource, useElementSections } from './useElementSections';
import './ElementsList.css';

interface ElementsListProps extends ElementSource {
  /** How much of a group shows at first. */
  limitTo?: number;
  listTitle?: string;
  /** Above what a search has found. */
  filterTitle?: string;
  hideListTitleWhenEmpty?: boolean;
  emptyListLabel?: string;
  emptyListIcon?: IconName;
  showEmptyListLabel?: boolean;
  displaySpinner?: boolean;
  endOfListLabel?: string;
  onClickEndOfListLabel?: () => void;
  /** With "checkbox" several can be selected. */
  accessoryType?: ElementContent['accessoryType'];
  /** The ids that are selected; a new list replaces the selection. */
  defaultSelectedElements?: readonly number[];
  /** Gets the element that was pressed or, of several, the ids of all that are selected. */
  clickCallback?: (picked: Picked) => void;
}

interface Picked {
  element?: ElementContent;
  /** It is the only one in the list. */
  lastElement?: boolean;
  /** Its place among all that are listed. */
  index?: number;
  /** What its accessory offers. */
  action?: ElementAction | undefined;
  elementsId?: number[];
}

/** The devices, people and other things of a site, to look at or to choose from. */
export function ElementsList({
  limitTo = 50,
  listTitle,
  filterTitle,
  hideListTitleWhenEmpty = false,
  emptyListLabel,
  emptyListIcon = 'search',
  showEmptyListLabel = true,
  displaySpinner = false,
  endOfListLabel,
  onClickEndOfListLabel,
  accessoryType,
  defaultSelectedElements,
  clickCallback,
  ...source
}: ElementsListProps) {
  const sections = useElementSections(source);
  const rows = sections.flatMap(({ groups }) => groups.flatMap((group) => group.rows));
  const isEmpty = rows.length === 0;
  const [given, setGiven] = useState(defaultSelectedElements);
  const [selected, select] = useState<readonly number[]>(defaultSelectedElements ?? []);
  if (!sameValues(given, defaultSelectedElements)) {
    setGiven(defaultSelectedElements);
    if (defaultSelectedElements) select(defaultSelectedElements);
  }

  const { searchText, devicesFilterRules, groupsFilterRules, customObjects } = source;
  const asked = { searchText, devicesFilterRules, groupsFilterRules, customObjects };
  const [listed, setListed] = useState({ asked, version: 0 });
  if (!sameValues(listed.asked, asked)) setListed({ asked, version: listed.version + 1 });

  function onPick(element: ElementContent, action?: ElementAction) {
    const id = Number(element.id);
    if (accessoryType !== 'checkbox') {
      select([id]);
      const index = rows.indexOf(element);
      clickCallback?.({ element, action, index, lastElement: rows.length === 1 });
      return;
    }
    const isSelected = selected.includes(id);
    const elementsId = isSelected ? selected.filter((one) => one !== id) : [...selected, id];
    select(elementsId);
    clickCallback?.({ elementsId: elementsId.toSorted((a, b) => a - b) });
  }

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keys lead from row to row
    <div
      className="tvx-elements"
      aria-busy={displaySpinner}
      onKeyDown={(event) => listKeys(event, ROW_CONTROL)}
    >
      {sections.map(({ isFound, groups }) => (
        <section key={String(isFound)}>
          <Title hidden={groups.length === 0 && (isFound || hideListTitleWhenEmpty)}>
            {isFound ? filterTitle : listTitle}
          </Title>
          {groups.map(({ name, rows }) => (
            <ElementGroupRows
              // What was opened closes for another search, and for other things.
              key={`${listed.version} ${name}`}
              name={name}
              rows={rows}
              limitTo={limitTo}
              accessoryType={accessoryType}
              selected={selected}
              onPick={clickCallback && onPick}
            />
          ))}
        </section>
      ))}
      {displaySpinner && <Spinner />}
      {isEmpty && !displaySpinner && showEmptyListLabel && emptyListLabel && (
        <Placeholder iconName={emptyListIcon} title={emptyListLabel} />
      )}
      {!isEmpty && endOfListLabel && (
        <Label isLink={Boolean(onClickEndOfListLabel)} m="md" onClick={onClickEndOfListLabel}>
          {endOfListLabel}
        </Label>
      )}
    </div>
  );
}

function Title({ hidden, children }: { hidden: boolean; children?: string | undefined }) {
  return hidden || !children ? null : <h3>{children}</h3>;
}
