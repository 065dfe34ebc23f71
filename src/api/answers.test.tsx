/*
 * Drives useAnswer and useWrite through small components, against a signed-in sample session. The
 * tests swap two variables, one that answers the question and one that accepts or refuses the
 * write, and then look at the text on the screen and at how often was asked. Many hold a promise
 * open and settle it by hand, so that a write, a sign-out or a change of the clock falls between a
 * question and its answer. Each test gets a new session and a new mock, so its counts start at
 * zero.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Activity } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Toggle } from '@/kit/Toggle';
import { inject } from '@/platform/injector';
import { signInAs } from '../../tests/support/sampleSession';
import { ApiFailure } from './failure';
import { type Question, question } from './question';
import { changeAnswer, changeAnswers, renewAnswers } from './sessionAnswers';
import { useAnswer } from './useAnswer';
import { useWrite } from './useWrite';

const SITE = 107_001;
const person = userEvent.setup();

let accept = async () => {};
let answer = vi.fn(async (_lifetime: AbortSignal) => 'on');
/**
 * The arrow reads the variable at the time of asking. Handing over the mock itself would bind the
 * question to the first one, which beforeEach replaces.
 */
const alerts = question('alerts', (lifetime, _siteId: number) => answer(lifetime));

beforeEach(async () => {
  await signInAs('owner', { sites: 1 });
  answer = vi.fn(async () => 'on');
  accept = async () => {};
});
// The screens go first, so that nothing is still mounted when the session ends.
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

/**
 * The switch shows the wanted value while there is one, and the answer otherwise. A wanted false
 * counts as well, since ?? passes over only null and undefined.
 */
function Alerts({ siteId = SITE, showsRefusal = true }) {
  const { answer: state, hasFailed, isFormer } = useAnswer(alerts(siteId), { keepsFormer: true });
  const change = useWrite((_isOn: boolean) => accept(), {
    failed: 'SOMETHING_WENT_WRONG',
    renews: [alerts],
    showsRefusal,
  });
  return (
    <>
      <p>
        {hasFailed ? 'failed' : `alerts ${state}`}
        {isFormer && ' (before)'}
      </p>
      <Toggle
        aria-label="Alerts"
        checked={change.wanted ?? state === 'on'}
        loading={change.isBusy}
        onChange={({ target }) => void change.run(target.checked)}
      />
      {change.refusal && <p role="alert">{Object.values(change.refusal).join(' ')}</p>}
    </>
  );
}

/**
 * Throws when there are two switches, so a test that draws two screens has to unmount one before
 * it clicks.
 */
const toggle = () => screen.getByRole<HTMLInputElement>('switch');

it('two screens share one answer, which an accepted write renews', async () => {
  const { unmount } = render(<Alerts />);
  render(<Alerts />);
  await waitFor(() => expect(screen.getAllByText('alerts on')).toHaveLength(2));
  expect(answer).toHaveBeenCalledOnce();
  unmount();
  // Set before the click: the write renews the question, and that second call is what brings
  // "off".
  answer.mockResolvedValue('off');
  await person.click(toggle());
  await screen.findByText('alerts off');
  expect(answer).toHaveBeenCalledTimes(2);
});

/**
 * Without rows there is no question at all, so nothing is asked until they arrive.
 */
function Counted({ rows, site = SITE }: { rows?: string; site?: number }) {
  const { answer: count } = useAnswer(rows ? alerts(site) : undefined, { since: rows });
  return <p>{`${count} of ${rows}`}</p>;
}

it('what goes by another answer is asked once with the first one, and again with the next', async () => {
  const { rerender } = render(<Counted />);
  rerender(<Counted rows="first" />);
  await screen.findByText('on of first');
  expect(answer).toHaveBeenCalledOnce();
  answer.mockResolvedValue('off');
  rerender(<Counted rows="next" />);
  await screen.findByText('off of next');
  expect(answer).toHaveBeenCalledTimes(2);
  // Another question that comes with them is asked once, too.
  rerender(<Counted rows="others" site={SITE + 1} />);
  // The rows and the site change in one render. The count goes from 2 to 3, where asking once for
  // each change would make it 4.
  await screen.findByText('off of others');
  expect(answer).toHaveBeenCalledTimes(3);
});

function Polled() {
  return <p>{`polled ${useAnswer(alerts(SITE), { every: 20 }).answer}`}</p>;
}

it('what is asked again and again goes on after a question that is never answered', async () => {
  // Stands in for the next timeout signal, so that the test decides when the time is over. The
  // first question never settles; only this abort lets the polling reach the second one, which
  // answers "on".
  const minute = new AbortController();
  vi.spyOn(AbortSignal, 'timeout').mockReturnValueOnce(minute.signal);
  answer.mockReturnValueOnce(new Promise(() => {}));
  render(<Polled />);
  await waitFor(() => expect(answer).toHaveBeenCalled());
  minute.abort(new DOMException('The minute is over', 'TimeoutError'));
  await screen.findByText('polled on');
});

it('a first answer from before a change does not hide it', async () => {
  let tellFormer = (_state: string) => {};
  answer.mockReturnValueOnce(
    new Promise((resolve) => {
      tellFormer = resolve;
    }),
  );
  render(<Alerts />);
  await waitFor(() => expect(answer).toHaveBeenCalled());
  await person.click(toggle());
  await waitFor(() => expect(answer).toHaveBeenCalledTimes(2));
  // The old answer arrives last: the write has already caused the second call, which gives "on".
  // If the late "off" were taken, the screen would show a state from before the change.
  tellFormer('off');
  await screen.findByText('alerts on');
  expect(screen.queryByText('failed')).toBeNull();
});

it.each([
  ['read again', () => changeAnswer(alerts(SITE), () => 'off')],
  ['read for the first time', () => changeAnswers(alerts, () => 'off')],
])('what is being %s since before a change is asked for anew', async (reading, change) => {
  // Leaves a known answer behind, so that the next render reads again instead of for the first
  // time.
  if (reading === 'read again') {
    render(<Alerts />);
    await screen.findByText('alerts on');
    cleanup();
  }
  // Forgets the calls made so far but keeps what the mock answers, so both rows of the table count
  // from zero.
  answer.mockClear();
  answer.mockReturnValueOnce(new Promise(() => {}));
  render(<Alerts />);
  await waitFor(() => expect(answer).toHaveBeenCalledOnce());
  answer.mockResolvedValue('off by now');
  change();
  await screen.findByText('alerts off by now');
  expect(answer).toHaveBeenCalledTimes(2);
  // Nothing is under way any more, so this change only alters the known answer and the count stays
  // at 2.
  change();
  expect(answer).toHaveBeenCalledTimes(2);
});

it('a control that was out of sight meanwhile is free again once its change is accepted', async () => {
  // A hidden Activity keeps the state of its children but tears down their effects. The write
  // finishes after such a round, and the switch must still hear of it.
  const inSight = (mode: 'visible' | 'hidden') => (
    <Activity mode={mode}>
      <Alerts />
    </Activity>
  );
  const { rerender } = render(inSight('visible'));
  await screen.findByText('alerts on');
  let finish = () => {};
  accept = () =>
    new Promise((resolve) => {
      finish = resolve;
    });
  await person.click(toggle());
  const isBusy = () => toggle().getAttribute('aria-busy') === 'true';
  // Proves that the write is still open; without this check the last expectation could pass with a
  // switch that was never busy.
  expect(isBusy()).toBe(true);
  rerender(inSight('hidden'));
  rerender(inSight('visible'));
  finish();
  await waitFor(() => expect(isBusy()).toBe(false));
});

it('a control shows what was chosen while it waits, and goes back with the reason', async () => {
  render(<Alerts />);
  await screen.findByText('alerts on');
  let refuse = () => {};
  accept = () =>
    new Promise((_, reject) => {
      const error = { error: { code: 'ODD', description: 'The site is moving house' } };
      refuse = () => reject(new ApiFailure('PUT', '/alerts', 409, error));
    });
  await person.click(toggle());
  // The answer is still "on" here, so the unchecked switch can come only from the wanted value.
  expect(toggle().checked).toBe(false);
  refuse();
  // The text for the given key comes first, then the description that the service sent with the
  // refusal.
  expect((await screen.findByRole('alert')).textContent).toBe(
    'Something went wrong. Try again in a moment. The site is moving house',
  );
  expect(toggle().checked).toBe(true);
});

it.each([
  [404, 'off'],
  [409, 'off'],
  [500, 'on'],
])(
  'after a refusal with %d the alerts show %s, as a colleague has left them',
  async (status, shown) => {
    render(<Alerts />);
    await screen.findByText('alerts on');
    // The colleague's change, which the screen has not heard of. After 404 and 409 the question is
    // asked again and finds it; after 500 the former "on" still stands.
    answer.mockResolvedValue('off');
    accept = () => Promise.reject(new ApiFailure('PUT', '/alerts', status));
    await person.click(toggle());
    await screen.findByRole('alert');
    await screen.findByText(`alerts ${shown}`);
  },
);

function Answered({ question }: { question: Question<string> }) {
  const { answer, hasFailed } = useAnswer(question);
  return <p>{hasFailed ? 'failed' : answer}</p>;
}

it('an answer that lasts is asked for once, until a write renews it or the clock is set back', async () => {
  const ask = vi.fn(async () => 'known');
  const all = [question('catalogue', ask, { isLasting: true }), question('usual', ask)];
  // Draws both questions afresh and tells how many were asked: 2 when neither answer is
  // remembered, 1 when only the usual one is asked again.
  const look = async () => {
    ask.mockClear();
    for (const about of all) render(<Answered question={about()} />);
    await waitFor(() => expect(screen.getAllByText('known')).toHaveLength(2));
    const count = ask.mock.calls.length;
    cleanup();
    return count;
  };
  expect(await look()).toBe(2);
  expect(await look()).toBe(1);
  renewAnswers(all);
  expect(await look()).toBe(2);

  // Taken out beforehand, because calling Date.now inside its own replacement would never end.
  const { now } = Date;
  // One hour back, the remembered answer seems to come from the future and is asked for anew. The
  // next look has an answer from the same clock, so the count falls to 1 again.
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() - 3_600_000);
  expect(await look()).toBe(2);
  expect(await look()).toBe(1);
  clock.mockRestore();
});

it('a catalogue that has failed is not asked for by each row that is drawn', async () => {
  const ask = vi.fn(() => Promise.reject<string>(new ApiFailure('GET', '/catalogue', 500)));
  const catalogue = question('catalogue', ask, { isLasting: true });
  render(<Answered question={catalogue()} />);
  await screen.findByText('failed');
  render(<Answered question={catalogue()} />);
  // Read without waiting: the second row must show the failure at its first drawing, not after a
  // question of its own.
  expect(screen.getAllByText('failed')).toHaveLength(2);
  expect(ask).toHaveBeenCalledOnce();

  const { now } = Date;
  // An hour later the failure no longer holds, and a newly drawn row asks a second time.
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() + 3_600_000);
  render(<Answered question={catalogue()} />);
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(2));
  clock.mockRestore();
});

it('tells the answer to the question before from that to the new one', async () => {
  const { rerender } = render(<Alerts />);
  await screen.findByText('alerts on');
  answer.mockResolvedValue('off');
  rerender(<Alerts siteId={SITE + 1} />);
  // The old answer stays visible while the other site is asked for, but marked, so nobody takes it
  // for the new site's.
  await screen.findByText('alerts on (before)');
  await screen.findByText('alerts off');
});

it('what failed is asked again when the network is back', async () => {
  // Fails only once; the question after the return of the network gets "on".
  answer.mockRejectedValueOnce(new ApiFailure('GET', '/alerts', -1));
  render(<Alerts />);
  await screen.findByText('failed');
  dispatchEvent(new Event('offline'));
  dispatchEvent(new Event('online'));
  await screen.findByText('alerts on');
});

it('after the sign-out nothing of the former user is shown, and nothing is asked', async () => {
  render(<Alerts />);
  await screen.findByText('alerts on');
  await inject('userService').logout();
  // The component writes its missing answer as "undefined", so this text means that the former
  // "on" is gone.
  await screen.findByText('alerts undefined');
  expect(answer).toHaveBeenCalledOnce();
});

it('a question under way ends with the session', async () => {
  answer.mockReturnValue(new Promise(() => {}));
  render(<Alerts />);
  await waitFor(() => expect(answer).toHaveBeenCalledOnce());
  await inject('userService').logout();
  // The first argument of the last call is the lifetime handed to the question. Its abort is what
  // ends a request that is still open.
  expect(answer.mock.lastCall?.[0].aborted).toBe(true);
});

it('a refusal finds the person on another screen, but not after the sign-out', async () => {
  const tell = vi.spyOn(inject('messageBannerListService'), 'pushMessage');
  // The first round stays signed in, the second signs out before the refusal.
  for (const leave of [async () => {}, () => inject('userService').logout()]) {
    const { unmount } = render(<Alerts />);
    await waitFor(() => expect(toggle().checked).toBe(true));
    let refuse = () => {};
    accept = () => new Promise((_, reject) => (refuse = () => reject(new Error('refused'))));
    await person.click(toggle());
    unmount();
    await leave();
    refuse();
    // Lets the handlers of the rejected promise run before the messages are counted.
    await new Promise((resolve) => setTimeout(resolve));
    // One spy counts over both rounds: the first brings the one message, and the second must not
    // add another.
    expect(tell).toHaveBeenCalledOnce();
  }
});
