import { useEffect, useState } from 'react';
import { logFailure } from '@/api/failure';
import type { DiffRow } from './differences';
import { findDifferences } from './findDifferences';

interface Found {
  texts: readonly [string, string];
  /** Nothing when they are too different, or could not be compared. */
  rows?: readonly DiffRow[] | undefined;
}

/** What differs between two texts; undefined while it is being found out, or without texts. */
export function useDifferences(before?: string, after?: string): Found | undefined {
  const [found, setFound] = useState<Found>();
  useEffect(() => {
    if (before === undefined || after === undefined) return;
    const comparison = new AbortController();
    const tell = (rows?: readonly DiffRow[]) => {
      if (!comparison.signal.aborted) setFound({ texts: [before, after], rows });
    };
    findDifferences(before, after, comparison.signal).then(tell, (error) => {
      if (comparison.signal.aborted) return;
      logFailure('Two texts were not compared', error);
      tell();
    });
    return () => comparison.abort();
  }, [before, after]);
  const isAnswer = found?.texts[0] === before && found?.texts[1] === after;
  return isAnswer ? found : undefined;
}
