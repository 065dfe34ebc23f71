// node bench/sitePoll.mjs
// The time that a poll of 10,000 sites takes from the parsed answer to the store, as a ratio to an
// entity adapter that only replaces its records with the same answer.
import { configureStore, createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { createServer } from 'vite';

const SITES = 10_000;
const ROUNDS = 60;

const vite = await createServer({
  server: { middlewareMode: true, ws: false, watch: null },
  logLevel: 'error',
});
const load = (path) => vite.ssrLoadModule(`/src/${path}`);
const { registerServices } = await load('platform/injector.ts');
const { agentFactory } = await load('domain/sites/agentFactory.ts');
const { createAgentService } = await load('domain/sites/agentService.ts');
const { agentsReducer } = await load('domain/sites/agentsSlice.ts');
const { addReducers, store } = await load('domain/core/store.ts');
const { beforeAsking } = await load('domain/core/acceptedWrites.ts');
const { takeInSites } = await load('domain/sites/takeInSites.ts');
registerServices({ agentService: createAgentService, agentFactory: () => agentFactory });
addReducers({ agents: agentsReducer });

const adapter = createEntityAdapter();
const bareSlice = createSlice({
  name: 'bare',
  initialState: adapter.getInitialState(),
  reducers: { setAll: adapter.setAll },
});
const bareStore = configureStore({
  reducer: bareSlice.reducer,
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
});

/** Of a site whose status changes from answer to answer, or stays as it is. */
const site = (index, change) => ({
  id: 107_001 + index,
  display_name: `Site ${index}`,
  health_status: 'HEALTHY',
  status: { value: 'ONLINE', last_change: `2026-01-05T08:00:${change}Z` },
  important_devices_total: 5,
  important_devices_offline: 0,
  discovered_issues_count: 0,
  chat_status: 'NO_CHAT',
  organization: { id: 501 + (index % 16), name: 'Hanse Health Group' },
  keeper: { name: 'owner@sample.test' },
});

/** As it comes out of the parser: nothing is shared with the answer before. */
const answer = (round, changes) =>
  JSON.parse(
    JSON.stringify(
      Array.from({ length: SITES }, (_, index) => site(index, index < changes ? round : 0)),
    ),
  );

function median(run) {
  const times = Array.from({ length: ROUNDS }, (_, round) => run(round + 1)).slice(ROUNDS / 3);
  return times.sort((a, b) => a - b)[Math.floor(times.length / 2)];
}

function timed(records, take) {
  const start = performance.now();
  take(records);
  return performance.now() - start;
}

const poll = (records) => takeInSites(records, { asked: beforeAsking(), isComplete: true });
const setAll = (records) => bareStore.dispatch(bareSlice.actions.setAll(records));
let dispatches = 0;
store.subscribe(() => dispatches++);

for (const changes of [100, 0]) {
  poll(answer(0, 0));
  dispatches = 0;
  const ours = median((round) => timed(answer(round, changes), poll));
  const perPoll = dispatches / ROUNDS;
  const bare = median((round) => timed(answer(round, changes), setAll));
  console.log(
    `${changes} of ${SITES} sites changed: ${ours.toFixed(1)} ms, ${perPoll} dispatches; ` +
      `bare setAll ${bare.toFixed(1)} ms; ratio ${(ours / bare).toFixed(2)}`,
  );
}
await vite.close();
