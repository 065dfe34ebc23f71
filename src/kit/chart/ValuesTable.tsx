/*
 * Lists the chart's values as a table for screen readers, with a row for each entry of listValues
 * and a column for each dataset. It renders again only when a property is a different object or
 * value, so callers should keep the same data object while nothing changes.
 */
import { memo } from 'react';
import { formatInTimezone } from '@/platform/dates';
import { translate } from './chart.texts';
import { listValues } from './listValues';
import type { TimeSeriesData, TimeSeriesOptions } from './timeSeriesData';

interface ValuesTableProps extends TimeSeriesOptions {
  label: string;
  /**
   * Dataset labels are the keys of the columns, so they have to differ.
   */
  data: TimeSeriesData;
}

/** The chart in numbers, for who can't see it. */
export const ValuesTable = memo(({ label, data, ...options }: ValuesTableProps) => (
  // A table is as wide as its texts, whatever its style says.
  <div className="tvx-only-read">
    <table>
      <caption>{label}</caption>
      <thead>
        <tr>
          <th scope="col">{translate('CHART.FROM')}</th>
          {data.datasets.map((dataset) => (
            <th key={dataset.label} scope="col">
              {dataset.label}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {listValues(data, options).map(({ time, texts }) => (
          <tr key={time}>
            <th scope="row">
              {formatInTimezone(time * 1000, options.timezone, 'YYYY MMM DD HH:mm')}
            </th>
            {texts.map((text, place) => (
              <td key={data.datasets[place]?.label}>{text}</td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  </div>
));
// An arrow function handed straight to memo has no name for the developer tools.
ValuesTable.displayName = 'ValuesTable';
