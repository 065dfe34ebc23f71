/*
 * Shows order, category and grouping of a device list on three buttons that share one popup.
 * Order, direction and grouping are state of the bar, while the category belongs to the host. A
 * press passes a question to `ask`; once the popup is confirmed, the question's onChange sets the
 * state here or calls the host, and an effect reports a changed order or grouping.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { SvgIcon } from '@/kit/SvgIcon';
import { type GroupChoice, getGroupChoices, getSortChoices, type SortChoice } from '../listChoices';
import { type ChoiceRecord, type NamedOption, OptionChoicePopup } from './OptionChoicePopup';
import { translate } from './options.texts';
import './DeviceListOptionsBar.css';

interface DeviceListOptions {
  sortBy: SortChoice;
  groupBy: GroupChoice;
  reversed: boolean;
}

interface DeviceListOptionsBarProps<Category extends NamedOption> {
  activeCategory: Category | undefined;
  allCategories: readonly Category[];
  setActiveCategory: (category: Category) => void;
  /** Told once at the start, then after each change. */
  onOptionsChange: (options: DeviceListOptions) => void;
}

interface Question<Option extends NamedOption> {
  title: string;
  options: readonly Option[];
  activeFilter: Option | undefined;
  showReversed?: boolean;
  /**
   * Written as a method on purpose: TypeScript compares method parameters loosely, so a question
   * about a narrower option type still fits ChoiceRecord.
   */
  onChange(option: Option, reversed: boolean): void;
}

/**
 * The record before the first press. With no active option in it, confirming could not call
 * onChange.
 */
const closed: ChoiceRecord = {
  popup: false,
  title: '',
  options: [],
  activeFilter: undefined,
  reversed: false,
  showReversed: false,
  onChange() {},
};

/** One line that says how a list of devices is sorted, narrowed and grouped, and changes it. */
export function DeviceListOptionsBar<Category extends NamedOption>({
  activeCategory,
  allCategories,
  setActiveCategory,
  onOptionsChange,
}: DeviceListOptionsBarProps<Category>) {
  const [sortChoices] = useState(() => getSortChoices());
  const [groupChoices] = useState(getGroupChoices);
  // Starts with the first choice of both lists. The casts rely on neither list being empty, as the
  // buttons read `name` from these values.
  const [options, setOptions] = useState(() => ({
    sortBy: sortChoices[0] as SortChoice,
    groupBy: groupChoices[0] as GroupChoice,
    reversed: false,
  }));
  const [openPopup, setOpenPopup] = useState(closed);
  const { sortBy, groupBy, reversed } = options;
  // Without a category from the host the first one is shown and preselected. It stays undefined
  // when there are none.
  const category = activeCategory ?? allCategories[0];

  // Calls the host's latest callback without making it a dependency, so a host that passes a new
  // arrow function on each render is not told each time.
  const report = useEffectEvent(onOptionsChange);
  // Confirming an unchanged choice makes a new `options` object with the same three values, so
  // nothing is reported.
  useEffect(() => report({ sortBy, groupBy, reversed }), [sortBy, groupBy, reversed]);

  // The order of the spread counts: a question may override showReversed, but the direction is the
  // current one and the popup opens in any case.
  const ask = <Option extends NamedOption>(question: Question<Option>) =>
    setOpenPopup({ showReversed: false, ...question, reversed, popup: true });

  return (
    <div className="tvx-options-bar">
      <SvgIcon iconName="group-sort" size={2} color="medium-gray" />
      <button
        type="button"
        onClick={() =>
          ask({
            title: translate('SORT_BY'),
            options: sortChoices,
            activeFilter: sortBy,
            showReversed: true,
            onChange: (chosen, direction) =>
              setOptions({ ...options, sortBy: chosen, reversed: direction }),
          })
        }
      >
        <SvgIcon iconName={reversed ? 'sorting-za' : 'sorting-az'} size={2} />
        {sortBy.name}
      </button>
      <i />
      <span>{translate('FILTER_BY')}:</span>
      <button
        type="button"
        onClick={() =>
          ask({
            title: translate('FILTER_ITEMS'),
            options: allCategories,
            activeFilter: category,
            onChange: setActiveCategory,
          })
        }
      >
        {category?.name}
      </button>
      <i />
      <span>{translate('GROUP_BY')}:</span>
      <button
        type="button"
        onClick={() =>
          ask({
            title: translate('GROUP_BY_TITLE'),
            options: groupChoices,
            activeFilter: groupBy,
            // The direction that comes along is ignored; `options` already holds it.
            onChange: (chosen) => setOptions({ ...options, groupBy: chosen }),
          })
        }
      >
        {groupBy.name}
      </button>
      <OptionChoicePopup openPopup={openPopup} setOpenPopup={setOpenPopup} />
    </div>
  );
}
