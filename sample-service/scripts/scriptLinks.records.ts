import { readEach } from '../core/eachRecord';
import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { DAY } from '../core/time';
import type { Device } from '../devices/devices.records';
import { keptRun } from './keptRuns';
import { type Run, runScript } from './runScript';
import { countShown, ScriptLink, type Values } from './ScriptLink';
import { hasScriptKey, loginOf, setScriptKey } from './scriptKey';
import type { Script } from './scripts.records';

declare module '../core/records' {
  interface Records {
    /** Scripts on devices, by site, then by id. */
    scriptLinks: LazyMap<number, Map<number, ScriptLink>>;
  }
}

const FIRST_SITE = 107_000;
const LINKS_OF_A_SITE = 1000;

/** Ids tell the site, so that one can be found without looking at all sites. */
export const siteOfLink = (id: number): number => FIRST_SITE + Math.floor(id / LINKS_OF_A_SITE);

/** The owner has scripts on the devices of so many sites, from the first one on. */
export const SITES_WITH_SCRIPTS = 8;

/** Has all the sensors that it may have. */
const FULL_SITE = 2;

/** By the name of a script: on which types of devices, and on how many of a site. */
const ON: Record<string, { type: number; most: number }> = {
  'Switch PoE budget': { type: 4, most: 1 },
  'Door controller restart': { type: 10, most: 1 },
  'UPS charge and load': { type: 24, most: 2 },
  'Cold room temperature': { type: 55, most: 2 },
  'Recorder check': { type: 50, most: 2 },
  'VPN users': { type: 2, most: 1 },
  'Backup NAS health': { type: 11, most: 2 },
  'Certificate dates': { type: 2, most: 2 },
};

/** Its password was changed on the device, and nobody has told the script. */
const STOPPED = 'Backup NAS health';

const createLinks =
  (world: World) =>
  (siteId: number): Map<number, ScriptLink> => {
    const { records, main, start } = world;
    const links = new Map<number, ScriptLink>();
    const place = siteId - main.siteId;
    const isSeeded = place >= 0 && place < SITES_WITH_SCRIPTS && place !== FULL_SITE;
    const devices = isSeeded ? [...records.devices.of(siteId).values()] : [];
    for (const script of records.scripts.get(main.ownerId).values()) {
      const { type, most } = ON[script.name] ?? { type: -1, most: 0 };
      const chosen = readEach(devices, (one) => (one.user_type === type ? one : [])).slice(0, most);
      for (const [place, device] of chosen.entries()) {
        const since = start - 40 * DAY;
        const link = createLink(world, links, siteId, { script, device, createdAt: since });
        const isStopped = script.name === STOPPED && siteId === main.siteId && place === 1;
        if (isStopped) link.status = 'DISABLED';
        else link.used_variables = countShown(keptRun(script));
        if (script.credentials_required && !hasScriptKey(device)) {
          setScriptKey(world, device, 'monitor', isStopped ? 'WRONG_CREDENTIALS' : 'AUTHENTICATED');
        }
      }
    }
    return links;
  };

interface NewLink {
  script: Script;
  device: Device;
  values?: Values;
  createdAt?: number;
}

export function createLink(
  world: World,
  links: Map<number, ScriptLink>,
  siteId: number,
  { script, device, values = new Map(), createdAt = world.now() }: NewLink,
): ScriptLink {
  const first = (siteId - FIRST_SITE) * LINKS_OF_A_SITE;
  const id = Math.max(first, ...links.keys()) + 1;
  const link = new ScriptLink(world, id, script, device, values, createdAt, (one, at) =>
    runOnSchedule(world, one, at),
  );
  links.set(id, link);
  return link;
}

function runOnSchedule(world: World, { script, device, values }: ScriptLink, at: number): Run {
  const sandbox = world.sandbox.current;
  if (!sandbox) return keptRun(script);
  return runScript(world, sandbox, {
    code: script.code,
    call: 'get_status',
    device,
    at,
    parameters: parametersFor(world, script, values),
    timeout: script.timeout,
    login: loginOf(script, device),
  });
}

/** As the code finds them: by name, the device's own in place of the usual ones. */
export const parametersFor = (
  { records }: World,
  script: Script,
  values: Values,
): Record<string, unknown> =>
  Object.fromEntries(
    [...records.scriptParameters.get(script).values()].map(({ id, name, value }) => [
      name,
      values.get(id) ?? value,
    ]),
  );

export const records = { scriptLinks: (world: World) => new LazyMap(createLinks(world)) };
