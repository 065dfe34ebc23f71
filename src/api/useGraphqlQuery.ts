import { runAfter } from '@/platform/lifetime';
import { queryAt } from './graphql';
import { question } from './question';
import { useAnswer } from './useAnswer';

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
  /** True until the first answer is there. */
  loading?: boolean;
  /** True whenever an answer is on its way. */
  isLoading?: boolean;
  error?: unknown;
  data?: Data | null;
}

const graphqlAnswer = question(
  'graphqlAnswer',
  async (
    lifetime,
    endpoint: string,
    query: string,
    { variables, opName, debounce = 0 }: QueryOptions,
  ): Promise<unknown> => {
    if (debounce) await new Promise<void>((resolve) => runAfter(debounce, resolve, lifetime));
    const options = { query, variables, fetchPolicy: 'no-cache', lifetime } as const;
    return (await queryAt(endpoint)(options, opName)).data;
  },
);

/** For screens whose columns decide what they ask for; all others declare a question of their own. */
export function useGraphqlQuery<Data>(query: string, options: QueryOptions = {}): QueryState<Data> {
  const asked = graphqlAnswer(options.endpoint ?? 'graphql', query, options);
  const { answer, isFormer, isLoading, error } = useAnswer(asked, { keepsFormer: true });
  if (answer === undefined && !error) return { loading: true, isLoading };
  return { data: error && !isFormer ? null : (answer as Data), isLoading, error };
}
