/*
 * Lets users keep conditions on values, link them to variables and channels, and ask for an
 * evaluation. What a body says is checked against CONDITIONS, which also supplies the words when a
 * profile is told to others. Links are changed one id at a time through their own routes, so
 * saving a condition leaves them alone. Variables have no company in their path, so access to them
 * is decided through the site they belong to.
 */
import type { Context } from 'hono';
import { notFound, Refusal, refuseOtherFields } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import { siteFor } from '../core/rights';
import type { AddRoutes, OnUser } from '../core/routes';
import { findVariable } from '../variables/variables.records';
import { CONDITIONS } from './conditions';
import type { MonitoringProfile } from './monitoringProfiles.records';
import { toggled } from './toggled';

/**
 * The part that can be changed after creation; saving it must not touch channels, variables or the
 * due mark.
 */
type Condition = Pick<MonitoringProfile, 'name' | 'function_id' | 'operands' | 'operands_unit'>;
/**
 * The path has to be given but is not stored; the metric is kept with the profile.
 */
interface NewProfile extends Condition {
  variable_path: string;
  variable_metric?: string;
}

const CONDITION = ['name', 'function_id', 'operands', 'operands_unit'];
/**
 * Each scale gives three units: K makes KiB, KiB/s and Kb/s, and the empty one B, B/s and b/s,
 * fifteen in all. Only the byte units take the "i".
 */
const UNITS = ['', 'K', 'M', 'G', 'T'].flatMap((scale) => {
  // The empty scale stays empty here, or plain bytes would come out as "iB".
  const bytes = scale && `${scale}i`;
  return [`${bytes}B`, `${bytes}B/s`, `${scale}b/s`];
});

/** Conditions on the values of variables. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { records } = world;
  const profilesOf = (c: Context<OnUser>) => records.monitoringProfiles.get(c.var.user.employer_id);
  const profileFor = (c: Context<OnUser, '/:profile'>) => {
    const profile = profilesOf(c).get(Number(c.req.param('profile')));
    if (!profile) throw notFound('monitoring profile');
    return profile;
  };
  // The variable is found first because only it tells which site to ask about. The result of
  // siteFor is not used; the call is there for its refusal.
  const variableFor = (c: Context<OnUser, '/:variable'>) => {
    const found = findVariable(records, Number(c.req.param('variable')));
    if (!found) throw notFound('variable');
    siteFor(world, c.var.user, String(found.siteId));
    return found.variable;
  };

  user.post('/monitoring-profile', async (c) => {
    // The two variable fields are split off first, since the check below would refuse them as
    // unknown.
    const { variable_path, variable_metric, ...condition } = await c.req.json<NewProfile>();
    refuseUnusable(condition);
    if (!variable_path) {
      throw new Refusal(400, 'MISSING_FIELD', 'A profile needs the path of its variable');
    }
    const id = nextId(profilesOf(c));
    // Starts with no channels and no variables; both are linked afterwards. Its metric is null, so
    // the route for metrics never lists it.
    profilesOf(c).set(id, {
      id,
      ...condition,
      variable_metric: variable_metric ?? null,
      channel_ids: [],
      variable_ids: [],
      is_due: false,
      metric: null,
    });
    return created(c, id);
  });

  const one = '/monitoring-profile/:profile{[0-9]+}';
  user.put(one, async (c) => {
    const condition = await c.req.json<Condition>();
    const profile = profileFor(c);
    // The stored operands go along so that an old one which is no number can be sent back
    // unchanged.
    refuseUnusable(condition, profile.operands);
    Object.assign(profile, condition);
    return done(c);
  });
  user.delete(one, (c) => {
    profilesOf(c).delete(profileFor(c).id);
    return done(c);
  });
  user.post(`${one}/evaluation`, (c) => {
    // Only leaves a mark; nothing is compared during this request.
    profileFor(c).is_due = true;
    return done(c);
  });

  user.on(['POST', 'DELETE'], `${one}/variable/:variable{[0-9]+}`, (c) => {
    const profile = profileFor(c);
    // Called for its refusals alone, when adding and when removing.
    variableFor(c);
    profile.variable_ids = toggled(
      profile.variable_ids,
      Number(c.req.param('variable')),
      c.req.method,
    );
    return done(c);
  });
  user.on(['POST', 'DELETE'], `${one}/channel/:channel{[0-9]+}`, (c) => {
    const channel = Number(c.req.param('channel'));
    // Asked for both methods. Deleting a channel already takes its id out of these profiles, so
    // none is left to remove by hand.
    if (!records.channels.get(c.var.user.employer_id).has(channel)) {
      throw notFound('contact channel');
    }
    const profile = profileFor(c);
    profile.channel_ids = toggled(profile.channel_ids, channel, c.req.method);
    return done(c);
  });

  user.get('/monitoring-profile/variable/:variable{[0-9]+}', (c) => {
    const { id, metric } = variableFor(c);
    // Offers the profiles that measure the same as the variable, whether they watch it yet or not;
    // "attached" tells the two apart.
    return c.json(
      [...profilesOf(c).values()]
        .filter(({ variable_metric }) => variable_metric === metric)
        .map((one) => ({ ...told(one), attached: one.variable_ids.includes(id) })),
    );
  });
  user.get('/monitoring-profile/metric/:metric', (c) => {
    const { metric } = c.req.param();
    // Finds profiles that watch a metric of all sites, as "ip_conflict" finds the first one.
    return c.json([...profilesOf(c).values()].filter((one) => one.metric === metric).map(told));
  });
};

/** What was stored before anybody looked at its values may stay. */
function refuseUnusable(condition: Condition, stored: readonly string[] = []): void {
  refuseOtherFields(condition, CONDITION);
  const { name, function_id, operands, operands_unit } = condition;
  if (!name) throw new Refusal(400, 'MISSING_FIELD', 'A profile needs a name');
  const comparison = CONDITIONS[function_id];
  // The number of operands must match exactly: two for RANGE, one for EQUAL, none for CHANGED. An
  // unknown function_id has no comparison and is refused here too.
  if (!comparison || operands.length !== comparison.operands) {
    throw new Refusal(400, 'INVALID_CONDITION', 'This comparison needs other values');
  }
  // "12" and "-3.5" pass, while "1e3", ".5" and "+4" do not, unless the profile already holds that
  // very text.
  const isNumber = (one: string) => /^-?\d+(\.\d+)?$/.test(one) || stored.includes(one);
  if (comparison.takesNumbers && !operands.every(isNumber)) {
    throw new Refusal(400, 'INVALID_CONDITION', 'This comparison needs numbers');
  }
  // Null stands for no unit. A body that leaves the field out is refused, because undefined is
  // neither null nor a listed unit.
  if (operands_unit !== null && !UNITS.includes(operands_unit)) {
    throw new Refusal(
      400,
      'INVALID_UNIT',
      `${operands_unit} is no unit that values are compared in`,
    );
  }
}

/** As others see it. */
function told(profile: MonitoringProfile) {
  const { id, name, function_id, operands, operands_unit, channel_ids, variable_ids } = profile;
  const comparison = CONDITIONS[function_id];
  // RANGE with 5, 10 and MiB reads "between 5 and 10 MiB". Without operands this is empty, which
  // also drops the unit, so CHANGED reads just "changed".
  const value = operands.join(' and ');
  return {
    id,
    name,
    function_name: comparison?.name,
    function_repr: [comparison?.words, value, value && operands_unit].filter(Boolean).join(' '),
    operands,
    operands_unit,
    channels: channel_ids.map((id) => ({ id })),
    linked_variables: variable_ids.length,
    metric: profile.metric,
  };
}
