/*
 * Checks how the chat's websocket introduces itself, hands out messages and spaces its attempts to
 * connect. A fake socket class collects its instances in a shared list, so that a longer list
 * means another attempt. The tests call the handlers of the newest instance themselves and move a
 * fake clock, which makes pauses of minutes measurable at once.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { signInAs } from '../../../../tests/support/sampleSession';
import { ChatSocket } from './ChatSocket';
import { connect, hangUp } from './supportLine';

class Line {
  static all: Line[] = [];
  /**
   * ChatSocket compares readyState with WebSocket.OPEN, so the class that replaces WebSocket needs
   * it too.
   */
  static readonly OPEN = 1;
  readyState = 0;
  sent: string[] = [];
  onopen = () => {};
  onmessage = (_event: { data: string }) => {};
  onclose = () => {};
  constructor(readonly url: string) {
    Line.all.push(this);
  }
  send(text: string) {
    this.sent.push(text);
  }
  close() {
    // Ends at once, within the call, where a real socket reports its end later.
    this.onclose();
  }
}
const last = () => Line.all.at(-1) as Line;

beforeEach(async () => {
  await signInAs('deputy', { sites: 1, devices: 1 });
  Line.all = [];
  vi.stubGlobal('WebSocket', Line);
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

/** Seconds until it dials again after its connection has ended. */
function pauseAfter(end: () => void): number {
  // Counted before the connection ends, so that an attempt made within end() itself gives 0.
  const count = Line.all.length;
  end();
  let seconds = 0;
  // The bound is the answer for "never": 1000 means that nobody dialled, and it lies above the
  // longest pause of 600.
  for (; Line.all.length === count && seconds < 1000; seconds++) vi.advanceTimersByTime(1000);
  return seconds;
}

it('says who it is, under the partner, and hands messages to those who listen for them', () => {
  const chat = new ChatSocket();
  const heard: string[] = [];
  const first = (text: string) => heard.push(`first ${text}`);
  chat.onMessage('message', first);
  chat.onMessage('message', (text) => heard.push(`second ${text}`));
  // A function that was never registered must not cost another listener its place.
  chat.removeEventListener(() => {});
  last().onopen();
  expect(last().url).toMatch(/\/user\/71001\/chat$/);
  expect(JSON.parse(last().sent[0] ?? '')).toEqual({ 'X-Session-Token': expect.any(String) });
  // Only the first frame has listeners; an unknown type and text that is no JSON pass without an
  // error.
  for (const data of ['{"type":"message","data":"A"}', '{"type":"other","data":"B"}', 'no JSON']) {
    last().onmessage({ data });
  }
  chat.removeEventListener(first);
  last().onmessage({ data: '{"type":"message","data":"C"}' });
  expect(heard).toEqual(['first A', 'second A', 'second C']);
  chat.close();
});

it('dials again ever more patiently, and at once only after a connection that lasted', () => {
  const chat = new ChatSocket();
  const refuse = () => {
    // Opened and closed in the same moment, the connection does not last the 10 seconds that would
    // reset the delay.
    last().onopen();
    last().onclose();
  };
  // The first attempt sets the delay to 1, and each further one adds 1 before its own connection
  // ends: 1, 2, 3.
  expect([pauseAfter(refuse), pauseAfter(refuse), pauseAfter(refuse)]).toEqual([1, 2, 3]);
  // More attempts than the limit has seconds, so the delay has surely stopped growing at 600.
  for (let attempt = 0; attempt < 700; attempt++) pauseAfter(() => last().onclose());
  expect(pauseAfter(refuse)).toBe(600);
  last().onclose();
  expect(pauseAfter(() => dispatchEvent(new Event('online')))).toBe(0);
  // It dials once, also when the pause would have been over.
  expect(pauseAfter(() => {})).toBe(1000);

  last().onopen();
  // A minute is longer than the 10 seconds after which the delay returns to 0, so the next attempt
  // falls within the first second.
  vi.advanceTimersByTime(60_000);
  expect(pauseAfter(() => last().onclose())).toBeLessThanOrEqual(1);

  last().onclose();
  // Closed in the middle of a pause: the attempt that was waiting must not come any more.
  chat.close();
  expect(pauseAfter(() => {})).toBe(1000);
});

it('dials at once when somebody asks for support again after a refusal', async () => {
  const ask = () => void connect().catch(() => {});
  ask();
  // Refusals lengthen the pause well beyond a second, so the 0 below can only come from asking
  // again.
  for (let attempt = 0; attempt < 20; attempt++) pauseAfter(() => last().onclose());
  last().onclose();
  expect(pauseAfter(ask)).toBe(0);
  hangUp();
});
