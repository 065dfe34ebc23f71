import { useState } from 'react';
import type { Question } from '@/api/question';
import { type Reply, useAnswer } from '@/api/useAnswer';
import type { ServedList } from '@/components/table/useServedList';

/** What the tiles above a table count: asked for once its rows are there, and again whenever others come. */
export function useCounters<Answer>(
  counters: Question<Answer>,
  { rows, hasFailed }: Pick<ServedList<object>, 'rows' | 'hasFailed'>,
): Reply<Answer> {
  const [isTheirTurn, setTheirTurn] = useState(false);
  // A search that fails says nothing about the counts.
  if (!isTheirTurn && (rows || hasFailed)) setTheirTurn(true);
  return useAnswer(isTheirTurn ? counters : undefined, { since: rows });
}
