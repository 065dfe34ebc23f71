import { OWNER_ID } from './accounts/people';
import { areas } from './core/areas';
import { failOnDemand } from './core/failOnDemand';
import { Random } from './core/random';
import { addRecords, type Records, type World } from './core/records';
import { createRouter } from './core/serviceRouter';
import type { SampleSocket } from './core/sockets';
import { DEMO } from './demo/demoAccount';
import type { Sandbox } from './scripts/sandbox';
import { HARBOUR_CLINIC } from './sites/harbourClinic';

export interface SampleOptions {
  /** Sites of the owner. */
  sites?: number;
  /** Devices on the first site. */
  devices?: number;
  now?: () => number;
  /** Nothing changes by itself, so that a test finds what it counted a moment ago. */
  isCalm?: boolean;
  seed?: number;
  /** The demo's account with its one site, in place of everybody else. */
  isDemo?: boolean;
  /** Runs the scripts that people write; made when the first one is looked at. */
  sandbox?: () => Promise<Sandbox>;
}

export interface SampleService {
  /** Plain records: change them and the answers change. */
  records: Records;
  /** Throws a TypeError when told to give no answer at all. */
  fetch(request: Request): Promise<Response>;
  /** A websocket was opened; false refuses it. */
  connect(url: URL, socket: SampleSocket): boolean;
}

/** The cloud service in memory. README.md tells how to use and extend it. */
export function createSampleService({
  isDemo = false,
  sandbox,
  sites = isDemo ? 1 : 300,
  devices = isDemo ? DEMO.devices : 200,
  now = Date.now,
  isCalm = false,
  seed = 1,
}: SampleOptions = {}): SampleService {
  const world: World = {
    records: { size: { sites, devices } } as Records,
    now,
    start: now(),
    isCalm,
    main: isDemo ? { ...DEMO, isDemo } : { ownerId: OWNER_ID, siteId: HARBOUR_CLINIC, isDemo },
    random: (name) => new Random(`${seed} ${name}`),
    sandbox: {
      current: null,
      async ready() {
        this.current ??= (await sandbox?.()) ?? null;
      },
    },
    siteFields: areas.siteFields,
    deviceFields: areas.deviceFields,
    readings: areas.readings,
  };
  for (const makers of areas.records) addRecords(world, makers);
  const router = createRouter(world, areas);

  return {
    records: world.records,

    async fetch(request) {
      request.signal.throwIfAborted();
      const answer = await failOnDemand(world.records.failures, request, async () =>
        router.fetch(request),
      );
      answer.headers.set('Date', new Date(now()).toUTCString());
      // Browsers may keep what they were told, so whoever builds on it has to ask anew.
      if (answer.headers.get('Content-Type')?.startsWith('application/json')) {
        answer.headers.set('Cache-Control', 'private, max-age=600');
      }
      return answer;
    },

    connect: (url, socket) => areas.sockets.some((open) => open(world, url, socket)),
  };
}
