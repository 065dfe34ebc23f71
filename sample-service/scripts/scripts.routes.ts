import type { Context } from 'hono';
import { isOneOf, isSwitch, isText, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { done, nextId } from '../core/resources';
import type { AddRoutes, OnUser } from '../core/routes';
import { checkCode } from './checkCode';
import { allLinksOf, toldLink } from './links';
import { checkParameter } from './parameterRules';
import type { Script, ScriptParameter } from './scripts.records';
import { type NewParameter, TEMPLATES } from './templates';
import { withSandbox } from './withSandbox';

const PERIODS = [300, 600, 900, 1800, 3600, 7200, 21_600, 43_200, 86_400];
const MOST_PARAMETERS = 100;
const NAME_LENGTH = 127;

const FIELDS = {
  name: isText,
  description: isText,
  code: (code: unknown) => typeof code === 'string',
  minimal_sample_period: isOneOf(...PERIODS),
  timeout: isOneOf(30, 60, 120),
  credentials_required: isSwitch,
};

type NewScript = Partial<Script> & { parameters?: NewParameter[] };

/** The library: scripts of a company, their parameters, and the ready-made ones. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { records, now, sandbox } = world;
  const scriptsOf = (c: Context<OnUser>) => records.scripts.get(c.var.user.employer_id);
  const scriptFor = (c: Context<OnUser, '/:script'>): Script => {
    const script = scriptsOf(c).get(Number(c.req.param('script')));
    if (!script) throw notFound('script');
    return script;
  };
  /** What nobody has written yet has no errors. */
  const isValid = (code: string) => !code || checkCode(code, sandbox.current).errors.length === 0;
  const refuseName = (c: Context<OnUser>, name: unknown, shown: unknown, self?: Script) => {
    const text = typeof name === 'string' ? name.trim() : '';
    if (!text) throw new Refusal(400, 'MISSING_FIELD', 'A script needs a name');
    if (text.length > NAME_LENGTH) {
      throw new Refusal(409, 'INVALID_NAME', `A name has at most ${NAME_LENGTH} characters`);
    }
    const isTaken = [...scriptsOf(c).values()].some(
      (one) => one !== self && one.name.trim().toLowerCase() === text.toLowerCase(),
    );
    if (isTaken) throw new Refusal(409, 'NAME_TAKEN', `There is a script named “${shown}” already`);
  };

  user.use('/custom-driver/*', withSandbox(world));
  user.get('/custom-driver', (c) => {
    const links = allLinksOf(world, c.var.user);
    return c.json(
      [...scriptsOf(c).values()].map((script) => ({
        ...script,
        associations: links.filter((link) => link.script === script).map((link) => toldLink(link)),
      })),
    );
  });
  user.post('/custom-driver', async (c) => {
    const { parameters = [], template_id, ...told } = await c.req.json<NewScript>();
    refuseNonsense(told, FIELDS);
    refuseName(c, told.name, told.name);
    if (template_id !== undefined && !TEMPLATES.some(({ id }) => id === template_id)) {
      throw notFound('template');
    }
    const code = told.code ?? '';
    const script: Script = {
      id: nextId(scriptsOf(c)),
      name: String(told.name),
      description: told.description ?? '',
      code,
      code_is_valid: isValid(code),
      last_saved_time: new Date(now()).toISOString(),
      credentials_required: told.credentials_required ?? false,
      minimal_sample_period: told.minimal_sample_period ?? 300,
      timeout: told.timeout ?? 30,
      ...(template_id !== undefined && { template_id }),
    };
    const own = parameters.map((one, place) => ({ ...checkParameter(one), id: place + 1 }));
    scriptsOf(c).set(script.id, script);
    records.scriptParameters.set(script, new Map(own.map((one) => [one.id, one])));
    return c.json({ result: script.id }, 201);
  });

  user.get('/custom-driver/template', (c) => {
    const search = c.req.query('search')?.toLowerCase() ?? '';
    return c.json(
      TEMPLATES.filter(({ name, description, tags }) =>
        [name, description, ...tags].some((text) => text.toLowerCase().includes(search)),
      ).map(({ id, name, description, logo_url, tags, category, usage_count }) => ({
        id,
        name,
        description,
        logo_url,
        tags,
        category,
        usage_count,
      })),
    );
  });
  user.get('/custom-driver/template/:template{[0-9]+}', (c) => {
    const template = TEMPLATES.find(({ id }) => id === Number(c.req.param('template')));
    if (!template) throw notFound('template');
    return c.json(template);
  });

  user.post('/custom-driver/inspection', async (c) => {
    const body = await c.req.json<{ code: string }>();
    refuseNonsense(body, { code: FIELDS.code });
    return c.json(checkCode(body.code, sandbox.current));
  });
  user.get('/custom-driver/inspection/driver/:script{[0-9]+}/custom-function', (c) =>
    c.json(checkCode(scriptFor(c).code, sandbox.current).functions),
  );

  const one = '/custom-driver/:script{[0-9]+}';
  user.get(one, (c) => c.json(scriptFor(c)));
  user.put(one, async (c) => {
    const script = scriptFor(c);
    const changes = await c.req.json<Partial<Script>>();
    refuseNonsense(changes, FIELDS);
    refuseName(c, changes.name, '{driver.name}', script);
    Object.assign(script, changes, { last_saved_time: new Date(now()).toISOString() });
    script.code_is_valid = isValid(script.code);
    return done(c);
  });
  user.delete(one, (c) => {
    const script = scriptFor(c);
    scriptsOf(c).delete(script.id);
    for (const links of records.scriptLinks.values()) {
      for (const link of links.values()) if (link.script === script) links.delete(link.id);
    }
    return done(c);
  });

  const parametersFor = (c: Context<OnUser, '/:script'>) =>
    records.scriptParameters.get(scriptFor(c));
  const parameterFor = (c: Context<OnUser, '/:script/:parameter'>): ScriptParameter => {
    const parameter = parametersFor(c).get(Number(c.req.param('parameter')));
    if (!parameter) throw notFound('parameter');
    return parameter;
  };
  const refuseTaken = (all: Map<number, ScriptParameter>, { name }: NewParameter, id?: number) => {
    if ([...all.values()].some((other) => other.name === name && other.id !== id)) {
      throw new Refusal(409, 'NAME_TAKEN', `There is a parameter ${name} already`);
    }
  };
  user.get(`${one}/parameter`, (c) => c.json({ parameters: [...parametersFor(c).values()] }));
  user.post(`${one}/parameter`, async (c) => {
    const parameters = parametersFor(c);
    const parameter = checkParameter(await c.req.json<NewParameter>());
    refuseTaken(parameters, parameter);
    if (parameters.size >= MOST_PARAMETERS) {
      throw new Refusal(403, 'LIMIT_REACHED', `A script has at most ${MOST_PARAMETERS} parameters`);
    }
    const id = nextId(parameters);
    parameters.set(id, { ...parameter, id });
    return c.json({ result: id }, 201);
  });
  user.put(`${one}/parameter/:parameter{[0-9]+}`, async (c) => {
    const parameter = parameterFor(c);
    const change = checkParameter(await c.req.json<NewParameter>());
    refuseTaken(parametersFor(c), change, parameter.id);
    Object.assign(parameter, change);
    return done(c);
  });
  user.delete(`${one}/parameter/:parameter{[0-9]+}`, (c) => {
    parametersFor(c).delete(parameterFor(c).id);
    return done(c);
  });
};
