import { readFile } from 'node:fs/promises';
import type { Server } from 'node:http';
import { resolve } from 'node:path';
import { getRequestListener } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { type Plugin, type PreviewServer, runnerImport, type ViteDevServer } from 'vite';
import { WebSocketServer } from 'ws';
import type * as ServiceModule from '../sample-service/service';
import { serveCollector } from './collectorServer.ts';
import { createScriptSandbox } from './scriptSandbox.ts';

const OWN_PATHS =
  /^\/(([a-z]+-api|partials|sample|dtools|download|instructions|shop|user-guide|first-site|get-tarvex-hardware|webapp|module)\/|public-ip$)/;
/** All that the application leads to are pages of this service; `public/config_variables.js` comes after. */
const SETTINGS = `
var WEB_SITE_URL = location.origin;
var HELP_CENTER_URL = location.origin;
var PORTAL_URL = location.origin + '/webapp/';
var BOX_SHOP_URL = '/shop/tarvex-box?country={country}';
`;
const SOCKET_PATHS = /^\/wss-api\//;
/** Whose cookie names a world finds nothing there that others have changed: each journey of the tests has one. */
const WORLD = /(?:^|; )sample-world=([^;]+)/;
/** Open pages ask for something at least once a minute. */
const WORLD_FORGOTTEN_AFTER = 3 * 60_000;

/**
 * Answers the application's requests on the port of the page itself. `SAMPLE_SITES` and
 * `SAMPLE_DEVICES` say how much there is to see; with `SAMPLE_CALM` nothing changes by itself.
 */
export function sampleService(): Plugin {
  return {
    name: 'sample-service',
    configureServer: (server) =>
      serve(server, () => server.ssrLoadModule('/sample-service/service.ts')),
    configurePreviewServer: (server) => {
      let loaded: Promise<unknown> | undefined;
      serve(server, () => {
        loaded ??= runnerImport(resolve('sample-service/service.ts')).then(({ module }) => module);
        return loaded;
      });
    },
  };
}

function serve(server: ViteDevServer | PreviewServer, load: () => Promise<unknown>): void {
  let create: typeof ServiceModule.createSampleService | undefined;
  const worlds = new Map<string, { service: ServiceModule.SampleService; askedAt: number }>();

  /** An edited service is made anew and forgets what was changed in the old one. */
  const current = async (cookies = '') => {
    const { createSampleService } = (await load()) as typeof ServiceModule;
    const place = await collectorPlace;
    if (create !== createSampleService) worlds.clear();
    create = createSampleService;
    const name = WORLD.exec(cookies)?.[1] ?? '';
    const service = worlds.get(name)?.service ?? startService(create, place);
    const askedAt = Date.now();
    worlds.set(name, { service, askedAt });
    for (const [other, { askedAt: last }] of worlds) {
      if (other && askedAt - last > WORLD_FORGOTTEN_AFTER) worlds.delete(other);
    }
    return service;
  };

  const answer = getRequestListener(
    async (request, { outgoing }) => {
      const { fetch } = await current(request.headers.get('cookie') ?? '');
      try {
        return await fetch(request);
      } catch {
        // Told to give no answer, or the page has given up waiting.
        outgoing.destroy();
        return RESPONSE_ALREADY_SENT;
      }
    },
    { overrideGlobalObjects: false },
  );
  server.middlewares.use((request, response, next) =>
    OWN_PATHS.test(request.url ?? '') ? answer(request, response) : next(),
  );
  server.middlewares.use('/config_variables.js', async (_request, response) => {
    const own = await readFile(resolve(server.config.publicDir, 'config_variables.js'), 'utf8');
    response.setHeader('Content-Type', 'text/javascript').end(SETTINGS + own);
  });
  const page = server.httpServer as Server | null;
  if (page) acceptSockets(page, current);
  const collectorPlace = page && serveCollector(page, answer);

  const printUrls = server.printUrls.bind(server);
  server.printUrls = () => {
    printUrls();
    void current().then(({ records }) => server.config.logger.info(describe(records)));
  };
}

function startService(
  create: typeof ServiceModule.createSampleService,
  collectorPlace: ServiceModule.SampleService['records']['collectorPlace'] | null,
): ServiceModule.SampleService {
  const service = create({
    sites: numberFrom(process.env.SAMPLE_SITES),
    devices: numberFrom(process.env.SAMPLE_DEVICES),
    isCalm: Boolean(process.env.SAMPLE_CALM),
    sandbox: createScriptSandbox,
  });
  if (collectorPlace) service.records.collectorPlace = collectorPlace;
  return service;
}

/** The development server's own socket goes another way. */
function acceptSockets(
  server: Server,
  current: (cookies?: string) => Promise<ServiceModule.SampleService>,
): void {
  const sockets = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request, connection, head) => {
    const url = new URL(request.url ?? '/', `ws://${request.headers.host}`);
    if (!SOCKET_PATHS.test(url.pathname)) return;
    sockets.handleUpgrade(request, connection, head, async (socket) => {
      const { connect } = await current(request.headers.cookie);
      if (!connect(url, socket)) socket.close(1008, 'Nothing answers here');
    });
  });
}

function describe({ accounts }: ServiceModule.SampleService['records']): string {
  const people = [...accounts.values()];
  const names = people.map(
    ({ name, display_name, type }) => `    ${name}  ${display_name}, ${type}`,
  );
  return `\n  Sign in with the password "${people[0]?.password}" as\n${names.join('\n')}\n`;
}

const numberFrom = (text: string | undefined) => (text ? Number(text) : undefined);
