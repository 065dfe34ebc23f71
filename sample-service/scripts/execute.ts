/*
 * Decides whether a function of a script may run on a device now, and with which login and
 * parameters. The checks go from the site to the script, the function and the credentials, and the
 * first that fails throws a Refusal. After them the run goes to runScript, or to a kept result
 * where there is no sandbox; both give a Run.
 */
import type { World } from '../core/records';
import { Refusal, unreachable } from '../core/refusal';
import type { Device } from '../devices/devices.records';
import { PASSWORD } from '../equipment/createAccessKey';
import { markedFunctions } from './checkCode';
import { keptRun, toldAsKept } from './keptRuns';
import { type Order, type Run, runScript } from './runScript';
import type { Values } from './ScriptLink';
import { isLetIn, loginOf } from './scriptKey';
import { parametersFor } from './scriptLinks.records';
import type { Script } from './scripts.records';

export interface Credentials {
  username: string;
  password: string;
  /** The device keeps them for later runs. */
  store?: boolean;
}

interface Wish {
  script: Script;
  device: Device;
  call: string;
  credentials: Credentials | undefined;
  values: Values;
}

/** Somebody wants a function to run now. What nobody could run is refused; what fails is an answer. */
export function execute(world: World, { script, device, call, credentials, values }: Wish): Run {
  const { records, sandbox, now } = world;
  if (records.sites.get(device.agent_id)?.status.value !== 'ONLINE') throw unreachable();
  if (!script.code_is_valid) {
    throw new Refusal(412, 'INVALID_CODE', 'The code has errors. Save it without them first.');
  }
  if (!markedFunctions(script.code).some(({ name }) => name === call)) {
    throw new Refusal(412, 'UNKNOWN_FUNCTION', `The code has no function ${call}`);
  }
  if (script.credentials_required && !credentials && !isLetIn(device)) {
    throw new Refusal(412, 'CREDENTIALS_MISSING', 'The script needs a user name and a password');
  }
  // Comes after the checks, so a request is refused alike with and without a sandbox. The kept run
  // is found by template_id alone: device, call and values make no difference to it.
  if (!sandbox.current) return toldAsKept(keptRun(script));
  return runScript(world, sandbox.current, {
    code: script.code,
    call,
    device,
    at: now(),
    parameters: parametersFor(world, script, values),
    timeout: script.timeout,
    login: credentials ? answerTo(credentials) : loginOf(script, device),
  });
}

/**
 * The answer becomes the login of the run; "refused" ends it before any code starts.
 */
const answerTo = ({ password }: Credentials): Order['login'] =>
  password === PASSWORD ? 'accepted' : 'refused';
