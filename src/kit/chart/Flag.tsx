/*
 * Draws the label beside the pointer's line: the time, the values of the datasets that show, and a
 * note if there is one. Datasets without a value at this index are left out, while a zero is kept.
 */
import { formatInTimezone } from '@/platform/dates';
import { classNames } from '../htmlEnhancer';
import { type TimeSeriesData, type TimeSeriesOptions, valueText } from './timeSeriesData';

interface FlagProps extends TimeSeriesOptions {
  data: TimeSeriesData;
  shown: readonly boolean[];
  index: number;
  /** Where the line of the pointer stands, as a share of the width. */
  left: number;
  withValues: boolean;
}

/** The time under the pointer, and the values there. */
export function Flag({ data, shown, index, left, withValues, ...options }: FlagProps) {
  const { timezone } = options;
  // Labels are in seconds and the formatter gets milliseconds. The zone is printed only if one was
  // given.
  const time = formatInTimezone(
    (data.labels[index] ?? 0) * 1000,
    timezone,
    timezone ? 'YYYY MMM DD HH:mm (z)' : 'YYYY MMM DD HH:mm',
  );
  // The flag opens towards the wider side: at 0.75 it is fixed 25% from the right and may take up
  // 75% of the width.
  const isRight = left > 0.5;
  const share = (part: number) => `${part * 100}%`;
  return (
    <div
      className={classNames('tvx-plot__flag', isRight && 'tvx-plot__flag--right')}
      style={{
        maxWidth: share(Math.max(left, 1 - left)),
        ...(isRight ? { right: share(1 - left) } : { left: share(left) }),
      }}
      aria-hidden="true"
    >
      <span>{time}</span>
      {withValues &&
        data.datasets.map(
          (dataset, place) =>
            shown[place] &&
            dataset.data[index] != null && (
              <span key={dataset.label}>
                {dataset.label} <b>{valueText(dataset, index, options)}</b>
              </span>
            ),
        )}
      {data.notes?.[index] && <span>{data.notes[index]}</span>}
    </div>
  );
}
