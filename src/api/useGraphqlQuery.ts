import { useEffect, useState } from 'react';
import { runAfter } from '@/platform/lifetime';
import { queryAt } from './graphql';

interface QueryOptions {
  variables?: Record<string, unknown>;
  /** The door of the service that takes the query. */
  endpoint?: string;
  opName?: string;
  /** Milliseconds in which a newer question takes the place of this one. */
  debounce?: number;
  /** The query is sent again when one of these changes. */
  deps?: readonly unknown[];
}

interface QueryState<Data> {
  /** Until the first answer. */
  loading?: boolean;
  /** Until each answer. */
  isLoading?: boolean;
  error?: unknown;
  data?: Data | null;
}

/** Asks the service whenever the question changes; only the answer to the latest one counts. */
export function useGraphqlQuery<Data>(
  query: string,
  { variables, endpoint = 'graphql', opName, debounce = 0, deps = [] }: QueryOptions = {},
): QueryState<Data> {
  const [state, setState] = useState<QueryState<Data>>({ loading: true });
  // By content: a screen may write its variables anew each time it draws.
  const question = JSON.stringify([variables, ...deps]);

  useEffect(() => {
    const [asked] = JSON.parse(question);
    const latest = new AbortController();
    const lifetime = latest.signal;
    const settle = (outcome: QueryState<Data>) => {
      if (!lifetime.aborted) setState({ ...outcome, isLoading: false });
    };
    const ask = async () => {
      try {
        const options = { query, variables: asked, fetchPolicy: 'no-cache', lifetime } as const;
        const { data } = await queryAt(endpoint)<Data>(options, opName);
        settle({ data, error: null });
      } catch (error) {
        settle({ data: null, error });
      }
    };
    setState((current) => ({ ...current, isLoading: true }));
    if (debounce > 0) runAfter(debounce, ask, lifetime);
    else ask();
    return () => latest.abort();
  }, [query, question, endpoint, opName, debounce]);

  return state;
}
