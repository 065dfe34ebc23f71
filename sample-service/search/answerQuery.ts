/*
 * Runs one GraphQL request against the given door, handing its root functions the world and both
 * accounts as their second argument.
 */
import { graphql } from 'graphql';
import type { Context } from 'hono';
import type { World } from '../core/records';
import type { OnUser } from '../core/routes';
import type { Door } from './schema';

interface Question {
  query: string;
  variables?: Record<string, unknown>;
  /** Must be the name of an operation of the document. */
  operationName?: string;
}

export async function answerQuery(c: Context<OnUser>, world: World, door: Door): Promise<Response> {
  const { query, variables, operationName } = await c.req.json<Question>();
  const { me, user } = c.var;
  const answer = await graphql({
    ...door,
    source: query,
    variableValues: variables,
    operationName,
    contextValue: { world, me, user },
  });
  // `data` is absent only when nothing ran, as after a syntax or validation error; errors while
  // running still answer 200.
  return c.json(answer, answer.data === undefined ? 400 : 200);
}
