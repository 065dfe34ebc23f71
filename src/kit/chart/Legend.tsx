import { type CSSProperties, type ReactNode, useId } from 'react';
import { Checkbox } from '../Checkbox';
import { type ColorName, inkColor } from '../colors';
import { classNames } from '../htmlEnhancer';
import { translate } from './chart.texts';
import type { Dataset } from './timeSeriesData';
import './Legend.css';

/** A dataset of the chart and how it is drawn there. */
interface LegendEntry<Id extends string> extends Pick<Dataset, 'type' | 'isDashed' | 'width'> {
  id: Id;
  label: string;
  color: ColorName;
}

interface LegendProps<Id extends string> {
  allDatasets: readonly LegendEntry<Id>[];
  /** The ids of those that are ticked. */
  selectedDatasets: readonly Id[];
  /** Told which one was pressed; the caller decides what that changes. */
  onChange(dataset: Pick<LegendEntry<Id>, 'id' | 'color' | 'label'>): void;
  isDatasetBroken?: boolean | undefined;
  /** What stands behind each name, by id: mostly the values under the pointer. */
  values?: Readonly<Record<string, ReactNode>> | undefined;
  title?: string | undefined;
  /** Further notes, each a `LegendNote`. */
  children?: ReactNode;
}

/** What the lines of a chart are, each with a tick to switch it off. */
export function Legend<Id extends string>({
  allDatasets,
  selectedDatasets,
  onChange,
  isDatasetBroken = false,
  values,
  title = translate('CHART.SHOW'),
  children,
}: LegendProps<Id>) {
  const legendId = useId();
  return (
    <fieldset className="tvx-legend" data-testid="legend" aria-labelledby={legendId}>
      <span id={legendId} className="tvx-legend__title">
        {title}
      </span>
      {allDatasets.map(({ id, label, color, type, isDashed, width = 2 }) => (
        <span key={id} className="tvx-legend__item">
          <Checkbox
            id={`${legendId}-${id}`}
            data-testid={`datasetFilter-${label}`}
            checked={selectedDatasets.includes(id)}
            onChange={() => onChange({ id, color, label })}
          />
          <label htmlFor={`${legendId}-${id}`} className="tvx-legend__name">
            <span
              className={classNames(
                'tvx-legend__line',
                type === 'bar' && 'tvx-legend__line--bar',
                isDashed && 'tvx-legend__line--dashed',
              )}
              style={{ '--color': inkColor(color), '--width': `${width}px` } as CSSProperties}
            />
            {label}
          </label>
          {values && <b>{values[id]}</b>}
        </span>
      ))}
      {isDatasetBroken && (
        <LegendNote color="dark-gray">{translate('CHART.MISSING_VALUES')}</LegendNote>
      )}
      {children}
    </fieldset>
  );
}

interface LegendNoteProps {
  color: ColorName;
  /** Draws a bar on top of the sample, as outages have it in the chart. */
  hasBar?: boolean;
  children: ReactNode;
}

/** What a tinted stretch of the chart means. */
export function LegendNote({ color, hasBar = false, children }: LegendNoteProps) {
  return (
    <span className="tvx-legend__item">
      <span
        className={classNames('tvx-legend__tint', hasBar && 'tvx-legend__tint--bar')}
        style={{ color: inkColor(color) }}
      />
      {children}
    </span>
  );
}
