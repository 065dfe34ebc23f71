/*
 * Keeps the script library of a company: lists scripts with their links, adds, changes and deletes
 * them, and checks code without saving it. Writes test the fields and the name before they store
 * anything. Code with errors is saved all the same, with code_is_valid telling the result. Scripts
 * are changed in place, because links and parameters refer to the object itself.
 */
import type { Context } from 'hono';
import { isOneOf, isSwitch, isText, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { done, nextId } from '../core/resources';
import type { AddRoutes, OnUser } from '../core/routes';
import { checkCode } from './checkCode';
import { allLinksOf, toldLink } from './links';
import { lookUp, OF_SCRIPT } from './lookUp';
import { checkParameter, PERIODS } from './parameterRules';
import type { Script } from './scripts.records';
import { type NewParameter, TEMPLATES } from './templates';
import { withSandbox } from './withSandbox';

const NAME_LENGTH = 127;

const FIELDS = {
  name: isText,
  description: isText,
  // An empty text passes, so that a script can be saved before its code is written.
  code: (code: unknown) => typeof code === 'string',
  minimal_sample_period: isOneOf(...PERIODS),
  timeout: isOneOf(30, 60, 120),
  credentials_required: isSwitch,
};

type NewScript = Partial<Script> & { parameters?: NewParameter[] };

/** The library: the scripts of a company, and the check of their code. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { records, now, sandbox } = world;
  const { scriptsOf, scriptFor } = lookUp(world);
  /** What nobody has written yet has no errors. */
  const isValid = (code: string) => !code || checkCode(code, sandbox.current).errors.length === 0;
  // The name is what gets checked, shown is what the refusal prints, and self is the script that
  // may keep its own name. Spaces around it and case do not count: " vpn users " clashes with "VPN
  // users".
  const refuseName = (c: Context<OnUser>, name: unknown, shown: unknown, self?: Script) => {
    const text = typeof name === 'string' ? name.trim() : '';
    if (!text) throw new Refusal(400, 'MISSING_FIELD', 'A script needs a name');
    // Measured after trimming: 127 characters pass, 128 do not.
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
    // Collected once and then filtered for each script.
    const links = allLinksOf(world, c.var.user);
    return c.json(
      [...scriptsOf(c).values()].map((script) => ({
        ...script,
        associations: links.filter((link) => link.script === script).map((link) => toldLink(link)),
      })),
    );
  });
  user.post('/custom-driver', async (c) => {
    // Parameters and template_id are taken out because FIELDS has no check for them; each is
    // checked on its own below.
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
    // Checked before the script is stored, so that a refused parameter leaves no script behind.
    // Ids count from 1 in the order sent.
    const own = parameters.map((one, place) => ({ ...checkParameter(one), id: place + 1 }));
    scriptsOf(c).set(script.id, script);
    // Set even when none were sent; otherwise the starting parameters of the template would be
    // filled in.
    records.scriptParameters.set(script, new Map(own.map((one) => [one.id, one])));
    return c.json({ result: script.id }, 201);
  });

  user.post('/custom-driver/inspection', async (c) => {
    const body = await c.req.json<{ code: string }>();
    refuseNonsense(body, { code: FIELDS.code });
    return c.json(checkCode(body.code, sandbox.current));
  });
  user.get('/custom-driver/inspection/driver/:script{[0-9]+}/custom-function', (c) =>
    c.json(checkCode(scriptFor(c).code, sandbox.current).functions),
  );

  user.get(OF_SCRIPT, (c) => c.json(scriptFor(c)));
  user.put(OF_SCRIPT, async (c) => {
    const script = scriptFor(c);
    const changes = await c.req.json<Partial<Script>>();
    refuseNonsense(changes, FIELDS);
    // A change has to send the name too, since a missing one is refused like an empty one.
    refuseName(c, changes.name, '{driver.name}', script);
    // The time comes last, so that it wins over one sent in the changes.
    Object.assign(script, changes, { last_saved_time: new Date(now()).toISOString() });
    // Needs the new code in place, and overwrites a code_is_valid that was sent along.
    script.code_is_valid = isValid(script.code);
    return done(c);
  });
  user.delete(OF_SCRIPT, (c) => {
    const script = scriptFor(c);
    scriptsOf(c).delete(script.id);
    // Links point to the script and are kept by site, so each site is searched. Links of a site
    // that are built later start from the library, where the script is gone.
    for (const links of records.scriptLinks.values()) {
      for (const link of links.values()) if (link.script === script) links.delete(link.id);
    }
    return done(c);
  });
};
