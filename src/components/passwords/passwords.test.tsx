/*
 * Tests the rules for a new password on three levels: `passwordRules` on plain texts, the checker
 * that other forms call, and `useNewPassword` behind the fields of the small `NewPassword` below.
 * There the screen is the measure: the marks of the listed rules and the word in the output. The
 * hook asks for its fifth verdict only 500 ms after the last change of the password, so the tests
 * wait for that mark but can read the other four at once.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { Form } from '@/kit/form/Form';
import { serveSample } from '../../../tests/support/sampleSession';
import { InsertPassword } from './InsertPassword';
import { passwordRules, strongPasswordAsyncChecker } from './passwordRules';
import { useNewPassword } from './useNewPassword';

// The last test replaces `fetch` globally; left in place, its rejecting one would answer for
// whatever runs next.
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

const user = userEvent.setup();
const marks = { 'tvx-psw-ok': '+', 'tvx-psw-broken': '-' };
/**
 * Looks up the whole class name, so an item with neither of the two classes gives `undefined`: a
 * rule without a verdict yet.
 */
const rules = () =>
  screen.getAllByRole('listitem').map(({ className }) => marks[className as keyof typeof marks]);
const type = async (label: string, text: string) => {
  await user.clear(screen.getByLabelText(label));
  await user.type(screen.getByLabelText(label), text);
};

function NewPassword() {
  const password = useNewPassword('anna@alder.example');
  return (
    <>
      <InsertPassword {...password} />
      <output>{password.isValid ? 'ready' : 'not yet'}</output>
    </>
  );
}

it.each([
  ['', [false, false, false, false]],
  ['7 chars', [true, false, true, true]],
  ['tarVEX-and-more', [false, true, true, true]],
  ['my ANNA@alder.example', [true, true, false, true]],
  ['x'.repeat(65), [true, true, true, false]],
])('judges the password "%s" by itself', (password, expected) => {
  // The flags stand in the order of the rules. "7 chars" is itself 7 characters long and fails the
  // second, 65 times "x" fails the fourth, and the address fails the third although its case
  // differs.
  expect(passwordRules(password, 'anna@alder.example').map(({ valid }) => valid)).toEqual(expected);
});

it('asks the service about a password that keeps all other rules, and tells it no password', async () => {
  serveSample();
  const askService = vi.spyOn(globalThis, 'fetch');
  render(<NewPassword />);
  // Browsers offer to store it.
  for (const label of ['Password', 'Repeat the password']) {
    expect(screen.getByLabelText<HTMLInputElement>(label).autocomplete).toBe('new-password');
  }
  await type('Password', 'sun');
  // "sun" breaks the second rule, so the hook does not ask and the fifth rule stays open.
  expect(rules()).toEqual(['+', '-', '+', '+', undefined]);
  await type('Password', 'sunshine');
  await waitFor(() => expect(rules()).toEqual(['+', '+', '+', '+', '+']));
  await type('Password', 'sunshine2024');
  await waitFor(() => expect(rules()).toEqual(['+', '+', '+', '+', '-']));
  const asked = askService.mock.calls.map(([address]) => String(address));
  // Not of each of its beginnings.
  expect(asked.length).toBeLessThan(5);
  expect(asked.join()).not.toContain('sunshine');

  await type('Password', 'quay-lamp-otter');
  await type('Repeat the password', 'quay-lamp');
  expect(screen.getByRole('status').textContent).toBe('not yet');
  await type('Repeat the password', 'quay-lamp-otter');
  // Typing the repetition does not restart the pause, as the effect depends on the first field
  // only.
  await waitFor(() => expect(screen.getByRole('status').textContent).toBe('ready'));
});

it('judges what a password manager has filled in without a word', async () => {
  serveSample();
  // React puts its own `value` setter on each input to note what it has seen. The setter of the
  // prototype goes past it, and no event follows, so the state of the hook is still empty when the
  // button is clicked.
  const typed = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value');
  render(
    <Form submitText="Go on" failed="ERROR" onSubmit={async () => {}}>
      <NewPassword />
    </Form>,
  );
  for (const label of ['Password', 'Repeat the password']) {
    typed?.set?.call(screen.getByLabelText(label), 'quay-lamp-otter');
  }
  await user.click(screen.getByRole('button', { name: 'Go on' }));
  await waitFor(() => expect(rules()).toEqual(['+', '+', '+', '+', '+']));
  expect(screen.getByText('ready')).toBeTruthy();
});

it.each([
  ['quay-lamp-otter', undefined, true],
  ['quay-lamp-otter', 'lamp', false],
  ['sunshine2024', undefined, false],
  ['sun', undefined, false],
])(
  'tells forms of others at once whether "%s" is strong beside the address %s',
  async (password, email, isStrong) => {
    serveSample();
    const answer = strongPasswordAsyncChecker(password, email);
    // Being weak is a rejection with exactly `false`, not with an error.
    await (isStrong ? expect(answer).resolves : expect(answer).rejects).toBe(isStrong);
  },
);

it('takes no answer about a password that was typed before, and no failure for a leak', async () => {
  // Keeps the resolver of each request, so that the test decides when an answer comes.
  const answers: ((leaked: boolean) => void)[] = [];
  vi.stubGlobal(
    'fetch',
    () =>
      new Promise<Response>((resolve) =>
        answers.push((compromised) => resolve(Response.json({ compromised }))),
      ),
  );
  render(<NewPassword />);
  await user.click(screen.getByLabelText('Password'));
  await user.paste('harbour-1');
  await waitFor(() => expect(answers).toHaveLength(1));
  await user.paste('2');
  await waitFor(() => expect(answers).toHaveLength(2));
  answers[0]?.(true);
  // Lets the promises behind the first answer run to their end; otherwise the missing mark could
  // just mean that it is too early.
  await new Promise((resolve) => setTimeout(resolve));
  expect(rules()[4]).toBeUndefined();
  answers[1]?.(false);
  await waitFor(() => expect(rules()[4]).toBe('+'));

  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('no network')));
  await user.type(screen.getByLabelText('Password'), '3');
  // The hook does not catch anything itself, so `isUncommon` has to turn a failed request into a
  // good verdict.
  await waitFor(() => expect(rules()[4]).toBe('+'));
});
