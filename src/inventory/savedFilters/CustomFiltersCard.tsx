import { type ReactNode, useId } from 'react';
import { maySaveFilters } from '@/domain/people/userRights';
import { Button } from '@/kit/Button';
import { openLayer } from '@/kit/layers/openLayer';
import { Radio } from '@/kit/Radio';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { CustomFilter } from '@/requests/search/customFilters';
import { FilterEditor } from './FilterEditor';
import { FormattedFields } from './FormattedFields';
import { PreviewEntitiesPopup } from './PreviewEntitiesPopup';
import { translate } from './savedFilters.texts';
import './CustomFiltersCard.css';

interface FilterChoiceProps {
  /** Shared by all lines of the list. */
  list: string;
  name: string;
  isSelected: boolean;
  onChange: () => void;
  /** Below the name. */
  children?: ReactNode;
}

/** A line to choose one of; the whole line is the choice. */
export function FilterChoice({ list, name, isSelected, onChange, children }: FilterChoiceProps) {
  const id = useId();
  return (
    <label htmlFor={id} className="tvx-filter-choice">
      <Radio id={id} name={list} checked={isSelected} onChange={onChange} />
      <span>
        <b>{name}</b>
        {children}
      </span>
    </label>
  );
}

interface CustomFiltersCardProps
  extends Pick<FilterChoiceProps, 'list' | 'isSelected' | 'onChange'> {
  filter: CustomFilter;
  /** With a look at what it matches. */
  showPreview?: boolean;
  /** What it selects is another by now. */
  onEdited?: () => void;
}

/** A saved filter in a list to choose from, with what it selects and the way to change it. */
export function CustomFiltersCard({
  filter,
  showPreview = false,
  onEdited,
  ...choice
}: CustomFiltersCardProps) {
  const { name, entity_name, rule_filter, visibility } = filter;
  const mayEdit = useLive(() => maySaveFilters(inject('userService').getUser()) === true);
  return (
    <div className="tvx-custom-filter">
      <FilterChoice {...choice} name={name}>
        <FormattedFields
          layout="FIELD_LABEL_WITH_VALUES"
          filters={rule_filter}
          entity={entity_name}
        />
      </FilterChoice>
      <div className="tvx-custom-filter__buttons">
        {showPreview && (
          <Button
            type="navigation"
            height="small"
            aria-label={translate('CUSTOM_FILTERS.CARD.PREVIEW.OPEN', { name })}
            onClick={() => openLayer(PreviewEntitiesPopup, { filter })}
          >
            <SvgIcon iconName="visible" size={1} />
          </Button>
        )}
        {mayEdit && visibility !== 'BUILT_IN' && (
          <Button
            type="navigation"
            height="small"
            aria-label={translate('CUSTOM_FILTERS.CARD.EDIT', { name })}
            onClick={() => openLayer(FilterEditor, { customFilter: filter, onSaved: onEdited })}
          >
            <SvgIcon iconName="edit" size={1} />
          </Button>
        )}
      </div>
    </div>
  );
}
