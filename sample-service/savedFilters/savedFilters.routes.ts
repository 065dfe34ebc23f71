/*
 * Lets a user create, change and delete saved filters. The table GIVEN describes the accepted
 * fields for both creating and changing, and ownFilterFor finds the filter for changing and
 * deleting. The handlers work directly on the account's map, so the next search or list sees the
 * result.
 */
import type { Context } from 'hono';
import { isOneOf, isText, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes, OnUser } from '../core/routes';
import { isMatchable } from '../search/refuseOddSearch';
import type { Condition } from '../search/select';
import type { SavedFilter } from './savedFilters.records';

type Given = Omit<SavedFilter, 'id' | 'user_id' | 'creation_time' | 'last_update'>;

/**
 * The leading undefined lets a condition leave out its operation.
 */
const OPERATIONS: readonly unknown[] = [
  undefined,
  'IS_NULL',
  'GREATER_THAN',
  'NOT_GREATER_THAN',
  'MATCH',
];
const isList = Array.isArray;

/**
 * IS_NULL needs no values; with any other operation, or none, there must be a list with at least
 * one.
 */
const isCondition = (condition: Condition): boolean => {
  const { field, values, operation } = condition;
  return (
    typeof field === 'string' &&
    OPERATIONS.includes(operation) &&
    isMatchable(condition) &&
    (operation === 'IS_NULL' || (isList(values) && values.length > 0))
  );
};

/**
 * Object() turns null into an empty object, so taking it apart doesn't throw and the rule is
 * refused as one that selects nothing.
 */
const isRule = (rule: unknown): boolean => {
  // What a rule doesn't say is left out of it.
  const { fields, text_match, ...other } = Object(rule) as SavedFilter['rule_filter'];
  const isSelective = fields !== undefined || text_match !== undefined;
  // Words may be left out, but an empty text or null is refused, even beside good fields.
  const hasWords = text_match === undefined || Boolean(text_match);
  // Both [] and [[]] are refused: the first has no group, the second a group without conditions.
  const areConditions =
    fields === undefined ||
    (isList(fields) &&
      fields.length > 0 &&
      fields.every((group) => group.length > 0 && group.every(isCondition)));
  return isSelective && hasWords && areConditions && Object.keys(other).length === 0;
};

const GIVEN = {
  entity_name: isOneOf('AGENT', 'DEVICE'),
  name: (name: unknown) => typeof name === 'string' && name.trim() !== '',
  visibility: isOneOf('VISIBLE', 'HIDDEN'),
  rule_filter: isRule,
  rule_sort: isList,
  rule_size: (size: unknown) => size === null || Number(size) > 0,
};

/** Selections that people save under a name. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const filtersOf = (c: Context<OnUser>) => world.records.savedFilters.get(c.var.user.id);
  // Looks only among the user's own filters, so an id that exists just for another account is not
  // found. Built-in ones are found but may not be touched.
  const ownFilterFor = (c: Context<OnUser, '/:filter'>): SavedFilter => {
    const filter = filtersOf(c).get(Number(c.req.param('filter')));
    if (!filter) throw notFound('custom filter');
    if (filter.visibility === 'BUILT_IN') throw new Refusal(403, 'BUILT_IN_FILTER');
    return filter;
  };
  const one = '/custom-filter/:filter{[0-9]+}';

  user.post('/custom-filter', async (c) => {
    const given = await c.req.json<Given>();
    refuseNonsense(given, GIVEN);
    // GIVEN also serves changes, so what a new filter can't do without is asked for here.
    if (!given.entity_name || !given.name || !given.visibility || !given.rule_filter) {
      throw new Refusal(400, 'MISSING_FIELD', 'A custom filter needs a name and a rule');
    }
    const id = nextId(filtersOf(c));
    const now = new Date(world.now()).toISOString();
    // The id and the owner come after the spread, so they win over anything in the body.
    filtersOf(c).set(id, {
      ...given,
      id,
      user_id: c.var.user.id,
      rule_sort: given.rule_sort ?? [],
      rule_size: given.rule_size ?? null,
      creation_time: now,
      last_update: now,
    });
    return created(c, id);
  });

  user.put(one, async (c) => {
    const filter = ownFilterFor(c);
    const changes = await c.req.json<SavedFilter>();
    // A client may send back the whole filter it read, but id and user_id have to be the stored
    // ones.
    refuseNonsense(changes, {
      ...GIVEN,
      id: isOneOf(filter.id),
      user_id: isOneOf(filter.user_id),
      creation_time: isText,
      last_update: isText,
    });
    // The stored object itself is changed, and last_update comes last so that the server's time
    // replaces one that was sent.
    Object.assign(filter, changes, { last_update: new Date(world.now()).toISOString() });
    return done(c);
  });

  user.delete(one, (c) => {
    // ownFilterFor throws before delete is reached if the filter is missing or built in.
    filtersOf(c).delete(ownFilterFor(c).id);
    return done(c);
  });
};
