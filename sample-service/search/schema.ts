import { buildSchema, type GraphQLObjectType, GraphQLSchema } from 'graphql';
import type { Account } from '../accounts/accounts.records';
import type { World } from '../core/records';
import { refuseOddSearch } from './refuseOddSearch';
import type { Selection } from './select';

/** Who asks, and for whose resources. */
export interface Asker {
  world: World;
  me: Account;
  user: Account;
}

type Resolvers = Record<string, (args: never, asker: Asker) => unknown>;

/**
 * What a `*.schema.ts` file exports as `schema`. The types extend the shared ones; only the lists
 * and changes at the root need a function, everything below is read off the plain records.
 */
export interface SchemaPart {
  types: string;
  /** Fields of `Query`, the door that takes named filters. */
  query?: Resolvers;
  /** Fields of `Search`, the door that takes conditions on any field. */
  search?: Resolvers;
  mutation?: Resolvers;
}

export interface Door {
  schema: GraphQLSchema;
  rootValue: Resolvers;
}

const SHARED = /* GraphQL */ `
  type Query
  type Search
  type Mutation

  "A text or a number"
  scalar Value

  enum Operation {
    IS_NULL
    GREATER_THAN
    NOT_GREATER_THAN
    MATCH
  }

  input Condition {
    field: String!
    values: [Value]
    operation: Operation
  }

  enum Direction {
    ASCENDING
    DESCENDING
  }

  "Why one record of a bulk edit did not take the change"
  interface UpdateError {
    "Tells refusals apart where there are several kinds"
    error_code: String
    property: String
    reason: String
  }

  type UpdateResult {
    errors: [UpdateError]
  }

  input SortingFilter {
    field: String!
    direction: Direction
  }
`;

/** One set of types behind both doors. */
export function openDoors(parts: SchemaPart[]): { graphql: Door; search: Door } {
  const schema = buildSchema([SHARED, ...parts.map(({ types }) => types)].join('\n'));
  const search = new GraphQLSchema({
    ...schema.toConfig(),
    query: schema.getType('Search') as GraphQLObjectType,
    mutation: null,
  });
  return {
    graphql: {
      schema,
      rootValue: Object.assign({}, ...parts.flatMap(({ query, mutation }) => [query, mutation])),
    },
    search: {
      schema: search,
      rootValue: Object.assign({}, ...parts.map((part) => searchOnly(part.search ?? {}))),
    },
  };
}

const searchOnly = (resolvers: Resolvers): Resolvers =>
  Object.fromEntries(
    Object.entries(resolvers).map(([name, find]) => [
      name,
      (selection: Selection, asker) => {
        refuseOddSearch(selection);
        return find(selection as never, asker);
      },
    ]),
  );
