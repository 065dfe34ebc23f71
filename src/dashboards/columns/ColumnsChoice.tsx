import { useState } from 'react';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { Badge } from '@/kit/Badge';
import { Checkbox } from '@/kit/Checkbox';
import { SearchInput } from '@/kit/SearchInput';
import { isFoundIn } from '@/platform/pastedText';
import type { MonitoredEntity, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { builtInColumns } from './builtInColumns';
import { translate } from './columns.texts';
import { KnownColumns } from './KnownColumns';
import { AddSnmpValue } from './snmp/AddSnmpValue';
import type { DevicesOfTable } from './watchedDevices';
import './ColumnsChoice.css';

interface ColumnsChoiceProps {
  entity?: MonitoredEntity;
  /** The values that the table can show, besides what is known of every site or device. */
  columns: readonly WidgetColumn[];
  /** What it showed before. That is listed also where it can't show it any more, to be taken away. */
  former: readonly WidgetColumn[];
  /** Of a table of one's own SNMP values: these can be watched for more. */
  devices?: DevicesOfTable | undefined;
  /** Those that it shows, of both kinds. */
  value: readonly WidgetColumn[];
  onChange: (value: WidgetColumn[]) => void;
}

/** Chooses what a table of a dashboard shows. */
export function ColumnsChoice({
  entity = 'DEVICE',
  columns,
  former,
  devices,
  value,
  onChange,
}: ColumnsChoiceProps) {
  const [search, setSearch] = useState('');
  const isChosen = ({ id }: WidgetColumn) => value.some((column) => column.id === id);
  const ticked = columns.filter(isChosen);
  const known = [...columns, ...builtInColumns(entity).flatMap((group) => group.columns)];
  const all = [...columns, ...former.filter(({ id }) => !known.some((one) => one.id === id))];
  const listed = all.filter(({ label, description = '' }) =>
    [label, description].some((text) => isFoundIn(text, search)),
  );
  const toggle = (column: WidgetColumn) =>
    onChange(isChosen(column) ? value.filter(({ id }) => id !== column.id) : [...value, column]);

  return (
    <div className="tvx-columns-choice">
      <KnownColumns entity={entity} besides={columns} value={value} onChange={onChange} />
      {all.length > 0 && (
        <section>
          <h3>{translate('MODALS.MANAGE_COLUMNS.VALUES')}</h3>
          <SearchInput
            value={search}
            found={listed.length}
            debounceTimeout={0}
            placeholder={translate('MODALS.MANAGE_COLUMNS.SEARCH', { count: all.length })}
            onChange={setSearch}
          />
          <ul>
            {listed.map((column) => {
              const inputId = `radio-select-properties-${column.id}`;
              return (
                <li key={column.id}>
                  <label htmlFor={inputId}>
                    <Checkbox
                      id={inputId}
                      name="selectProperties"
                      checked={isChosen(column)}
                      // A table without any value of its own would tell nothing.
                      disabled={
                        column.is_identifier || (ticked.length === 1 && ticked[0] === column)
                      }
                      onChange={() => toggle(column)}
                    />
                    <span>
                      {column.label}
                      {column.description && <small>{column.description}</small>}
                      {column.tag && <Badge>{column.tag}</Badge>}
                    </span>
                    {column.is_identifier && (
                      <small>{translate('MODALS.MANAGE_COLUMNS.ALWAYS_SHOWN')}</small>
                    )}
                  </label>
                </li>
              );
            })}
          </ul>
          <NoResultPlaceholder show={listed.length === 0} searchText={search} />
        </section>
      )}
      {devices && (
        <AddSnmpValue
          devices={devices}
          isEmpty={all.length === 0}
          value={value}
          onChange={onChange}
        />
      )}
    </div>
  );
}
