/*
 * Tries the service in one process: failures on demand, giving up a request, a live ping over a
 * socket, and sheer size. Each test makes a service of its own, so nothing carries over between
 * them. Requests go in as a browser would send them, while `service.records` is used to prepare a
 * state or to compare it with the answers.
 */
import { expect, test, vi } from 'vitest';
import { ask, askAs } from './core/askAs';
import type { SampleSocket } from './core/sockets';
import { createSampleService } from './service';

const LOOKUP = '/portal-api/v1/user/owner@sample.test';

test('fails on demand, and only as often as told', async () => {
  const service = createSampleService();
  const { failures } = service.records;
  // Good for two failures: the first lookup takes one, the country request doesn't match the path
  // and takes none, the second lookup takes the other, and the third gets through.
  failures.push({ path: '/user/*@sample', status: 503, times: 2 });
  expect((await ask(service, LOOKUP)).status).toBe(503);
  expect((await ask(service, '/portal-api/v1/country')).status).toBe(200);
  expect((await ask(service, LOOKUP)).status).toBe(503);
  expect((await ask(service, LOOKUP)).status).toBe(200);

  await ask(service, '/sample/failures', { body: { noAnswer: true } });
  // Without `times` the rule doesn't wear out, so it holds for three requests in a row and until
  // the DELETE.
  for (let i = 0; i < 3; i++) await expect(ask(service, LOOKUP)).rejects.toThrow(TypeError);
  await ask(service, '/sample/failures', { method: 'DELETE' });
  expect((await ask(service, LOOKUP)).status).toBe(200);
});

test('a delayed request can be given up', async () => {
  const service = createSampleService();
  service.records.failures.push({ delay: 60_000 });
  const giveUp = new AbortController();
  // Not awaited yet: the request has to be waiting out its delay when it is aborted. Aborting
  // before the call would only test the check at the start of `fetch`.
  const answer = service.fetch(new Request('http://sample.test/', { signal: giveUp.signal }));
  giveUp.abort();
  await expect(answer).rejects.toThrow('abort');
});

test('pings a device over a socket, and only where something listens', async () => {
  // The clock is replaced before the socket is connected, so that timers started from then on obey
  // `advanceTimersByTime`.
  vi.useFakeTimers();
  const service = createSampleService();
  const sent: string[] = [];
  const listeners = new Map<string, (event: { data: unknown }) => void>();
  const socket: SampleSocket = {
    send: (text) => sent.push(text),
    close: () => {},
    addEventListener: (type: string, listener: (event: { data: unknown }) => void) =>
      listeners.set(type, listener),
  };
  const askOwner = await askAs(service, 'owner');
  const { connection } = (await askOwner('71001/agent/107001/wss-session', { body: {} })).body;
  expect(service.connect(new URL('ws://sample.test/wss-api/v1/nowhere'), socket)).toBe(false);
  expect(service.connect(new URL(connection.link), socket)).toBe(true);

  const [device] = service.records.devices.of(107_001).values();
  const command = {
    interval_ms: 500,
    count: 3,
    session_id: 1,
    destination: device?.ip_addresses[0],
  };
  // Plays the other end of the socket by calling the listener that the service has registered for
  // messages.
  listeners.get('message')?.({ data: JSON.stringify({ command: 'LIVE_PING', ...command }) });
  // Three pings, 500 ms apart, are over within two seconds. Ten seconds therefore also show that
  // no fourth one follows.
  vi.advanceTimersByTime(10_000);
  vi.useRealTimers();
  expect(sent.map((text) => JSON.parse(text).rtd)).toEqual(Array(3).fill(expect.any(Number)));
});

test('holds ten thousand sites, and as many devices on one, that agree with their counters', async () => {
  // The clock stands still, so the counters and the device list, asked for one after the other,
  // describe the same moment.
  const start = Date.now();
  const service = createSampleService({ sites: 10_000, devices: 10_000, now: () => start });
  const askOwner = await askAs(service, 'owner');
  const query = `{
    agents(size: 10000, sorting: [{ field: "display_name" }]) {
      data { id display_name counters { devices devices_online important_devices_offline } }
    }
  }`;
  const { data } = (await askOwner('71001/search', { body: { query } })).body.data.agents;
  expect(new Set(data.map((site: { display_name: string }) => site.display_name)).size).toBe(
    10_000,
  );

  const big = data.find((site: { id: number }) => site.id === 107_001);
  const { body: devices } = await askOwner('71001/agent/107001/device');
  const online = devices.filter((device: { status: string }) => device.status === 'ONLINE');
  // The counters from the search have to agree with the devices counted one by one, and below with
  // the stored record too.
  expect([devices.length, online.length]).toEqual([
    big.counters.devices,
    big.counters.devices_online,
  ]);
  expect(service.records.sites.get(107_001)?.counters).toMatchObject(big.counters);
  expect(new Set(devices.map((device: { mac: string }) => device.mac)).size).toBe(10_000);
});
