/*
 * Checks that damaged answers do little harm: one broken record costs only itself, and an unusable
 * body leaves a list as it was. `lists` tells for each kind of record how to recognise its
 * request, read it and see what is shown. The two tables run over all of these; `answerOtherwise`
 * lets the sample service answer and changes the text on its way back.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { agentsThunks } from '../sites/agentsThunks';
import { store } from './store';

interface Listing {
  /** Its request names this. */
  asked: string;
  /**
   * May reject when the body is unusable; the second table accepts that and looks only at what is
   * shown.
   */
  read(): Promise<unknown>;
  /** One line for each record that people see. */
  shown(): string[];
  /** What a record may lack; `null` stands for the whole record. */
  lacks: (string | null)[];
}

const sites = () => Object.values(inject('agentService').data.agents);
const devices = () => inject('deviceService').data.devices;
const user = () => inject('userService').getUser();
const siteNames = () => sites().map(({ display_name }) => display_name);

const lists: Record<string, Listing> = {
  sites: {
    asked: 'fetchUserAgentsDynamicData',
    read: () => store.dispatch(agentsThunks.load()),
    shown: siteNames,
    lacks: [null, 'id', 'display_name', 'status'],
  },
  'sites of the older overview': {
    asked: '/overview',
    read: () => inject('agentService').getAvailableAgents(),
    shown: siteNames,
    lacks: [null, 'id', 'display_name', 'status'],
  },
  devices: {
    asked: '/107001/device',
    read: () => inject('deviceService').getDevices(),
    shown: () => devices().map(({ name }) => String(name)),
    lacks: [null, 'id'],
  },
  links: {
    asked: '/107001/link',
    // They come with every fourth refresh.
    read: () => Promise.all([1, 2, 3, 4].map(() => inject('deviceService').getDevices())),
    // A link is kept on the device that is plugged in, so the lines are gathered from all devices,
    // each as device, host and outlet.
    shown: () =>
      devices().flatMap(({ id, plugged_in_outlet }) =>
        plugged_in_outlet.map(({ device_id, outlet_id }) => [id, device_id, outlet_id].join()),
      ),
    lacks: [null, 'outlet', 'host_device_id'],
  },
  channels: {
    asked: '/communication-channel',
    read: () => user().fetchCommunicationChannels(true),
    shown: () => (user().communicationChannels ?? []).map(({ endpoint }) => endpoint),
    lacks: [null, 'type'],
  },
  'rules for devices': {
    asked: '/107001/alert-profile',
    read: () => inject('alertService').getAlerts(107_001),
    shown: () => Object.keys(inject('alertService').data.alerts),
    lacks: [null, 'monitored_devices', 'event_handlers'],
  },
};

let service: SampleService;
beforeEach(async () => {
  // Keeps the expected complaints out of the output and lets the first table check that one was
  // made.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  service = await signInAs('owner', { sites: 4, devices: 60 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({
    stateParams: { agentId: 107_001 },
  });
  await user().fetchCommunicationChannels(true);
});
afterEach(() => inject('userService').logout());

/** Changes the answer to one question, as the service would send it. */
function answerOtherwise(asked: string, change: (body: string) => string): void {
  const { fetch } = service;
  vi.spyOn(service, 'fetch').mockImplementation(async (request) => {
    // Some requests are told apart by the end of their address, others only by their text. The
    // text is read from a clone, because a body can be read only once and the real `fetch` still
    // needs it.
    const isMeant = request.url.endsWith(asked) || (await request.clone().text()).includes(asked);
    const answer = await fetch(request);
    return isMeant ? new Response(change(await answer.text())) : answer;
  });
}

/** The records of a list, wherever they stand in its answer. */
const recordsIn = (answer: unknown): Record<string, unknown>[] => {
  // Records may lie under `data.agents.data`, under `agent` or be the answer itself. What comes
  // back is a part of the parsed answer, not a copy, so changing it changes the answer.
  const { agent, data } = answer as { agent?: object; data?: { agents: { data: [] } } };
  return (data?.agents.data ?? agent ?? answer) as Record<string, unknown>[];
};

// One test for each field that may be lacking: `links` alone gives three, for the whole record,
// `outlet` and `host_device_id`.
it.each(
  Object.entries(lists).flatMap(([name, { lacks }]) => lacks.map((lack) => [name, lack] as const)),
)('one broken record among the %s is left out (without %s)', async (name, lack) => {
  const { asked, read, shown } = lists[name] as Listing;
  await read();
  const before = shown();
  answerOtherwise(asked, (body) => {
    const answer = JSON.parse(body);
    const records = recordsIn(answer);
    // The first key, '0' in an array, serves lists and records by id alike.
    const [key = ''] = Object.keys(records);
    const { [lack ?? '']: _lost, ...rest } = records[key as never] as Record<string, unknown>;
    // Puts the damaged record back in its old place, or `null` when the whole record is to be
    // missing.
    Object.assign(records, { [key]: lack ? rest : null });
    return JSON.stringify(answer);
  });
  await read();
  expect(shown()).toHaveLength(before.length - 1);
  // The remaining lines must all have been there before, so no record may show up half filled in
  // place of the lost one.
  expect(before).toEqual(expect.arrayContaining(shown()));
  expect(console.error).toHaveBeenCalledWith(expect.stringContaining('broken'), expect.anything());
});

// An empty body and '<html>' are no JSON at all; 'null' can be parsed but holds no records.
it.each(
  Object.keys(lists).flatMap((name) => ['', 'null', '<html>'].map((body) => [name, body] as const)),
)('%s stay as they were when the answer is "%s"', async (name, body) => {
  const { asked, read, shown } = lists[name] as Listing;
  await read();
  const before = shown();
  answerOtherwise(asked, () => body);
  await read().catch(() => {});
  // Without this, a list that was empty all along would pass the comparison below.
  expect(before).not.toEqual([]);
  expect(shown()).toEqual(before);
});

it('a device opens with the keys that tell what they are for', async () => {
  answerOtherwise('/107001/device', (body) => {
    const [first, ...others] = JSON.parse(body);
    // Only the last key has a purpose. The other two must go, while the device that carries them
    // stays, so the count is unchanged.
    const device_access_keys = [null, {}, { purpose: 'DEVICE_MANAGEMENT' }];
    return JSON.stringify([{ ...first, device_access_keys }, ...others]);
  });
  const count = devices().length;
  await inject('deviceService').getDevices();
  expect(devices()).toHaveLength(count);
  expect(devices()[0]?.device_access_keys).toEqual([{ purpose: 'DEVICE_MANAGEMENT' }]);
});
