/*
 * Lists the changes among the history points, newest first, and lengthens the list by a fixed step
 * with each press of the button.
 */
import { useMemo, useState } from 'react';
import { Button } from '@/kit/Button';
import { translate } from '@/kit/kit.texts';
import type { HistoryPoint } from '@/requests/variables/variableRequests';
import { TimeSeriesList } from '../TimeSeriesList';
import { changesAmong } from './historyPoints';

interface VariableChangesProps {
  points: readonly HistoryPoint[];
  unit: string | null | undefined;
  timestampFormatter: (timestamp: string) => string;
}

const AT_ONCE = 50;

/** The latest changes; the older ones on demand, since a lively value has thousands. */
export function VariableChanges({ points, unit, timestampFormatter }: VariableChangesProps) {
  // New points do not reset this count; `VariableHistory` gives the component a new key for each
  // period, which starts it again at the first 50.
  const [count, setCount] = useState(AT_ONCE);
  // Sorting and comparing covers the whole history, so it is repeated for new points only and not
  // when more entries are shown.
  const changes = useMemo(() => changesAmong(points), [points]);
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, also by keyboard
    <div className="tvx-variable-history__values" tabIndex={0}>
      <TimeSeriesList
        timeSeries={changes.slice(0, count)}
        variableUnit={unit ?? null}
        timestampFormatter={timestampFormatter}
      />
      {count < changes.length && (
        <Button type="navigation" variant="positive" onClick={() => setCount(count + AT_ONCE)}>
          {translate('SHOW_MORE')}
        </Button>
      )}
    </div>
  );
}
