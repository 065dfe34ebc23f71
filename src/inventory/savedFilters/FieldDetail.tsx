import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { Button } from '@/kit/Button';
import { translate as translateKit } from '@/kit/kit.texts';
import { ColumnFilterControl } from '@/kit/table/ColumnFilterControl';
import type { Condition } from '@/requests/search/condition';
import type { RuledColumn } from './editedRule';
import { translate } from './savedFilters.texts';

interface FieldDetailProps {
  column: RuledColumn;
  /** What the column is filtered by; without it the field is being added. */
  value?: unknown;
  /** What would be added now; empty until something is chosen. */
  onDraft: (groups: Condition[][]) => void;
  onBack: () => void;
  onDone: (groups: Condition[][]) => void;
}

/** Chooses what a saved filter says about one column, with the column's own filter. */
export function FieldDetail({ column, value: before, onDraft, onBack, onDone }: FieldDetailProps) {
  const [value, setValue] = useState(before);
  const groups = column.toRule(value);
  const control = useRef<HTMLDivElement>(null);
  useEffect(() => control.current?.querySelector<HTMLElement>('input, button')?.focus(), []);
  const { id, label, filter } = column;

  /** It would send the form around it. */
  function onEnter(event: KeyboardEvent) {
    if (event.key !== 'Enter' || (event.target as Element).tagName !== 'INPUT') return;
    event.preventDefault();
    if (groups.length > 0) onDone(groups);
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the controls inside have the focus
    <div className="tvx-filter-detail" onKeyDown={onEnter}>
      <div ref={control}>
        <ColumnFilterControl
          id={id}
          title={label}
          column={{ id, title: label, filter }}
          rows={[]}
          value={value}
          onChange={(next) => {
            setValue(next);
            onDraft(column.toRule(next));
          }}
          withDropDownButton={false}
        />
      </div>
      <div className="tvx-filter-detail__buttons">
        <Button height="small" onClick={onBack}>
          {translateKit('KIT.BACK')}
        </Button>
        <Button
          height="small"
          variant="dark"
          disabled={groups.length === 0}
          onClick={() => onDone(groups)}
        >
          {translate(
            before === undefined
              ? 'CUSTOM_FILTERS.CONFIGURATOR.FILTER_DETAIL.ADD_FIELD_LABEL'
              : 'CUSTOM_FILTERS.CONFIGURATOR.FILTER_DETAIL.CHANGE',
          )}
        </Button>
      </div>
    </div>
  );
}
