/*
 * Tests live ping against a fake WebSocket. The first test goes through the whole application,
 * from the link of a device to the figures in the dialog; the second calls `runLivePing` directly
 * and breaks its lines under fake timers. Both read `Line.all`, where each fake socket enters
 * itself on creation, so the last entry is the line in use.
 */
import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { PingReply } from '@/network/diagnostics/agentWebSocketService';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';
import { PATIENCE } from '../../../tests/support/patience';
import { runLivePing } from './runLivePing';

const SITE = 107_001;
const person = userEvent.setup();

/** A line to a collector that answers when it is told to. */
class Line {
  static all: Line[] = [];
  onopen = () => {};
  onmessage = (_event: { data: string }) => {};
  onclose = (_event: Event) => {};
  onerror = (_event: Event) => {};
  isClosed = false;
  constructor(readonly url: string) {
    Line.all.push(this);
  }
  send() {}
  close() {
    // Remembers the call and then reports the close at once, where a real socket would do so
    // later.
    this.isClosed = true;
    this.onclose(new Event('close'));
  }
  /**
   * A null stands for a ping without an answer. `act` lets React finish rendering each reply
   * before the next one comes.
   */
  reply(...delays: (number | null)[]) {
    for (const rtd of delays) {
      act(() => this.onmessage({ data: JSON.stringify({ rtd } satisfies PingReply) }));
    }
  }
}

beforeEach(() => {
  // The list is static and outlives a test; without a new one, the counts below would include the
  // lines of the test before.
  Line.all = [];
  vi.stubGlobal('WebSocket', Line);
});
// Brings the real timers back even when the second test fails before it does so itself.
afterEach(() => vi.useRealTimers());

it('a device is pinged for as long as somebody watches', async () => {
  const options = { sites: 1, devices: 20, isCalm: true };
  const service = await openApplication('owner', `/site/${SITE}/devices`, options);
  const device = [...service.records.devices.of(SITE).values()].at(-1);
  if (!device) throw new Error('The site has no devices');
  service.records.timeline.bringBack(device);
  await person.click(await screen.findByRole('link', { name: device.name }));
  await person.click(await screen.findByRole('button', { name: 'Live ping' }));
  // Its script comes first.
  await expect.poll(() => Line.all.length).toBeGreaterThan(0);
  const line = Line.all.at(-1);
  const figures = () =>
    ['Best', 'Average', 'Worst', 'Lost'].map(
      (name) => screen.getByText(name, { selector: 'dt' }).nextSibling?.textContent,
    );
  expect(figures()).toEqual(['-', '-', '-', '-']);
  line?.reply(12, 4, null, 8);
  await screen.findByText('4 of 60');
  // The lost ping counts only for the loss: the average is (12 + 4 + 8) / 3 = 8, and 1 of 4 lost
  // is 25%.
  expect(figures()).toEqual(['4ms', '8ms', '12ms', '25%']);
  // With the 4 replies above these make the full 60.
  line?.reply(...Array(56).fill(8));
  await screen.findByText('60 of 60');

  await person.click(screen.getByRole('button', { name: 'Close' }));
  await person.click(await screen.findByRole('button', { name: 'Live ping' }));
  await screen.findByText('Asking the site…');
  // Opening the dialog again has to make a new line, not take up the finished one.
  await expect.poll(() => Line.all.at(-1)).not.toBe(line);
  await person.click(screen.getByRole('button', { name: 'Close' }));
  expect(Line.all.at(-1)?.isClosed).toBe(true);
  // The second time the address was known.
  expect(new Set(Line.all.map(({ url }) => url)).size).toBe(1);
});

it('a line that breaks is tried ten times, unless nobody waits for it any more', async () => {
  const onFailed = vi.fn();
  const ping = async (lifetime: AbortSignal) => {
    const before = Line.all.length;
    void runLivePing({ siteId: SITE, address: '10.0.0.1' }, lifetime, {
      onReplies() {},
      onFailed,
    });
    // The line is not there yet when `runLivePing` returns, so this waits for one more than
    // before.
    await vi.waitFor(() => expect(Line.all.length).toBeGreaterThan(before), PATIENCE);
  };
  const breakLines = async (times: number) => {
    for (let time = 0; time < times; time++) {
      Line.all.at(-1)?.onerror(new Event('error'));
      await vi.advanceTimersByTimeAsync(2000);
    }
  };
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await ping(new AbortController().signal);
  await breakLines(12);
  // The first line counts as a try: ten lines in all, and one report of failure. The last two of
  // the twelve rounds change nothing.
  expect([Line.all.length, onFailed.mock.calls.length]).toEqual([10, 1]);

  const dialog = new AbortController();
  await ping(dialog.signal);
  await breakLines(2);
  dialog.abort();
  await breakLines(3);
  // One new line and two retries are added to the ten, 13 in all. After the abort no line follows,
  // and giving up that way is not reported as a failure.
  expect([Line.all.length, onFailed.mock.calls.length]).toEqual([13, 1]);
  vi.useRealTimers();
  await inject('userService').logout();
});
