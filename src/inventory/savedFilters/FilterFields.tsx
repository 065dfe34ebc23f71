/*
 * Shows the conditions of a rule as a list of columns, and lets people add, change and remove
 * them. The groups of conditions are the state that counts; a choice still being made in an open
 * field is held apart from them as a draft. Every edit goes through `change`, which stores both
 * and gives the parent the groups with the draft merged in. At most one place is open at a time,
 * either the list of fields or the detail of one column, and moving between them drops the draft.
 */
import { type KeyboardEvent, useState } from 'react';
import { Button } from '@/kit/Button';
import { isOnTop } from '@/kit/layers/layerStack';
import { SvgIcon } from '@/kit/SvgIcon';
import type { FilteredEntity } from '@/requests/search/customFilters';
import type { Rule } from '@/requests/search/rule';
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

interface FilterFieldsProps {
  entity: FilteredEntity;
  start: Rule['fields'];
  /** Searched for besides; nobody can change them here. */
  words: string | undefined;
  /** Gets all conditions, with what is chosen in a field that is still open. */
  onChange: (groups: Rule['fields']) => void;
}

/** What is chosen in the field that is open. */
interface DraftField {
  /**
   * All the fields that the open column speaks for; `updateField` replaces their conditions as
   * one.
   */
  ruleFields: readonly string[];
  next: RuleGroups;
}

/** The list of fields is open in the last place, or the choices of one field in its own. */
type Opened = 'LIST' | { columnId: string; isNew: boolean };

/** What a saved filter selects, field by field. Each column of the table can be used once. */
export function FilterFields({ entity, start, words, onChange }: FilterFieldsProps) {
  const names = useNames();
  // `start` counts for the first render only. A later change of that prop doesn't reach the list
  // unless the component is mounted anew.
  const [groups, setGroups] = useState(start);
  const [opened, setOpened] = useState<Opened>();
  const [draft, setDraft] = useState<DraftField>();
  // The state keeps the groups without the draft, while the parent gets them with it. With
  // `status` stored and a draft for `type.id`, the parent hears of both, but `groups` still holds
  // `status` alone. So each new draft is merged into the same stored groups, and leaving the field
  // needs no undoing.
  function change(next: Rule['fields'], open: DraftField | undefined) {
    setGroups(next);
    setDraft(open);
    onChange(open ? updateField(next, open.ruleFields, open.next) : next);
  }
  // Goes to another place and drops the draft, which also tells the parent that it no longer
  // counts. To keep what was chosen, `onDone` hands over the updated groups as `left`; reading
  // `groups` here would still give those from before the update.
  function open(next: Opened | undefined, left = groups) {
    setOpened(next);
    change(left, undefined);
  }
  // From a field that is being added this leads back to the list of fields; from the list, or from
  // a field that the rule had already, it closes what is open. `choosing` is declared further
  // down, which works because this runs only after the render is done.
  const back = () => open(choosing?.isNew ? 'LIST' : undefined);
  /** One step at a time: with the last one the editor around it closes. */
  function onKeyDown(event: KeyboardEvent) {
    // An Escape that something inside the list has handled already must not also close the field
    // around it.
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    // With nothing open here, or with another layer on top, the key is left for others to handle.
    if (!opened || !isOnTop(event.currentTarget)) return;
    event.preventDefault();
    back();
  }
  const columns = columnsOf(entity);
  const used = columnsIn(groups, columns);
  const rule = groups.flat();
  // Here a field has one condition: if two groups name the same field, the later one wins.
  const byField = new Map(rule.map((condition) => [condition.field, condition]));
  const choosing = typeof opened === 'object' ? opened : undefined;
  // Set only while a new column is being chosen. Its detail is drawn in the last place, since
  // `used` doesn't have it until it is done.
  const added = choosing?.isNew && columns.find(({ id }) => id === choosing.columnId);

  // One detail serves both new and existing columns; a new one starts without a value. The key
  // gives each column a detail with state of its own. An empty draft counts as none, so the parent
  // then gets the groups as they are stored, and only `onDone` with nothing chosen takes the
  // column out.
  const detail = (column: RuledColumn, isNew: boolean) => (
    <FieldDetail
      key={column.id}
      column={column}
      value={isNew ? undefined : column.fromRule(byField, names)}
      onDraft={(next) =>
        change(groups, next.length > 0 ? { ruleFields: column.ruleFields, next } : undefined)
      }
      onBack={back}
      onDone={(next) => open(undefined, updateField(groups, column.ruleFields, next))}
    />
  );
  return (
    <ul
      className="tvx-filter-fields"
      data-testid="custom-filter-configurator-filter-fields"
      onKeyDown={onKeyDown}
    >
      {words && (
        <li className="tvx-filter-field-line">
          <span className="tvx-filter-field-line__label">
            {translate('CUSTOM_FILTERS.CONFIGURATOR.WORDS')}
          </span>
          {words}
        </li>
      )}
      {groups.length === 0 && !words && !opened && (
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
            onRemoveValue={(value) => change(removeValue(groups, value), draft)}
            onEdit={() => open({ columnId: column.id, isNew: false })}
            onRemove={() => change(removeField(groups, column.ruleFields), draft)}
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
