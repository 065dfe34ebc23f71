/*
 * Takes a request to run one function of a script, finds the script, device and values that it
 * means, and passes them to execute. A run that fails is still sent as a normal answer. Only a
 * successful one can store the user name or start the link again.
 */
import { refuseOtherFields } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { markedFunctions } from './checkCode';
import { type Credentials, execute } from './execute';
import { lookUp, ON_DEVICE } from './lookUp';
import { type SentParameter, valuesFrom } from './parameterRules';
import { linksOn } from './readings';
import { setScriptKey } from './scriptKey';
import { withSandbox } from './withSandbox';

interface Wish {
  credentials?: Credentials;
  parameters?: SentParameter[];
  /** Told as false, a passed check lets a script that has stopped run again. */
  dryRun?: boolean;
  functionName?: string;
}

/** Runs one function of a script on a device. Its name comes with hyphens. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { records } = world;
  const { scriptFor, deviceFor } = lookUp(world);
  // Hono goes through handlers in the order in which they were added, so this has to stand before
  // the route.
  user.use('/custom-driver/*', withSandbox(world));

  user.post(`/custom-driver/execution${ON_DEVICE}/driver/:script{[0-9]+}/:function`, async (c) => {
    const script = scriptFor(c);
    const device = deviceFor(c);
    const wish = await c.req.json<Wish>();
    refuseOtherFields(wish, ['credentials', 'parameters', 'dryRun', 'functionName']);
    const { credentials, parameters, dryRun } = wish;
    const asked = c.req.param('function');
    const names = markedFunctions(script.code).map(({ name }) => name);
    // "get-status" finds get_status. Without a match the name stays as sent, and execute refuses
    // it as unknown.
    const call = names.find((name) => name.replaceAll('_', '-') === asked) ?? asked;
    const link = linksOn(records, device).find((one) => one.script === script);
    const own = records.scriptParameters.get(script);
    // Parameters that are sent replace the values of the link as a whole; the two are not merged.
    const values = parameters ? valuesFrom(own, parameters, 'id') : (link?.values ?? new Map());

    const run = execute(world, { script, device, call, credentials, values });
    if (run.outcome === 'success') {
      if (credentials && (credentials.store || dryRun === false)) {
        setScriptKey(world, device, credentials.username, 'AUTHENTICATED');
      }
      if (call === 'validate' && dryRun === false) link?.start();
    }
    return c.json(run);
  });
};
