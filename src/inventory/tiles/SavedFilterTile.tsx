/*
 * Shows the chosen saved filter with its number of rows, as a header tile that opens a dropdown
 * with the others. The tile holds no choice itself: a press in the list goes up through
 * `onChoose`, and the result comes back as `chosen`. The number is that of the table's own list,
 * since the table is already narrowed by the filter. The list of filters is asked for only while
 * the dropdown is open.
 */
import { useId } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { LearnMore } from '@/components/LearnMore';
import { Loaded } from '@/components/Loaded';
import type { ServedList } from '@/components/table/useServedList';
import { maySaveFilters } from '@/domain/people/userRights';
import { DropDownButton } from '@/kit/layers/DropDownButton';
import { Placeholder } from '@/kit/Placeholder';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { isNativeApp } from '@/platform/platformDetector';
import {
  type CustomFilter,
  customFilters,
  type FilteredEntity,
} from '@/requests/search/customFilters';
import { translate } from '../inventory.texts';
import { CustomFiltersCard, FilterChoice } from '../savedFilters/CustomFiltersCard';
import { translate as translateFilters } from '../savedFilters/savedFilters.texts';
import type { Choice } from '../storedView';
import { FilterMark, HeaderTile } from './HeaderTile';
import './SavedFilterTile.css';

interface SavedFilterTileProps {
  entity: FilteredEntity;
  /**
   * Undefined when no saved filter is on: the tile then shows its general title, without a number,
   * a spinner or the filter mark.
   */
  chosen: CustomFilter | undefined;
  /** Tells how many rows it finds. */
  list: Pick<ServedList<object>, 'count' | 'hasFailed'>;
  /**
   * Called with the id of a saved filter, or with nothing to take the filter away.
   */
  onChoose: (choice?: Choice) => void;
}

/** The saved filter that the table shows, and the others to choose from. */
export function SavedFilterTile({ entity, chosen, list, onChoose }: SavedFilterTileProps) {
  // The text stands in only when there is no count, so a known count stays even if a later search
  // fails, and 0 shows as 0. With neither, a chosen filter shows the spinner.
  const notCounted = list.hasFailed ? translate('INVENTORY_DASHBOARD.NOT_COUNTED') : undefined;
  const count = list.count ?? notCounted;
  return (
    <DropDownButton
      placement="bottom-start"
      dropdownWidth="430px"
      forceCloseOnInnerClick
      mobilePopupTitle={translate('CUSTOM_FILTERS.HEADER_TILE_TITLE')}
      button={
        <HeaderTile
          value={chosen && count}
          title={chosen?.name ?? translate('CUSTOM_FILTERS.HEADER_TILE_TITLE')}
          isLoading={chosen !== undefined && count === undefined}
          isActive={chosen !== undefined}
          // The button around it sets another.
          onClick={() => {}}
        >
          {chosen && <FilterMark />}
          <SvgIcon iconName="arrow-down" size={1} />
        </HeaderTile>
      }
    >
      <SavedFilterList entity={entity} chosenId={chosen?.id} onChoose={onChoose} />
    </DropDownButton>
  );
}

/**
 * The tile passes the first three; the dropdown adds the rest to its child, which is why they are
 * optional here.
 */
interface SavedFilterListProps extends Pick<SavedFilterTileProps, 'entity' | 'onChoose'> {
  chosenId: number | undefined;
  /** Both set by the dropdown. */
  isVisible?: boolean;
  /**
   * Sits on the fieldset, so that a click on anything inside it bubbles up to the dropdown.
   */
  onClick?: () => void;
}

function SavedFilterList({ entity, chosenId, onChoose, isVisible, onClick }: SavedFilterListProps) {
  // One id shared by all choices of this list, "none" included; another list on the page gets a
  // different one.
  const list = useId();
  // Without a question nothing is asked, so a closed dropdown costs no request. The hook has to
  // stay above the early return, because React needs the same hooks in the same order at each
  // render.
  const reply = useAnswer(isVisible ? customFilters() : undefined);
  if (!isVisible) return null;
  const title = translate('CUSTOM_FILTERS.HEADER_TILE_TITLE');
  return (
    <fieldset aria-label={title} className="tvx-saved-filters" {...{ onClick }}>
      <header>
        {/* In the phone application the popup around it has it. */}
        {!isNativeApp() && <b>{title}</b>}
        <small>
          {translateFilters('CUSTOM_FILTERS.DROP_DOWN_MENU.SUB_TITLE', {
            entity: translateFilters(`CUSTOM_FILTERS.ENTITIES.${entity}`),
          })}
        </small>
      </header>
      <Loaded reply={reply}>
        {(filters) => {
          // The question names no entity, so the answer is narrowed here to the visible filters of
          // this table.
          const listed = filters.filter(
            ({ entity_name, visibility }) => entity_name === entity && visibility === 'VISIBLE',
          );
          // Also reached when filters exist but belong to other entities or are hidden. The choice
          // of "none" is then left out too.
          if (listed.length === 0) return <NoCustomFiltersPlaceholder />;
          return (
            <>
              <FilterChoice
                list={list}
                name={translate('CUSTOM_FILTERS.NONE')}
                isSelected={chosenId === undefined}
                onChange={() => onChoose()}
              />
              {listed.map((filter) => (
                <CustomFiltersCard
                  key={filter.id}
                  list={list}
                  filter={filter}
                  isSelected={filter.id === chosenId}
                  onChange={() => onChoose({ savedFilter: filter.id })}
                />
              ))}
            </>
          );
        }}
      </Loaded>
    </fieldset>
  );
}

/**
 * Takes the place of the choices when there are none to list. The hint appears only for those who
 * may save filters.
 */
function NoCustomFiltersPlaceholder() {
  // The comparison makes everything but a plain true count as no, so the hint is either a text or
  // false.
  const maySave = useLive(() => maySaveFilters(inject('userService').getUser()) === true);
  return (
    <Placeholder
      iconName="filter"
      title={translateFilters('CUSTOM_FILTERS.NO_CUSTOM_FILTERS_PLACEHOLDER.TITLE')}
      hint={maySave && translateFilters('CUSTOM_FILTERS.NO_CUSTOM_FILTERS_PLACEHOLDER.SUB_TITLE')}
    >
      <LearnMore address="CUSTOM_FILTERS.NO_CUSTOM_FILTERS_PLACEHOLDER.USER_GUIDE" />
    </Placeholder>
  );
}
