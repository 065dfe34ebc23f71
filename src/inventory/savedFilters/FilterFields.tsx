import { type KeyboardEvent, useState } from 'react';
import { Button } from '@/kit/Button';
import { isOnTop } from '@/kit/layers/layerStack';
import { SvgIcon } from '@/kit/SvgIcon';
import type { FilteredEntity } from '@/requests/search/customFilters';
import { columnsOf } from '../rules/columnsOf';
import { useNames } from '../useNames';
import {
  columnsIn,
  type RuledColumn,
  type RuleGroups,
  removeField,
  removeValue,
  updateField,
} from './editedRule';
import { FieldDetail } from './FieldDetail';
import { FilterField } from './FilterField';
import { translate } from './savedFilters.texts';
import './FilterFields.css';

export interface DraftField {
  ruleFields: readonly string[];
  next: RuleGroups;
}

interface FilterFieldsProps {
  entity: FilteredEntity;
  value: RuleGroups;
  onChange: (groups: RuleGroups) => void;
  /** The field that is still open; undefined until something is chosen in it. */
  onDraft: (field: DraftField | undefined) => void;
}

/** The list of fields is open in the last place, or the choices of one field in its own. */
type Opened = 'LIST' | { columnId: string; isNew: boolean };

/** What a saved filter selects, field by field. Each column of the table can be used once. */
export function FilterFields({ entity, value: groups, onChange, onDraft }: FilterFieldsProps) {
  const names = useNames();
  const [opened, setOpened] = useState<Opened>();
  function open(next: Opened | undefined) {
    setOpened(next);
    onDraft(undefined);
  }
  const back = () => open(choosing?.isNew ? 'LIST' : undefined);
  /** One step at a time: with the last one the editor around it closes. */
  function onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    if (!opened || !isOnTop(event.currentTarget)) return;
    event.preventDefault();
    back();
  }
  const columns = columnsOf(entity);
  const used = columnsIn(groups, columns);
  const rule = groups.flat();
  const byField = new Map(rule.map((condition) => [condition.field, condition]));
  const choosing = typeof opened === 'object' ? opened : undefined;
  const added = choosing?.isNew && columns.find(({ id }) => id === choosing.columnId);

  const detail = (column: RuledColumn, isNew: boolean) => (
    <FieldDetail
      key={column.id}
      column={column}
      value={isNew ? undefined : column.fromRule(byField, names)}
      onDraft={(next) =>
        onDraft(next.length > 0 ? { ruleFields: column.ruleFields, next } : undefined)
      }
      onBack={back}
      onDone={(next) => {
        onChange(updateField(groups, column.ruleFields, next));
        open(undefined);
      }}
    />
  );
  return (
    <ul
      className="tvx-filter-fields"
      data-testid="custom-filter-configurator-filter-fields"
      onKeyDown={onKeyDown}
    >
      {used.length === 0 && !opened && (
        <li className="tvx-filter-fields__empty">
          <b>{translate('CUSTOM_FILTERS.CONFIGURATOR.FILTER_FIELDS_SECTION.NO_FILTER_TITLE')}</b>
          <small>
            {translate('CUSTOM_FILTERS.CONFIGURATOR.FILTER_FIELDS_SECTION.SECTION_SUBTITLE')}
          </small>
        </li>
      )}
      {used.map((column) =>
        choosing?.columnId === column.id ? (
          <li key={column.id} className="tvx-filter-fields__open">
            <b>{column.label}</b>
            {detail(column, false)}
          </li>
        ) : (
          <FilterField
            key={column.id}
            label={column.label}
            rows={column.rows(rule, names)}
            onRemoveValue={(value) => onChange(removeValue(groups, value))}
            onEdit={() => open({ columnId: column.id, isNew: false })}
            onRemove={() => onChange(removeField(groups, column.ruleFields))}
          />
        ),
      )}
      <li className={opened === 'LIST' || added ? 'tvx-filter-fields__open' : undefined}>
        <Button
          type="navigation"
          variant="positive"
          aria-expanded={opened === 'LIST'}
          leftIcon={<SvgIcon iconName="plus" size={1} />}
          onClick={() => open(opened === 'LIST' ? undefined : 'LIST')}
        >
          {translate('CUSTOM_FILTERS.CONFIGURATOR.SETUP_SECTION.ADD_FILTER_LABEL')}
        </Button>
        {opened === 'LIST' && (
          <div className="tvx-filter-fields__choices">
            {columns
              .filter((column) => !used.includes(column))
              .map(({ id, label }) => (
                <Button
                  key={id}
                  type="option"
                  height="small"
                  onClick={() => open({ columnId: id, isNew: true })}
                >
                  {label}
                </Button>
              ))}
          </div>
        )}
        {added && (
          <>
            <b>{added.label}</b>
            {detail(added, true)}
          </>
        )}
      </li>
    </ul>
  );
}
