import { graphql } from 'graphql';
import type { Context } from 'hono';
import type { World } from '../core/records';
import type { OnUser } from '../core/routes';
import type { Door } from './schema';

interface Question {
  query: string;
  variables?: Record<string, unknown>;
}

/**
 * The operation name of a question is not looked at: clients put labels of their own there, and a
 * document holds one operation.
 */
export async function answerQuery(c: Context<OnUser>, world: World, door: Door): Promise<Response> {
  const { query, variables } = await c.req.json<Question>();
  const { me, user } = c.var;
  const answer = await graphql({
    ...door,
    source: query,
    variableValues: variables,
    contextValue: { world, me, user },
  });
  return c.json(answer, answer.data === undefined ? 400 : 200);
}
