// node bench/deviceLoad.mjs
// The time from the arrival of the answer about a site's 10,000 devices until the application can
// use them: reading the text, building the devices, and working out what they are to one another. Then
// what one accepted write costs while screens show a thousand of them.
import { createServer } from 'vite';

const DEVICES = 10_000;
const SHOWN = 1_000;
/**
 * The first third of the rounds is dropped before the median, so 15 rounds leave 10 that count.
 * The writes also take one shown device per round, which needs SHOWN to be at least as large as
 * this.
 */
const ROUNDS = 15;
const SITE = 107_001;

/**
 * In middleware mode Vite opens no port of its own; it serves here only to compile the
 * application's TypeScript and run it inside this Node process.
 */
const vite = await createServer({
  server: { middlewareMode: true, ws: false, watch: null },
  logLevel: 'error',
});
const load = (path) => vite.ssrLoadModule(`/src/${path}.ts`);
const { registerServices, inject } = await load('platform/injector');
const { addReducers, store } = await load('domain/core/store');
const { createConfigService } = await load('api/configService');
const { createDeviceContext } = await load('domain/devices/facts/deviceContext');
const { deriveFlags } = await load('domain/devices/openSite/deriveFlags');
const { takeInLinks } = await load('domain/devices/openSite/deviceLinks');
const { mergeRecords } = await load('domain/devices/openSite/mergeRecords');
const { beforeAsking } = await load('domain/core/acceptedWrites');
const { devicesWritten, takeInDevices } = await load('domain/devices/openSite/takeInDevices');
for (const subject of [
  'alerts',
  'catalogues',
  'core',
  'devices',
  'organizations',
  'people',
  'sites',
]) {
  const { manifest } = await load(`domain/${subject}/${subject}.services`);
  registerServices(manifest.services ?? {});
  addReducers(manifest.reducers ?? {});
}

const { createSampleService } = await vite.ssrLoadModule('/sample-service/service.ts');
const { INTERNAL_TYPES } = await vite.ssrLoadModule('/sample-service/catalogues/internalTypes.ts');
const { USER_TYPES } = await vite.ssrLoadModule('/sample-service/catalogues/userTypes.ts');

// The catalogues come the way they do after a sign-in, but without one.
globalThis.location = new URL('http://sample.test');
// Any address without "internal-type" gets the user types, so a further request made during the
// setup would be answered with them too.
globalThis.fetch = async (url) =>
  Response.json(url.includes('internal-type') ? INTERNAL_TYPES : USER_TYPES);
registerServices({
  $localStorage: () => ({ getObject: () => ({}), setObject() {}, set() {} }),
  configService: createConfigService,
  authService: () => ({ isSessionActive: () => true, getSessionToken() {}, getAlias() {} }),
});
inject('configService').setCellUrl(`${location}user-api/v1/`);
await inject('internalTypeService').getInternalTypes();
await inject('userTypeService').getUserTypes();

const { records } = createSampleService({ sites: 1, devices: DEVICES });
/**
 * Kept as text so that each round can parse its own objects and no round sees what an earlier one
 * did to them.
 */
const answer = JSON.stringify([...records.devices.of(SITE).values()]);
const linkAnswer = JSON.stringify(records.links.get(SITE));
const { data, clearData } = inject('deviceService');

const times = { parsing: [], building: [], deriving: [], refreshing: [], writing: [] };
/**
 * Only synchronous work is measured in full: for a function that returns a promise, the clock
 * would stop at its first await.
 */
function timed(name, run) {
  const start = performance.now();
  const result = run();
  times[name].push(performance.now() - start);
  return result;
}

for (let round = 0; round < ROUNDS; round++) {
  // The same data object is used in every round, so it has to be emptied first; otherwise building
  // would merge into the devices of the round before.
  clearData();
  const [devices, links] = timed('parsing', () => [JSON.parse(answer), JSON.parse(linkAnswer)]);
  const context = createDeviceContext();
  timed('building', () => mergeRecords(data, devices, { isWhole: true, context }));
  timed('deriving', () => {
    takeInLinks(data, links);
    deriveFlags(data, data.devices, context);
  });
  // Parsed outside the clock, into new objects with equal content: the refresh can't recognize
  // them by identity and has to compare values.
  const sameAgain = JSON.parse(answer);
  const asked = beforeAsking();
  timed('refreshing', () => takeInDevices(sameAgain, { asked, isComplete: true }));
}

const { deviceActions } = await load('domain/devices/store/devicesSlice');
const { createDeviceDtoFromServiceToEntity } = await load('domain/devices/store/deviceState');
const shown = data.devices.slice(0, SHOWN);
store.dispatch(deviceActions.loadedMany(shown.map(createDeviceDtoFromServiceToEntity)));
// Each write goes to another device, because writing the same model to one device twice would
// change nothing the second time.
for (const { id } of shown.slice(0, ROUNDS)) {
  timed('writing', () => devicesWritten([{ id, user_model: 'Another' }]));
}

/** The first rounds, before the code is compiled, don't count. */
const median = (name) => {
  // With 15 rounds, slice(5) keeps 10 times and index 5 picks the sixth smallest. The slice is a
  // copy, so sorting leaves the recorded order alone.
  const settled = times[name].slice(ROUNDS / 3).sort((a, b) => a - b);
  return settled[Math.floor(settled.length / 2)];
};
const parsing = median('parsing');
const steps = ['parsing', 'building', 'deriving'];
const total = steps.reduce((sum, name) => sum + median(name), 0);
console.log(
  `${data.devices.length} devices, ${(answer.length / 1e6).toFixed(0)} MB: ` +
    steps.map((name) => `${name} ${median(name).toFixed(0)} ms`).join(', ') +
    `; usable after ${total.toFixed(0)} ms, ${(total / parsing).toFixed(1)} times the parsing`,
);
console.log(`A refresh that changes nothing: ${median('refreshing').toFixed(0)} ms after parsing`);
console.log(`A write to one device: ${median('writing').toFixed(1)} ms`);
await vite.close();
