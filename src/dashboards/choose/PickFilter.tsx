/*
 * Shows the saved filters of one entity as cards, with a search over their names and a link to
 * make a new one. All saved filters come in one answer and are narrowed down here, so typing sends
 * no request. The component keeps only the search text; the chosen filter belongs to the parent,
 * which hears of it through onChoose.
 */
import { useId, useState } from 'react';
import { renewAnswers } from '@/api/sessionAnswers';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { CustomFiltersCard } from '@/inventory/savedFilters/CustomFiltersCard';
import { NewFilterLink } from '@/inventory/savedFilters/NewFilterLink';
import { Placeholder } from '@/kit/Placeholder';
import { SearchInput } from '@/kit/SearchInput';
import { isFoundIn } from '@/platform/pastedText';
import { type CustomFilter, customFilters } from '@/requests/search/customFilters';
import { translate } from './choose.texts';
import './PickFilter.css';
import type { ChosenFilter } from './chosenFilter';
import { tablesOfFilters } from './tablesOfFilters';

interface PickFilterProps {
  entity: CustomFilter['entity_name'];
  /**
   * Only its id is compared, to mark the card that is selected.
   */
  chosen: ChosenFilter | undefined;
  /**
   * Called for a press on a card and also for a filter that was just made, which is thereby chosen
   * at once.
   */
  onChoose: (filter: CustomFilter) => void;
}

const TEXTS = 'MONITORING_DASHBOARDS.MANAGE_DEVICES.CUSTOM_FILTER_SELECTION';

/** Chooses a saved filter, or makes a new one on the way. */
export function PickFilter({ entity, chosen, onChoose }: PickFilterProps) {
  // One id shared by all cards of this list. useId keeps it different from that of another list on
  // the same page.
  const list = useId();
  const [text, setText] = useState('');
  const reply = useAnswer(customFilters());
  // Blanks at either end do not count, so a search for blanks alone is a search for nothing.
  const wanted = text.trim();
  // Empty until the answer is there; Loaded stands between that state and the placeholder below.
  const all = reply.answer?.filter(({ entity_name }) => entity_name === entity) ?? [];
  // Kept apart from all, since an empty result means something else in each: no filters exist, or
  // none matches.
  const listed = all.filter(({ name }) => isFoundIn(name, wanted));
  // One element for two places, of which only one is rendered at a time.
  const create = <NewFilterLink entity={entity} onSelect={onChoose} />;
  // The placeholder depends on all and not on listed, so a search without a match still shows the
  // line for no result and the link for a new filter. An edit renews the answers of
  // tablesOfFilters, because a table may use a filter that is not the chosen one here.
  return (
    <div className="tvx-pick-filter" data-testid="customFiltersList">
      <SearchInput
        value={text}
        loading={reply.isLoading}
        found={listed.length}
        placeholder={translate(`${TEXTS}.SEARCH_INPUT_PLACEHOLDER`, { count: listed.length })}
        onChange={setText}
      />
      <Loaded reply={reply}>
        {() =>
          all.length === 0 ? (
            <Placeholder
              iconName="filter"
              data-testid="noCustomFiltersAvailablePlaceholder"
              title={translate(`${TEXTS}.NO_AVAILABLE_PLACEHOLDER.MESSAGE`)}
            >
              {create}
            </Placeholder>
          ) : (
            <>
              <div className="tvx-pick-filter__list">
                {listed.map((filter) => (
                  <CustomFiltersCard
                    key={filter.id}
                    list={list}
                    filter={filter}
                    showPreview
                    isSelected={filter.id === chosen?.id}
                    onChange={() => onChoose(filter)}
                    onEdited={() => renewAnswers(tablesOfFilters)}
                  />
                ))}
              </div>
              <NoResultPlaceholder show={listed.length === 0} searchText={text} />
              <div data-testid="addNewCustomFilterPlaceholder">{create}</div>
            </>
          )
        }
      </Loaded>
    </div>
  );
}
