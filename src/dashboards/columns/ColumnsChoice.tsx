import { useState } from 'react';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { Badge } from '@/kit/Badge';
import { Checkbox } from '@/kit/Checkbox';
import { SearchInput } from '@/kit/SearchInput';
import type { MonitoredEntity, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { translate } from './columns.texts';
import { KnownColumns } from './KnownColumns';
import { AddSnmpValue } from './snmp/AddSnmpValue';
import type { DevicesOfTable } from './watchedDevices';
import './ColumnsChoice.css';

interface ColumnsChoiceProps {
  entity?: MonitoredEntity;
  /** The values that the table can show, besides what is known of every site or device. */
  columns: readonly WidgetColumn[];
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
  devices,
  value,
  onChange,
}: ColumnsChoiceProps) {
  const [search, setSearch] = useState('');
  const isChosen = ({ id }: WidgetColumn) => value.some((column) => column.id === id);
  const ticked = columns.filter(isChosen);
  const wanted = search.toLowerCase();
  const listed = columns.filter(({ label, description = '' }) =>
    [label, description].some((text) => text.toLowerCase().includes(wanted)),
  );
  const toggle = (column: WidgetColumn) =>
    onChange(isChosen(column) ? value.filter(({ id }) => id !== column.id) : [...value, column]);

  return (
    <div className="tvx-columns-choice">
      <KnownColumns entity={entity} besides={columns} value={value} onChange={onChange} />
      {columns.length > 0 && (
        <section>
          <h3>{translate('MODALS.MANAGE_COLUMNS.VALUES')}</h3>
          <SearchInput
            value={search}
            found={listed.length}
            debounceTimeout={0}
            placeholder={translate('MODALS.MANAGE_COLUMNS.SEARCH', { count: columns.length })}
            onChange={setSearch}
          />
          <ul>
            {listed.map((column) => {
              const isTicked = ticked.includes(column);
              const inputId = `radio-select-properties-${column.id}`;
              return (
                <li key={column.id}>
                  <label htmlFor={inputId}>
                    <Checkbox
                      id={inputId}
                      name="selectProperties"
                      checked={isTicked}
                      // A table without any value of its own would tell nothing.
                      disabled={column.is_identifier || (isTicked && ticked.length === 1)}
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
          isEmpty={columns.length === 0}
          value={value}
          onChange={onChange}
        />
      )}
    </div>
  );
}
