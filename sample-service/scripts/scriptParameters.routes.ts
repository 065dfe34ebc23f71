/*
 * Lists, adds, changes and removes the parameters of a script. The routes share parametersOf,
 * which finds the script of the request and gives its stored map, so a change there reaches the
 * next scheduled run through parametersFor. Names stay unique within a script, because
 * parametersFor makes them the keys of one object.
 */
import type { Context } from 'hono';
import { notFound, Refusal } from '../core/refusal';
import { done, nextId } from '../core/resources';
import type { AddRoutes, OnUser } from '../core/routes';
import { lookUp, OF_SCRIPT } from './lookUp';
import { checkParameter } from './parameterRules';
import type { ScriptParameter } from './scripts.records';
import type { NewParameter } from './templates';

const MOST_PARAMETERS = 100;

export const addRoutes: AddRoutes = ({ user, world }) => {
  const { scriptFor } = lookUp(world);
  const parametersOf = (c: Context<OnUser>) => world.records.scriptParameters.get(scriptFor(c));
  const parameterFor = (c: Context<OnUser, '/:parameter'>): ScriptParameter => {
    // The path gives text and the map has numbers as keys.
    const parameter = parametersOf(c).get(Number(c.req.param('parameter')));
    if (!parameter) throw notFound('parameter');
    return parameter;
  };
  const all = `${OF_SCRIPT}/parameter`;
  const one = `${all}/:parameter{[0-9]+}`;

  user.get(all, (c) => c.json({ parameters: [...parametersOf(c).values()] }));
  user.post(all, async (c) => {
    const parameters = parametersOf(c);
    const parameter = checkParameter(await c.req.json<NewParameter>());
    refuseTaken(parameters, parameter);
    // With 99 stored the next one is accepted, with 100 it is refused.
    if (parameters.size >= MOST_PARAMETERS) {
      throw new Refusal(403, 'LIMIT_REACHED', `A script has at most ${MOST_PARAMETERS} parameters`);
    }
    const id = nextId(parameters);
    // The id comes after the spread, so that one sent along cannot replace it.
    parameters.set(id, { ...parameter, id });
    return c.json({ result: id }, 201);
  });
  user.put(one, async (c) => {
    const parameter = parameterFor(c);
    const change = checkParameter(await c.req.json<NewParameter>());
    // Its own id is left out of the comparison, so that it can be saved under the name it has.
    refuseTaken(parametersOf(c), change, parameter.id);
    Object.assign(parameter, change);
    return done(c);
  });
  user.delete(one, (c) => {
    parametersOf(c).delete(parameterFor(c).id);
    return done(c);
  });
};

/** The code finds them by name. */
function refuseTaken(
  all: Map<number, ScriptParameter>,
  { name }: NewParameter,
  ownId?: number,
): void {
  // Upper and lower case differ here. Without ownId, as when adding, all stored ones are compared.
  if ([...all.values()].some((other) => other.name === name && other.id !== ownId)) {
    throw new Refusal(409, 'NAME_TAKEN', `There is a parameter ${name} already`);
  }
}
