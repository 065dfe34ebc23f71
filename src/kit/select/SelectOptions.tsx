/*
 * Turns the groups of a select into a filtered list of radio rows. The text typed into the search
 * field is kept in lower case without outer blanks, and on each render the groups are reduced to
 * the options whose title matches it. The count of matches goes back to the search field, and the
 * rows get the chosen option and its setter passed through. When nothing is left to list, a hint
 * or a "nothing found" text takes its place.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { isFoundIn } from '@/platform/pastedText';
import { translate } from '../kit.texts';
import { Label } from '../Label';
import { focusChosen } from '../listKeys';
import { SearchInput } from '../SearchInput';
import { optionTitle, optionValue, type SelectGroup, type SelectOption } from './option';
import { Row } from './Row';

interface SelectOptionsProps {
  groups: SelectGroup[];
  defaultOption?: SelectOption | undefined;
  selected?: SelectOption | undefined;
  setSelected: (item: SelectOption) => void;
  filterPlaceholder?: string | undefined;
  /** Stands there until somebody types; only what matches is listed then. */
  searchHint?: string | undefined;
  /**
   * Only a prefix: each group adds its key or title, so one list spans several radio groups of the
   * browser, and the shared selected option is what ties them together.
   */
  name: string;
  'aria-label'?: string | undefined;
}

/** The open list of a select, with a field that filters it. */
export function SelectOptions({
  groups,
  defaultOption,
  filterPlaceholder,
  searchHint,
  'aria-label': label,
  name,
  ...row
}: SelectOptionsProps) {
  const [search, setSearch] = useState('');
  const list = useRef<HTMLDivElement>(null);
  // Runs before the browser paints, so the list first appears with the checked option in view.
  // With a filter the focus is left to the search field, which takes it itself.
  useLayoutEffect(() => {
    list.current?.querySelector(':checked')?.scrollIntoView({ block: 'center' });
    if (list.current && !filterPlaceholder) focusChosen(list.current, 'input');
  }, [filterPlaceholder]);
  // Looks at the unfiltered groups, so the answer stays the same while somebody types.
  const hasIcons = groups.some(({ items }) => items.some(({ iconName }) => iconName));
  const isWaiting = searchHint !== undefined && search === '';
  // The default option becomes a first group without a title and is filtered like the others.
  // Groups are copied but their items are not, which the comparison by identity for isFirst relies
  // on.
  const found = [{ key: 'default', items: defaultOption ? [defaultOption] : [] }, ...groups]
    .map((group) => ({
      ...group,
      items: group.items.filter((item) => isFoundIn(optionTitle(item), search)),
    }))
    .filter(({ items }) => items.length > 0 && !isWaiting);

  return (
    <>
      {filterPlaceholder && (
        <SearchInput
          autoFocus
          debounceTimeout={0}
          placeholder={filterPlaceholder}
          found={found.flatMap(({ items }) => items).length}
          onChange={(text) => setSearch(text.trim().toLowerCase())}
        />
      )}
      <div
        ref={list}
        role="radiogroup"
        aria-label={label}
        className="tvx-options tvx-select__options"
      >
        {found.map((group) => (
          <div key={group.key ?? group.title ?? 'all'}>
            {group.title && (
              <Label size="small" fontStyle="italic" className="tvx-select__group-title">
                {group.title}
              </Label>
            )}
            {group.items.map((item) => (
              <Row
                // Two names may stand for one value.
                key={`${optionValue(item)} ${optionTitle(item)}`}
                // An option may stand in two groups: among the most used ones, and in its place.
                name={`${name}-${group.key ?? group.title}`}
                item={item}
                hasIcons={hasIcons}
                search={search}
                isFirst={item === found[0]?.items[0]}
                {...row}
              />
            ))}
          </div>
        ))}
        {found.length === 0 && (
          <Label color="medium-gray" className="tvx-select__nothing">
            {isWaiting ? searchHint : translate('KIT.NOTHING_FOUND')}
          </Label>
        )}
      </div>
    </>
  );
}
