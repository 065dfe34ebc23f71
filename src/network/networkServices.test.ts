/*
 * Tests the network services through the injector against a sample service whose records and
 * failures the tests can set. Every test begins signed in, with the sites loaded and the first of
 * them open, and ends signed out. Where timing or a bad answer matters, the test holds the answer
 * back or replaces fetch or WebSocket, and then checks what the services keep afterwards.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { SampleService } from '../../sample-service/service';
import { holdAnswers } from '../../tests/support/holdAnswers';
import { signInAs } from '../../tests/support/sampleSession';
import type { PingReply } from './diagnostics/agentWebSocketService';

const SITE = 107_001;
let service: SampleService;

// The order counts: signing in comes first, then the sites are loaded, and then one of them is
// made the current one. Two sites are needed because a test moves on to the second.
beforeEach(async () => {
  service = await signInAs('owner', { sites: 2, devices: 5 });
  await store.dispatch(agentsThunks.loadParallel());
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
});
afterEach(async () => {
  await inject('userService').logout();
});

it('keeps the latest speed test, and says when the collector gave no answer', async () => {
  const { startSpeedTest, fetchNetworkInfo, getLastSpeedTest } = inject('netToolsService');
  const { speedTest } = await startSpeedTest(7);
  expect(getLastSpeedTest().download.value).toBe(speedTest.speed?.download);
  // From here on every request is answered with an empty object, which must lead to a rejection
  // with the plain text and not an Error.
  vi.stubGlobal('fetch', async () => Response.json({}));
  await expect(fetchNetworkInfo()).rejects.toBe('ERROR_204_NO_RESPONSE');
});

it('a speed test that ends on another site is kept for nobody', async () => {
  const { startSpeedTest, getLastSpeedTest } = inject('netToolsService');
  // Holds the answer back, so that the site can change while the test is still running.
  const release = holdAnswers('/network/speed-test?');
  const test = startSpeedTest(7);
  await inject('agentService').loadCurrentAgentResourcesProView({
    stateParams: { agentId: SITE + 1 },
  });
  // Read after the change of site and before the answer arrives; the same object must still be
  // there afterwards. The caller who started the test gets the result all the same.
  const known = getLastSpeedTest();
  await release();
  expect((await test).speedTest.speed?.download).toBeGreaterThan(0);
  expect(getLastSpeedTest()).toBe(known);
});

it('a finding marked as safe counts no more, also after the next reading', async () => {
  const security = inject('securityService');
  // Written straight into the sample service's records, so only a reading from there can bring it
  // to the client.
  service.records.securityIssues.get(SITE).set(9, {
    id: 9,
    type: 'DEFAULT_PASSWORD',
    status: 'OPEN',
    key: 'admin',
    last_update: '2026-01-05T08:00:00Z',
    device_id: null,
  });
  const site = inject('agentService').getCurrentAgent();
  const issue = (await security.getIssuesForCurrentAgent(true)).find(({ id }) => id === 9);
  if (!issue) throw new Error('It was not read');
  // Taken after the reading, so it includes the new finding. Marking it must lower the count by
  // one at once.
  const count = site?.discovered_issues_count ?? 0;
  await security.setIssueAsSafe('default-password', issue);
  expect(site?.discovered_issues_count).toBe(count - 1);
  // Reading anew would bring the old count back if the mark had been kept on the client alone.
  await security.getIssuesForCurrentAgent(true);
  expect(site?.discovered_issues_count).toBe(count - 1);
  await security.deleteIssue(issue.type, issue);
  expect(site?.discovered_issues.some(({ id }) => id === 9)).toBe(false);
});

it('a scan that has started counts as started, also when nobody can read it', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Fails the next reading of the scans once, while the request that starts one goes through.
  service.records.failures.push({ path: '/tcp-ports-scan', method: 'GET', status: 500, times: 1 });
  await inject('securityService').startTCPPortScan();
  const [scan] = await inject('securityService').getLastTwoScansForCurrentAgent(true);
  // The scan must be listed as running although the reading failed.
  expect(scan?.status).toBe('RUNNING');
});

it('a session of pings ends with the 60th reply', async () => {
  const sent: string[] = [];
  // Records what is sent and keeps the latest instance, so that the test can call its handlers in
  // the way a browser would on opening, on messages and on closing.
  class Line extends EventTarget {
    static latest: Line;
    onopen = () => {};
    onmessage = (_event: { data: string }) => {};
    onclose = (_event: Event) => {};
    close = vi.fn();
    constructor(readonly url: string) {
      super();
      Line.latest = this;
    }
    send(text: string) {
      sent.push(text);
    }
  }
  vi.stubGlobal('WebSocket', Line);
  const completed = vi.fn();
  rootScope.$on('PingSessionCompleted', completed);
  const replies: PingReply[] = [];
  const { connectToTheAgent } = inject('agentWebSocketService');
  // Not awaited, as the replies are sent by hand below. The socket has to exist once this call
  // returns, because the next line already uses it.
  void connectToTheAgent('ws://a', '10.0.0.1', (reply) => replies.push(reply));
  Line.latest.onopen();
  expect(JSON.parse(sent[0] ?? '')).toMatchObject({ command: 'LIVE_PING', count: 60 });
  for (let sequence = 1; sequence <= 60; sequence++) {
    Line.latest.onmessage({ data: JSON.stringify({ sequence, rtd: 4 }) });
  }
  // The 60th reply ends the session and isn't handed on: sequences 1 to 59 reach the callback,
  // then the event is sent and the line closed, each once.
  expect(replies).toHaveLength(59);
  expect(completed).toHaveBeenCalledOnce();
  expect(Line.latest.close).toHaveBeenCalledOnce();

  // A second session creates a new socket, so the handler below belongs to this one. A close
  // before the end rejects with that very event.
  const next = connectToTheAgent('ws://a', '10.0.0.1', () => {});
  const closed = new Event('close');
  Line.latest.onclose(closed);
  await expect(next).rejects.toBe(closed);
});

// Pairing succeeds for the mode "RESTRICTED" and for true, and is refused for "OPEN".
it.each([
  ['RESTRICTED', true],
  [true, true],
  ['OPEN', false],
])('a collector in mode %s can be paired: %s', async (mode, expected) => {
  // The parameters are declared, though unused, so that the recorded call has a typed second
  // argument to read the headers from.
  const asked = vi.fn(async (_url: string, _init: RequestInit) => Response.json({ mode }));
  vi.stubGlobal('fetch', asked);
  const pairing = inject('discoveryService').attemptAgentPairing('192.168.1.4', 3000);
  expect(
    await pairing.then(
      () => true,
      () => false,
    ),
  ).toBe(expected);
  const [, sent] = asked.mock.lastCall ?? [];
  // The request goes to an address on the local network, so the session token must not go with it.
  expect(new Headers(sent?.headers).has('X-Session-Token')).toBe(false);
});
