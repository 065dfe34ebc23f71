import type { Context } from 'hono';
import { isOneOf, refuseNonsense } from '../core/changes';
import { notFound, Refusal, unreachable } from '../core/refusal';
import { done } from '../core/resources';
import { siteFor } from '../core/rights';
import type { AddRoutes, OnUser } from '../core/routes';
import type { Device } from '../devices/devices.records';
import { PASSWORD } from '../equipment/accessKeys';
import type { Site } from '../sites/sites.records';
import { markedFunctions } from './checkCode';
import { keptRun, toldAsKept } from './keptRuns';
import { allLinksOf, toldWhole } from './links';
import { valuesFrom } from './parameterRules';
import { cellsOf, linksOn, pathOfReading, pathOfTable, scriptVariable } from './readings';
import { type Run, runScript } from './runScript';
import type { ScriptLink } from './ScriptLink';
import { isLetIn, loginOf, setScriptKey } from './scriptKey';
import { createLink, parametersFor } from './scriptLinks.records';
import type { Script, ScriptParameter } from './scripts.records';
import { withSandbox } from './withSandbox';

interface Credentials {
  username: string;
  password: string;
  store?: boolean;
}

type ToldParameter = ScriptParameter & { custom_driver_parameter_id?: number };

/** How many readings of scripts a site may have together. */
const MOST_VARIABLES = 400;
const PERIODS = [300, 600, 900, 1800, 3600, 7200, 21_600, 43_200, 86_400];

/** Scripts on devices: adding, running, stopping, and what they read. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { records, sandbox, now } = world;
  user.use('/custom-driver/*', withSandbox(world));

  const scriptFor = (c: Context<OnUser>, id: string | undefined): Script => {
    const script = records.scripts.get(c.var.user.employer_id).get(Number(id));
    if (!script) throw notFound('script');
    return script;
  };
  const linkFor = (c: Context<OnUser, '/:script/:link'>): ScriptLink => {
    const script = scriptFor(c, c.req.param('script'));
    const link = allLinksOf(world, c.var.user).find(({ id }) => id === Number(c.req.param('link')));
    if (link?.script !== script) throw notFound('association');
    return link;
  };
  const siteOf = (c: Context<OnUser, '/:agent'>): Site =>
    siteFor(world, c.var.user, c.req.param('agent'));
  const deviceFor = (c: Context<OnUser, '/:agent/:device'>): Device => {
    const device = records.devices.of(siteOf(c).id).get(Number(c.req.param('device')));
    if (!device) throw notFound('device');
    return device;
  };
  const usedOn = (site: Site): number =>
    [...records.scriptLinks.get(site.id).values()].reduce(
      (sum, one) => sum + one.used_variables,
      0,
    );

  /** What nobody could run is refused; what runs and fails is an answer. */
  const execute = (
    site: Site,
    device: Device,
    script: Script,
    call: string,
    told: { credentials?: Credentials; parameters: Record<string, unknown> },
  ): Run => {
    if (site.status.value !== 'ONLINE') throw unreachable();
    if (!script.code_is_valid) {
      throw new Refusal(412, 'INVALID_CODE', 'The code has errors. Save it without them first.');
    }
    if (!markedFunctions(script.code).some(({ name }) => name === call)) {
      throw new Refusal(412, 'UNKNOWN_FUNCTION', `The code has no function ${call}`);
    }
    if (script.credentials_required && !told.credentials && !isLetIn(device)) {
      throw new Refusal(412, 'CREDENTIALS_MISSING', 'The script needs a user name and a password');
    }
    if (!sandbox.current) return toldAsKept(keptRun(script));
    return runScript(world, sandbox.current, {
      code: script.code,
      call,
      device,
      at: now(),
      parameters: told.parameters,
      timeout: script.timeout,
      login: told.credentials
        ? told.credentials.password === PASSWORD
          ? 'accepted'
          : 'refused'
        : loginOf(script, device),
    });
  };

  const onDevice = '/agent/:agent{[0-9]+}/device/:device{[0-9]+}';

  user.post(`/custom-driver/execution${onDevice}/driver/:script{[0-9]+}/:function`, async (c) => {
    const script = scriptFor(c, c.req.param('script'));
    const device = deviceFor(c);
    const body = await c.req.json<{
      credentials?: Credentials;
      parameters?: ToldParameter[];
      dryRun?: boolean;
      functionName?: string;
    }>();
    const { credentials, parameters, dryRun } = body;
    const call =
      markedFunctions(script.code).find(
        ({ name }) => name.replaceAll('_', '-') === c.req.param('function'),
      )?.name ?? c.req.param('function');
    const link = linksOn(records, device).find((one) => one.script === script);
    const own = records.scriptParameters.get(script);
    const run = execute(siteOf(c), device, script, call, {
      credentials,
      parameters: parametersFor(
        world,
        script,
        parameters ? valuesFrom(own, parameters, 'id') : (link?.values ?? new Map()),
      ),
    });
    if (run.outcome === 'success') {
      if (credentials && (credentials.store || dryRun === false)) {
        setScriptKey(world, device, credentials.username, 'AUTHENTICATED');
      }
      if (call === 'validate' && dryRun === false) link?.start();
    }
    return c.json(run);
  });

  user.get('/custom-driver/agent/:agent{[0-9]+}/variable-count', (c) =>
    c.json({ value: usedOn(siteOf(c)), limit: MOST_VARIABLES }),
  );
  user.get('/custom-driver/agent/:agent{[0-9]+}/association', (c) => {
    const enabled = c.req.query('enabled');
    return c.json(
      [...records.scriptLinks.get(siteOf(c).id).values()]
        .map(toldWhole)
        .filter(({ status }) => !enabled || (status === 'ENABLED') === (enabled === 'true')),
    );
  });
  user.get(`/custom-driver${onDevice}/association`, (c) =>
    c.json(linksOn(records, deviceFor(c)).map(toldWhole)),
  );
  user.get(`/custom-driver${onDevice}/variable`, (c) =>
    c.json(linksOn(records, deviceFor(c)).map(readingsOf)),
  );

  const ofScript = '/custom-driver/:script{[0-9]+}';
  user.get(`${ofScript}/association`, (c) => {
    const script = scriptFor(c, c.req.param('script'));
    const links = allLinksOf(world, c.var.user).filter((link) => link.script === script);
    return c.json(links.map(toldWhole));
  });
  user.get(`${ofScript}/association/:link{[0-9]+}`, (c) => c.json(toldWhole(linkFor(c))));

  user.post(`${ofScript}${onDevice}/association`, async (c) => {
    const script = scriptFor(c, c.req.param('script'));
    const device = deviceFor(c);
    const site = siteOf(c);
    const body = await c.req.json<{ credentials?: Credentials; parameters?: ToldParameter[] }>();
    const { credentials, parameters } = body;
    const own = records.scriptParameters.get(script);
    const values = valuesFrom(own, parameters);
    if (linksOn(records, device).some((link) => link.script === script)) {
      throw new Refusal(409, 'ALREADY_ASSOCIATED', 'The device has this script already');
    }
    if (usedOn(site) >= MOST_VARIABLES) {
      throw new Refusal(403, 'LIMIT_REACHED', 'This site has all the readings that it may have');
    }
    const run = execute(site, device, script, 'validate', {
      credentials,
      parameters: parametersFor(world, script, values),
    });
    if (run.outcome === 'failure') {
      const isLogin = run.error_type === 'AUTHENTICATION_ERROR';
      const [, reason] = /^E: (.*)/.exec(run.log.at(-1) ?? '') ?? [];
      throw new Refusal(
        412,
        run.error_type ?? 'GENERIC_ERROR',
        isLogin ? 'The device refused the user name or password.' : (reason ?? 'The check failed'),
      );
    }
    if (credentials) setScriptKey(world, device, credentials.username, 'AUTHENTICATED');
    const links = records.scriptLinks.get(site.id);
    const link = createLink(world, links, site.id, { script, device, values });
    link.latest();
    return c.json({ result: link.id }, 201);
  });

  user.put(`${ofScript}/association/:link{[0-9]+}`, async (c) => {
    const link = linkFor(c);
    const changes = await c.req.json<{
      sample_period?: number;
      status?: ScriptLink['status'];
      parameters?: ToldParameter[];
    }>();
    const shortest = link.script.minimal_sample_period;
    refuseNonsense(changes, {
      sample_period: isOneOf(...PERIODS.filter((period) => period >= shortest)),
      status: isOneOf('ENABLED', 'DISABLED'),
      parameters: Array.isArray,
    });
    const own = records.scriptParameters.get(link.script);
    for (const [id, value] of valuesFrom(own, changes.parameters)) link.values.set(id, value);
    if (changes.parameters) link.forgetRuns();
    if (changes.sample_period) link.sample_period = changes.sample_period;
    if (changes.status) link.status = changes.status;
    return done(c);
  });
  user.delete(`${ofScript}/association/:link{[0-9]+}`, (c) => {
    const link = linkFor(c);
    records.scriptLinks.get(link.device.agent_id).delete(link.id);
    return done(c);
  });
};

/** What a script has read on its device, as the screen of the device shows it. */
function readingsOf(link: ScriptLink) {
  const { script } = link;
  const run = link.latest();
  const [table] = run?.tables ?? [];
  return {
    driver_info: { driver_id: script.id, driverName: script.name },
    variables: (run?.variables ?? []).map(({ uid, label, unit }) => {
      const variable = scriptVariable(
        link,
        pathOfReading(link, uid),
        unit,
        ({ variables }) => variables.find((one) => one.uid === uid)?.value,
      );
      const { id, value, value_update_time, path, metric, save_history } = variable;
      const has_history = save_history !== 'NEVER';
      return { id, label, value, unit, value_update_time, has_history, path, metric };
    }),
    table:
      run && table
        ? {
            label: table.label,
            columnHeaders: table.columnHeaders.map(({ id, label, unit }) => ({
              id,
              label,
              unit,
              variable_path: `${pathOfTable(link, run)}/{rowId}/${id}`,
              has_history: id !== 'id',
            })),
            variableRows: cellsOf(link, run).map((row) =>
              Object.fromEntries(
                Object.entries(row).map(([column, { id, value }]) => [column, { id, value }]),
              ),
            ),
          }
        : null,
  };
}
