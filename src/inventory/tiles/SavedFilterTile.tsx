import { useId } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { DropDownButton } from '@/kit/layers/DropDownButton';
import { Radio } from '@/kit/Radio';
import { SvgIcon } from '@/kit/SvgIcon';
import {
  type CustomFilter,
  customFilters,
  type FilteredEntity,
} from '@/requests/search/customFilters';
import { translate } from '../inventory.texts';
import { customFilterFormatter } from '../rules/customFilterFormatter';
import type { Choice } from '../storedView';
import { useNames } from '../useNames';
import { FilterMark, HeaderTile } from './HeaderTile';
import './SavedFilterTile.css';

interface SavedFilterTileProps {
  entity: FilteredEntity;
  chosen: CustomFilter | undefined;
  /** How many rows it finds. */
  count: number | undefined;
  onChoose: (choice?: Choice) => void;
}

/** The saved filter that the table shows, and the others to choose from. */
export function SavedFilterTile({ entity, chosen, count, onChoose }: SavedFilterTileProps) {
  return (
    <DropDownButton
      dropdownWidth="380px"
      forceCloseOnInnerClick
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

interface SavedFilterListProps extends Pick<SavedFilterTileProps, 'entity' | 'onChoose'> {
  chosenId: number | undefined;
  /** Both set by the dropdown. */
  isVisible?: boolean;
  onClick?: () => void;
}

function SavedFilterList({ entity, chosenId, onChoose, isVisible, onClick }: SavedFilterListProps) {
  const name = useId();
  const names = useNames();
  const reply = useAnswer(isVisible ? customFilters() : undefined);
  if (!isVisible) return null;
  const option = (id: number | undefined, text: string, rule?: string) => (
    <label key={id ?? 0} htmlFor={`${name}-${id}`}>
      <Radio
        id={`${name}-${id}`}
        name={name}
        checked={id === chosenId}
        onChange={() => onChoose(id === undefined ? undefined : { savedFilter: id })}
      />
      <span>
        <span>{text}</span>
        {rule && (
          <small title={rule} className="tvx-text-ellipsis">
            {rule}
          </small>
        )}
      </span>
    </label>
  );
  return (
    <fieldset
      aria-label={translate('CUSTOM_FILTERS.HEADER_TILE_TITLE')}
      className="tvx-saved-filters"
      {...{ onClick }}
    >
      {option(undefined, translate('CUSTOM_FILTERS.NONE'))}
      <Loaded reply={reply}>
        {(filters) =>
          filters
            .filter(
              ({ entity_name, visibility }) => entity_name === entity && visibility === 'VISIBLE',
            )
            .map(({ id, name: text, rule_filter }) => {
              const layout = 'FIELD_LABEL_WITH_VALUES';
              const rule = customFilterFormatter({ layout, filters: rule_filter, entity, names });
              return option(id, text, rule.join(', '));
            })
        }
      </Loaded>
    </fieldset>
  );
}
