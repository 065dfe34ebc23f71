/*
 * Attaches scripts to devices over HTTP, and lists, changes and removes those links. Links live in
 * records.scriptLinks under the id of their site, and the readings of a site are the sum over its
 * links. Adding one runs the script's validate function first and creates the link only when that
 * run succeeds. Changing and removing go through ownLinkFor, which finds the site by the device of
 * the link and refuses guests.
 */
import { isOneOf, refuseNonsense } from '../core/changes';
import { Refusal, refuseOtherFields } from '../core/refusal';
import { done } from '../core/resources';
import { siteFor } from '../core/rights';
import type { AddRoutes } from '../core/routes';
import { refuseGuest } from '../sites/siteAccess';
import type { Site } from '../sites/sites.records';
import { type Credentials, execute } from './execute';
import { allLinksOf, toldWhole } from './links';
import { lookUp, OF_SCRIPT, ON_DEVICE } from './lookUp';
import { PERIODS, type SentParameter, valuesFrom } from './parameterRules';
import { linksOn } from './readings';
import type { Run } from './runScript';
import type { ScriptLink } from './ScriptLink';
import { setScriptKey } from './scriptKey';
import { createLink } from './scriptLinks.records';
import { withSandbox } from './withSandbox';

/** How many readings of scripts a site may have together. */
const MOST_VARIABLES = 400;

/** Scripts on devices: added once their own check fits, changed, and taken away. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { records } = world;
  const { scriptFor, siteOf, deviceFor, linkFor } = lookUp(world);
  const linksOf = ({ id }: Site) => [...records.scriptLinks.get(id).values()];
  /** Guests read what runs on the devices of a site. */
  const ownLinkFor = (c: Parameters<typeof linkFor>[0]) => {
    const link = linkFor(c);
    refuseGuest(siteFor(world, c.var.user, String(link.device.agent_id)));
    return link;
  };
  // Links that are disabled count as well, and a site without links gives 0.
  const usedOn = (site: Site) => linksOf(site).reduce((sum, one) => sum + one.used_variables, 0);
  // Registered before the routes below, because Hono runs handlers in the order in which they were
  // added.
  user.use('/custom-driver/*', withSandbox(world));

  user.get('/custom-driver/agent/:agent{[0-9]+}/variable-count', (c) =>
    c.json({ value: usedOn(siteOf(c)), limit: MOST_VARIABLES }),
  );
  user.get('/custom-driver/agent/:agent{[0-9]+}/association', (c) => {
    // Without the query, or with an empty one, all links are told; "true" gives the enabled ones
    // and other texts the rest.
    const enabled = c.req.query('enabled');
    const all = linksOf(siteOf(c)).map(toldWhole);
    return c.json(
      all.filter(({ status }) => !enabled || (status === 'ENABLED') === (enabled === 'true')),
    );
  });
  user.get(`/custom-driver${ON_DEVICE}/association`, (c) =>
    c.json(linksOn(records, deviceFor(c)).map(toldWhole)),
  );
  user.get(`${OF_SCRIPT}/association`, (c) => {
    const script = scriptFor(c);
    // Compares the objects themselves, so a script has to be changed in place and not replaced by
    // a copy.
    const links = allLinksOf(world, c.var.user).filter((link) => link.script === script);
    return c.json(links.map(toldWhole));
  });

  user.post(`${OF_SCRIPT}${ON_DEVICE}/association`, async (c) => {
    const script = scriptFor(c);
    const device = deviceFor(c);
    const site = siteOf(c);
    refuseGuest(site);
    const told = await c.req.json<{ credentials?: Credentials; parameters?: SentParameter[] }>();
    refuseOtherFields(told, ['credentials', 'parameters']);
    const { credentials } = told;
    const values = valuesFrom(records.scriptParameters.get(script), told.parameters);
    if (linksOn(records, device).some((link) => link.script === script)) {
      throw new Refusal(409, 'ALREADY_ASSOCIATED', 'The device has this script already');
    }
    // Counts what the site has before this script joins: at 399 another one still gets in, at 400
    // none does.
    if (usedOn(site) >= MOST_VARIABLES) {
      throw new Refusal(403, 'LIMIT_REACHED', 'This site has all the readings that it may have');
    }
    // Throws when the check fails, so that neither setScriptKey nor createLink below is reached.
    refuseFailed(execute(world, { script, device, call: 'validate', credentials, values }));
    // Comes before the first run, since scheduled runs learn from the key of the device, through
    // loginOf, whether they are let in.
    if (credentials) setScriptKey(world, device, credentials.username, 'AUTHENTICATED');
    const links = records.scriptLinks.get(site.id);
    const link = createLink(world, links, site.id, { script, device, values });
    // The result is dropped: the call is there for the first run of the new link.
    link.latest();
    return c.json({ result: link.id }, 201);
  });

  const one = `${OF_SCRIPT}/association/:link{[0-9]+}`;
  user.get(one, (c) => c.json(toldWhole(linkFor(c))));
  user.put(one, async (c) => {
    const link = ownLinkFor(c);
    const changes = await c.req.json<{
      sample_period?: number;
      status?: ScriptLink['status'];
      parameters?: SentParameter[];
    }>();
    const shortest = link.script.minimal_sample_period;
    // With a shortest period of 300, only the entries of PERIODS from 300 up pass. A refusal here
    // leaves the link as it was.
    refuseNonsense(changes, {
      sample_period: isOneOf(...PERIODS.filter((period) => period >= shortest)),
      status: isOneOf('ENABLED', 'DISABLED'),
      parameters: Array.isArray,
    });
    const own = records.scriptParameters.get(link.script);
    // Ids that are not in the result keep their value, and one without its own value falls back to
    // the script's in parametersFor.
    for (const [id, value] of valuesFrom(own, changes.parameters)) link.values.set(id, value);
    // Other values can change what the script reads. An empty list counts as sent too; a new
    // period or status alone keeps the runs.
    if (changes.parameters) link.forgetRuns();
    if (changes.sample_period) link.sample_period = changes.sample_period;
    if (changes.status) link.status = changes.status;
    return done(c);
  });
  user.delete(one, (c) => {
    const link = ownLinkFor(c);
    // The agent_id of a device is the site id that scriptLinks is keyed by.
    records.scriptLinks.get(link.device.agent_id).delete(link.id);
    return done(c);
  });
};

/** The script says itself whether it fits a device. */
function refuseFailed({ outcome, error_type = 'GENERIC_ERROR', log }: Run): void {
  if (outcome === 'success') return;
  // Takes the reason from the last line of the log: "E: no volumes" gives "no volumes". An empty
  // log or another kind of line gives the fixed text.
  const [, reason = 'The check failed'] = /^E: (.*)/.exec(log.at(-1) ?? '') ?? [];
  const isLogin = error_type === 'AUTHENTICATION_ERROR';
  throw new Refusal(
    412,
    error_type,
    isLogin ? 'The device refused the user name or password.' : reason,
  );
}
