/*
 * Draws the sorting options as toggle buttons and reports each click as a complete choice of
 * property and direction. It keeps no state: the mark and the arrow follow `chosen`.
 */
import { classNames } from '../htmlEnhancer';
import { SvgIcon } from '../SvgIcon';
import type { SortingChoice, TvxSortingOptions } from './tvxPopupOptions';
import './SortingList.css';

interface SortingListProps {
  options: TvxSortingOptions['sortingByOptions'];
  chosen: SortingChoice | undefined;
  onChoose(choice: SortingChoice): void;
}

/** Choosing the present order turns it round. */
export function SortingList({ options, chosen, onChoose }: SortingListProps) {
  const isReverse = chosen?.reverse ?? false;
  return (
    <ul className="tvx-sorting-list">
      {options.map(({ property, name }) => {
        // Also decides the next direction: with `reverse` false, the chosen option gives true !==
        // false, so true; another gives false and keeps the present direction.
        const isChosen = property === chosen?.orderBy;
        return (
          <li key={property}>
            <button
              type="button"
              className={classNames(isChosen && 'tvx-sorting-list--chosen')}
              aria-pressed={isChosen}
              onClick={() => onChoose({ orderBy: property, reverse: isChosen !== isReverse })}
            >
              {name}
              {isChosen && <SvgIcon iconName={isReverse ? 'sorting-za' : 'sorting-az'} />}
            </button>
          </li>
        );
      })}
    </ul>
  );
}
