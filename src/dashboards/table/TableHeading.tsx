/*
 * Draws the head of a table: an icon or spinner, the name, and a small line that joins what is
 * watched with the age of the data. `useAge` works out the minutes from `readAt` and a clock of
 * its own, so the age moves on between polls. Parts without a value drop out of the line. After a
 * failed poll the age comes first, followed by the notice that nothing was renewed.
 */
import { type ReactNode, useCallback, useState } from 'react';
import { getIconByCategory } from '@/components/getIconByCategory';
import { useInterval } from '@/components/state/useInterval';
import { classNames } from '@/kit/htmlEnhancer';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { now, ONE_MINUTE } from '@/platform/dates';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { translate } from './table.texts';

interface TableHeadingProps {
  widget: DashboardWidget;
  /** How many sites or devices it watches; absent until the first answer. */
  count: number | undefined;
  hasMore: boolean;
  readAt: number | undefined;
  isLoading: boolean;
  /** The latest poll had no answer. */
  hasFailed: boolean;
  /** Buttons at the far end. */
  children: ReactNode;
}

/** What a table shows, and how old that is. People move the table by it. */
export function TableHeading({
  widget,
  count,
  hasMore,
  readAt,
  isLoading,
  hasFailed,
  children,
}: TableHeadingProps) {
  const { name, custom_filter: filter, entity_name: entityName = 'DEVICE', configuration } = widget;
  const minutes = useAge(readAt);
  // A hidden or nameless filter gives a falsy value, which `filter(Boolean)` removes below, so no
  // separator is left standing alone.
  const filterName = filter && filter.visibility !== 'HIDDEN' && filter.name;
  const monitored = translate('MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.N_MONITORED_ENTITY', {
    entityName,
    entitiesLength: count,
  });
  const watched = hasMore ? translate('MONITORING_TABLE.MORE_THAN', { monitored }) : monitored;
  // Only an undefined count is left out; a count of 0 is still told.
  const details = [count !== undefined && watched, filterName].filter(Boolean).join(' · ');
  const since =
    minutes === 0
      ? translate('MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.LESS_THAN_1_MINUTE_AGO')
      : translate('MONITORING_TABLE.LAST_UPDATE', { count: minutes });
  // `minutes` is 0 without a reading too, so this check keeps "less than a minute ago" from
  // showing before the first answer.
  const age = readAt !== undefined && `${translate('LAST_UPDATE')} ${since}`;
  return (
    <header className="tvx-widget__heading">
      <span className="tvx-widget__icon">
        {isLoading ? (
          <Spinner width={20} />
        ) : (
          <SvgIcon iconName={getIconByCategory(configuration.category)} size={2} />
        )}
      </span>
      <div className="tvx-widget__names">
        <h2 title={name}>{name}</h2>
        <small className={classNames(hasFailed && 'tvx-widget__outdated')}>
          {(hasFailed ? [age, translate('MONITORING_TABLE.NOT_RENEWED'), details] : [details, age])
            .filter(Boolean)
            .join(' | ')}
        </small>
      </div>
      {children}
    </header>
  );
}

/** In whole minutes; it grows by itself. */
function useAge(readAt: number | undefined): number {
  // `now` is handed over uncalled, so React takes the time at mount and not on each render.
  const [time, setTime] = useState(now);
  useInterval(
    useCallback(() => setTime(now()), []),
    ONE_MINUTE,
  );
  // `time` moves only with the interval, so a reading made since the last tick lies ahead of it,
  // and the lower bound turns that negative age into 0. Rounding goes to the nearest minute: 29
  // seconds give 0, 90 seconds give 2.
  return readAt === undefined ? 0 : Math.max(0, Math.round((time - readAt) / ONE_MINUTE));
}
