/*
 * Offers the ways to sort and group as radio buttons in a drop-down, and tells the screen what was
 * chosen. It holds no order of its own: the current one comes in as sort, afterChoice works out
 * the next one, and onSort hands that on. A changed radio button arrives through choose, a press
 * on the current sort option through chooseAgain.
 */
import type { MouseEvent } from 'react';
import { DropDownButton } from '@/kit/layers/DropDownButton';
import { Group } from '@/kit/multiSelect/Group';
import { RadioItem } from '@/kit/multiSelect/OptionRow';
import { Panel } from '@/kit/multiSelect/Panel';
import type { Selection } from '@/kit/multiSelect/panelState';
import { isNativeApp } from '@/platform/platformDetector';
import { withinSentence } from '@/platform/withinSentence';
import { translate } from '../sites.texts';
import type { SortControls } from './sort';

/** What the sites are sorted and grouped by. */
export function SortMenu({ sort, sortOptions, groupOptions, onSort, afterChoice }: SortControls) {
  const { sortBy, groupBy } = sort;
  // A sortBy that is not among the options gives an empty label, so the button then shows the
  // preposition alone.
  const label = sortOptions.find(({ id }) => id === sortBy)?.label ?? '';

  function choose({ sortBy: by, groupBy: group }: Selection) {
    // The selection is keyed by group and, inside it, by the same name again, just as
    // selectedItems is built below; hence by.sortBy.
    onSort(afterChoice(sort, { sortBy: String(by?.sortBy), groupBy: String(group?.groupBy) }));
  }

  /** A radio button that is chosen already tells of no change. */
  function chooseAgain({ target }: MouseEvent<HTMLElement>) {
    // Clicks bubble up from anything in the group. A click on a label makes the browser send
    // another to its input, so only the input counts, or one press would be told twice. A press on
    // a different option doesn't match sortBy and is left to choose.
    const isPress = target instanceof HTMLInputElement && target.value === sortBy;
    // Both ids go in unchanged, so afterChoice can recognise a repeated choice. What follows from
    // it is up to the screen.
    if (isPress) onSort(afterChoice(sort, { sortBy, groupBy }));
  }

  return (
    <div data-testid="sortMenu">
      <DropDownButton
        type="navigation"
        buttonPlaceholder={`${translate('SITES_EXPLORER.SORT_FIELD_PREPOSITION')} ${withinSentence(label)}`}
        dropdownWidth="240px"
        placement="bottom-end"
        mobilePopupTitle={translate('SORT_BY')}
        forceCloseOnInnerClick
      >
        <Panel
          showFilter={false}
          background={isNativeApp() ? 'light' : 'dark'}
          selectedItems={{ sortBy: { sortBy }, groupBy: { groupBy } }}
          onChange={choose}
        >
          <Group
            id="sortBy"
            title={isNativeApp() ? undefined : translate('SORT_BY')}
            onClick={chooseAgain}
          >
            {choices('sortBy', sortOptions)}
          </Group>
          {groupOptions.length > 1 && (
            <Group id="groupBy" title={translate('SITES_EXPLORER.GROUP_BY.GROUP_BY')}>
              {choices('groupBy', groupOptions)}
            </Group>
          )}
        </Panel>
      </DropDownButton>
    </div>
  );
}

/**
 * The id becomes the value of the radio button, which is what chooseAgain compares with sortBy.
 */
function choices(name: string, options: SortControls['sortOptions']) {
  return options.map(({ id, label }) => (
    <RadioItem
      key={id}
      name={name}
      value={id}
      label={label}
      labelClassName="tvx-sort-menu__option"
    />
  ));
}
