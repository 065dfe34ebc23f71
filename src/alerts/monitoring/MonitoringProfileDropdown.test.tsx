/*
 * Walks through the alert dropdown of a device page in the whole application, against the records
 * of the sample service. The first test is one long story: each part starts from the condition and
 * the open form or list that the part before it left, so its steps can't be reordered or run
 * alone. What was saved is read straight from the records, and changes written into them play the
 * part of a colleague. The second test checks for which type of user the link to further channels
 * is shown.
 */
import { act, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { OWNER_ID } from '../../../sample-service/accounts/people';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { openApplication } from '../../../tests/support/openApplication';

const person = userEvent.setup();
const button = (name: string | RegExp) => screen.findByRole('button', { name });
/** By the keyboard, as whoever does without a mouse. */
async function press(name: string | RegExp): Promise<void> {
  (await button(name)).focus();
  // Some key leads there: Enter twice in a row would be a double press.
  await person.keyboard('{Shift}{Enter}');
}
/** As one Tab too many does. */
const tabOut = () => act(() => screen.getByRole('link', { name: 'Inventory' }).focus());
/**
 * The label comes first because an input has no text content: the value field is known as "Value"
 * by its aria-label alone, a button without one by its text.
 */
const focused = () =>
  document.activeElement?.getAttribute('aria-label') ?? document.activeElement?.textContent;

// Both tests sign in through openApplication, so each has to end signed out.
afterEach(() => inject('userService').logout());

it('a condition of a value is made, left, changed and deleted, all beside the value', async () => {
  const { records } = await openApplication('owner', '/site/107001/device/20004?tab=system', {
    sites: 1,
    devices: 20,
  });
  // Read anew at each call, so that waitFor sees later changes. Profiles that watch a metric are
  // left out.
  const memory = () =>
    [...records.monitoringProfiles.get(OWNER_ID).values()].filter(({ metric }) => !metric);

  // The scripts of the tab are compiled on the way.
  const bells = await screen.findAllByRole('button', { name: 'Alerts' });
  await person.click(bells[0] as Element);
  const name = await screen.findByRole<HTMLInputElement>('textbox', { name: /^Name/ });
  // A new condition is offered under the name of the variable.
  expect(name.value).toBe('Memory used');
  await person.click(await screen.findByLabelText(/^Warn when the value/));
  await person.click(await screen.findByText('is above'));
  await person.clear(name);
  await press('Save');
  // The blank below is typed without a click, so this also relies on the focus having moved from
  // Save to the refused name.
  await screen.findByText('Required Field');
  // Blanks alone are a name, too.
  await person.keyboard(' ');
  expect(screen.queryByText('Required Field')).toBeNull();
  await press('Save');
  await screen.findByText('Enter what it is compared with');
  await screen.findByText('Choose at least one channel, or nobody is told');
  // The empty value is marked, not the comparison.
  expect(focused()).toBe('Value');
  expect(document.querySelectorAll('.tvx-input--error')).toHaveLength(1);
  // This goes into the value that the refusal has just focused.
  await person.keyboard('80 %');
  await press('Save');
  await screen.findByText(/^Enter a number/);
  expect(focused()).toBe('Value');
  expect(document.querySelectorAll('.tvx-input--error')).toHaveLength(1);
  // Two characters go, the sign and the blank, which leaves "80".
  await person.keyboard('{Backspace}{Backspace}');
  await person.clear(name);
  await person.type(name, 'Memory used');

  await press('Add channels');
  await person.type(await screen.findByPlaceholderText('Search channels'), 'MAIL');
  await person.click(await screen.findByLabelText(/^On-call mailbox/));
  // The first tick has to outlast the change of the search, or the button further down would count
  // 1 channel instead of 2.
  await person.clear(screen.getByPlaceholderText('Search channels'));
  await person.click(await screen.findByLabelText(/^Night shift/));
  // Unlike the list further down, the open form survives a lost focus, and the next Tab leads back
  // into it.
  tabOut();
  await person.tab();
  expect(document.activeElement).toBe(screen.getByPlaceholderText('Search channels'));
  await press('Choose 2 channels');
  await waitFor(() => expect(focused()).toBe('Add channels'));
  // Only channel 301 is left, as the saved record shows below.
  await press('Leave out Night shift');
  await waitFor(() => expect(focused()).toBe('Add channels'));
  tabOut();

  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Just the first attempt fails. The form has to keep its content, as the second Save sends it
  // without anything being typed again.
  records.failures.push({ path: '/monitoring-profile', method: 'POST', status: 500, times: 1 });
  await press('Save');
  await screen.findByText('The condition was not saved');
  expect(memory()).toEqual([]);
  await press('Save');
  await waitFor(() => expect(screen.queryByLabelText(/^Warn when the value/)).toBeNull());
  expect(memory()).toMatchObject([
    {
      name: 'Memory used',
      operands: ['80'],
      channel_ids: [301],
      variable_ids: [expect.any(Number)],
    },
  ]);

  // Now that there is a profile, the dropdown opens with the list instead of an empty form.
  await press('Alerts');
  const tick = await screen.findByRole<HTMLInputElement>('checkbox', {
    name: /^Memory used.*above 80%/,
  });
  expect(tick.checked).toBe(true);
  await person.click(tick);
  // Unticking only takes the variable off; the condition stays in the list and can be ticked
  // again.
  await waitFor(() => expect(memory()[0]?.variable_ids).toEqual([]));
  await waitFor(() => expect(tick.checked).toBe(false));
  await person.click(tick);
  await waitFor(() => expect(tick.checked).toBe(true));
  // Nothing is typed in the list, which closes as menus do.
  tabOut();
  expect(screen.queryByText('New condition')).toBeNull();

  await press('Alerts');
  await press('Change Memory used');
  const value = await screen.findByLabelText('Value');
  await person.clear(value);
  // However people write a number, the service gets it in one way.
  await person.type(value, '90.0');
  // A colleague changes the name and the value while the form is open. The first Save therefore
  // stops and shows the stored 85. The second one writes 90 but keeps the colleague's name, which
  // was not edited here.
  Object.assign(memory()[0] ?? {}, { name: 'Memory', operands: ['85'] });
  await press('Save');
  await screen.findByText('Stored now: is above 85%');
  await press('Save');
  await waitFor(() => expect(memory()).toMatchObject([{ name: 'Memory', operands: ['90'] }]));

  // A stored value that is no number is complained about at once, yet must not keep anybody from
  // changing the channels.
  Object.assign(memory()[0] ?? {}, { operands: ['90 %'] });
  // Pressed twice to close the list and open it anew, so that it shows the record as just changed.
  await press('Alerts');
  await press('Alerts');
  await press('Change Memory');
  await screen.findByText(/^Enter a number/);
  await press('Add channels');
  await person.click(await screen.findByLabelText(/^Night shift/));
  await press('Choose 2 channels');
  await press('Save');
  await waitFor(() =>
    expect(memory()).toMatchObject([{ operands: ['90 %'], channel_ids: [301, 305] }]),
  );

  // A colleague has it watch a value after the form was opened.
  const { variable_ids: watched = [] } = memory()[0] ?? {};
  // The form opens while nothing is watched and the values come back right after, so the question
  // can only appear if they are counted at the time of deletion.
  Object.assign(memory()[0] ?? {}, { variable_ids: [] });
  await press('Alerts');
  await press('Alerts');
  await press('Change Memory');
  Object.assign(memory()[0] ?? {}, { variable_ids: watched });
  // Nobody is asked about it once they have left.
  const release = holdAnswers('/monitoring-profile/variable', 1);
  // The count is still held back when the form is left. No question may follow, and the condition
  // must survive, as it is opened again below.
  await press('Delete');
  await press('Back');
  await release();
  expect(screen.queryByRole('dialog')).toBeNull();
  await press('Change Memory');
  await press('Delete');
  // The form has a Delete button of its own, so the one meant is looked up within the dialog.
  const question = within(await screen.findByRole('dialog', { name: 'Delete this condition?' }));
  await person.click(question.getByRole('button', { name: 'Delete' }));
  await waitFor(() => expect(memory()).toEqual([]));
  // The focused button is gone with the form; the focus must not fall back to the page.
  await waitFor(() => expect(document.activeElement).not.toBe(document.body));
});

it.each([
  ['PARTNER', true],
  ['MANAGER', false],
] as const)('leads a %s on to the contact channels: %s', async (type, isLed) => {
  await openApplication('owner', '/site/107001/device/20004?tab=system', { sites: 1, devices: 20 });
  // Changed before the dropdown is opened, so that it is drawn for this type from the start.
  inject('userService').getUser().update({ type });
  const [bell] = await screen.findAllByRole('button', { name: 'Alerts' });
  await person.click(bell as Element);
  await press('Add channels');
  // Waiting for the search field first makes sure that a missing link is not just one that has not
  // been drawn yet.
  await screen.findByPlaceholderText('Search channels');
  expect(screen.queryByRole('link', { name: 'Set up more channels' }) !== null).toBe(isLed);
});
