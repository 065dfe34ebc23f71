/*
 * Loads the history of one variable for a chosen period and shows it as a chart, a list of
 * changes, or both. The answer is first joined with the value already on the screen, and
 * everything below works on that joined list. Choosing another period changes the request, while
 * the former answer stays visible until the new one arrives.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { classNames } from '@/kit/htmlEnhancer';
import { Placeholder } from '@/kit/Placeholder';
import { Spinner } from '@/kit/Spinner';
import { isNumeric } from '@/kit/values/isNumeric';
import { unitParser } from '@/kit/values/unitParser';
import { momentText } from '@/platform/dates';
import { variableHistory } from '@/requests/variables/variableRequests';
import { ErrorPlaceholder } from '../ErrorPlaceholder';
import { ZoomSelector } from '../ZoomSelector';
import { withLatest } from './historyPoints';
import { VariableChanges } from './VariableChanges';
import { VariableChart } from './VariableChart';
import { translate } from './variables.texts';
import './VariableHistory.css';

/**
 * Everything is optional because `HistoryModalManager` starts with an empty object before anything
 * was asked about.
 */
export interface VariableHistoryProps {
  agentId?: number | undefined;
  variableId?: number | undefined;
  headerTitle?: string | undefined;
  headerSubTitle?: string | undefined;
  columnLabel?: string | undefined;
  variableUnit?: string | null | undefined;
  /** The values are texts, so they are listed and not drawn. */
  variableIsList?: boolean | undefined;
  /**
   * Stands in the header unless the variable is a list. It joins the points only if
   * `latestValueTimestamp` is there too.
   */
  latestValue?: string | number | null | undefined;
  latestValueTimestamp?: string | undefined;
  /**
   * If left out, times are written in the timezone of the site.
   */
  timestampFormatter?: ((timestamp: string) => string) | undefined;
}

/** Periods by their number of days. */
const periods = { 1: '1 day', 7: '1 week', 30: '1 month', 91: '3 months', 365: '1 year' };

/** What a variable is and was: numbers are drawn over time, and each change is listed. */
export function VariableHistory(props: VariableHistoryProps) {
  const { agentId, variableId, columnLabel, variableUnit, variableIsList, latestValue } = props;
  // A text, because it is compared with the keys that `Object.entries` gives for the periods; a
  // number 30 would never equal "30" and no period would be marked.
  const [days, setDays] = useState('30');
  // Stays undefined without a site id, and also while the site is not in the store.
  const timezone = useSelector((state: RootState) =>
    agentId === undefined ? undefined : agentsSelectors.selectById(state, agentId)?.timezone,
  );
  // Nothing is requested until both ids are known. Since the former answer is kept, `points` may
  // still belong to the previous period; `isFormer` tells so and marks the section as busy.
  const { answer, hasFailed, isFormer, askAgain } = useAnswer(
    agentId !== undefined && variableId !== undefined
      ? variableHistory(agentId, variableId, Number(days))
      : undefined,
    { keepsFormer: true },
  );
  // Undefined until there is an answer, which differs from an empty list: the first leads to the
  // spinner or the error, the second to the placeholder. An empty history with a dated latest
  // value yields one point, so the placeholder is not shown then.
  const points = answer && withLatest(answer.points, latestValue, props.latestValueTimestamp);
  // One numeric value is enough for a chart. With "5", "n/a" and "7" the line is drawn and "n/a"
  // becomes a null in it.
  const isDrawn = !variableIsList && points?.some(({ value }) => isNumeric(value));
  const choices = Object.entries(periods).map(([key, name]) => [
    key,
    { name, selected: key === days },
  ]);

  // An error replaces the content only while there are no points. If a later request fails with a
  // former answer still at hand, the old values stay.
  return (
    <section
      aria-label={props.headerTitle ?? columnLabel}
      aria-busy={!points || isFormer}
      className={classNames('tvx-variable-history', !isDrawn && 'tvx-variable-history--texts')}
    >
      <div>
        <header className="tvx-variable-history__head">
          <div>
            <h3>{props.headerTitle ?? columnLabel}</h3>
            {props.headerSubTitle && <p>{props.headerSubTitle}</p>}
          </div>
          {!variableIsList && latestValue != null && (
            <strong>{unitParser(latestValue, variableUnit)}</strong>
          )}
        </header>
        <ZoomSelector zoomSelectors={Object.fromEntries(choices)} onSelectorClicked={setDays} />
        {!points && !hasFailed && <Spinner />}
        <ErrorPlaceholder show={!points && hasFailed} onTryAgainClickCallback={askAgain} />
        {points?.length === 0 && (
          <Placeholder
            iconName="history"
            title={translate('HISTORY_MODAL.EMPTY')}
            hint={translate('HISTORY_MODAL.EMPTY_HINT')}
          />
        )}
        {isDrawn && (
          <VariableChart
            label={columnLabel ?? ''}
            from={answer?.from ?? 0}
            points={points ?? []}
            unit={variableUnit}
            timezone={timezone}
          />
        )}
      </div>
      {points && points.length > 0 && (
        <VariableChanges
          key={days}
          points={points}
          unit={variableUnit}
          timestampFormatter={props.timestampFormatter ?? ((time) => momentText(time, timezone))}
        />
      )}
    </section>
  );
}
