/*
 * Drives the whole application through its screens to check the scripts of a device: starting a
 * stopped one again, removing and adding one from the inventory, and storing values for one
 * device. Each test opens the application with one site and signs out afterwards. A failing
 * request is planned by pushing an entry into `records.failures`. Where the failure must be in
 * place before the tab asks, the test starts on another address and moves to the device through
 * `location.hash`.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
/** Its password was changed, and nobody has told its script. */
const STOPPED = 20_013;
/** A parameter of the script on the PoE Switch. */
const WARN_ABOVE = 2;
const person = userEvent.setup();

// Signing out ends the session of one test before the next one opens the application again.
afterEach(() => inject('userService').logout());

it('a script that has stopped runs again with the right password', async () => {
  await openApplication('owner', `/site/${SITE}/device/${STOPPED}?tab=driver`, { sites: 1 });
  const card = within(await screen.findByRole('region', { name: /^Backup NAS health/ }));
  expect(card.getByText('STOPPED')).toBeTruthy();

  // The button is looked up in the card, the form on the whole screen. Typing adds to what a field
  // holds, so the second call counts on finding both fields empty again.
  async function retryWith(password: string) {
    await person.click(card.getByRole('button', { name: 'Retry now' }));
    await person.type(await screen.findByLabelText('User name'), 'monitor');
    await person.type(screen.getByLabelText('Password'), password);
    await person.click(screen.getByRole('button', { name: 'Unlock' }));
  }
  // The first try must be refused and leave 'Retry now' usable, as the second try presses it once
  // more.
  await retryWith('old');
  await screen.findByText('Wrong user name or password');
  await retryWith('sample');
  await card.findByText('RUNNING');
  await card.findByRole('row', { name: /^Last backup/ });
});

it('scripts that were not told with the site are found with the device', async () => {
  const { records } = await openApplication('owner', '/sites', { sites: 1 });
  // Planned while the list of sites is shown, so the site's own request for associations fails
  // once the device is opened. The card must then come from the question for this one device.
  records.failures.push({ path: `/agent/${SITE}/association`, status: 500 });
  location.hash = `/site/${SITE}/device/${STOPPED}?tab=driver`;
  await screen.findByRole('region', { name: /^Backup NAS health/ });
});

it('scripts are there without their readings, which are not told to be missing', async () => {
  const { records } = await openApplication('owner', `/site/${SITE}`, { sites: 1 });
  // Only the readings fail here; what the card is and its buttons do not depend on them.
  records.failures.push({ path: `/device/${STOPPED}/variable`, status: 500 });
  location.hash = `/site/${SITE}/device/${STOPPED}?tab=driver`;
  const again = await screen.findByRole('button', { name: 'Try again' });
  const card = within(screen.getByRole('region', { name: /^Backup NAS health/ }));
  card.getByRole('button', { name: 'Retry now' });
  card.getByRole('button', { name: /^Remove/ });
  // 'No values now' would be a statement about the script, and without an answer nothing is known
  // about its values.
  expect(card.queryByText('No values now')).toBeNull();
  // Without `times` the planned failure stays, so the list is emptied before asking again.
  records.failures.length = 0;
  await person.click(again);
  await card.findByText('No values now');
});

it('its row in the inventory follows; a refused password is asked for again, and nothing else', async () => {
  await openApplication('owner', '/inventory?tab=devices&search=Backup+NAS', { sites: 1 });
  const name = await screen.findByText('NAS · 00:11:32:D4:52:1D');
  // A function, so that each call reads the row as it is drawn at that moment and not an element
  // that was replaced.
  const row = () => screen.getByText('NAS · 00:11:32:D4:52:1D').closest('[role=row]')?.textContent;
  await person.click(name);
  const panel = within(await screen.findByRole('complementary'));
  await person.click(await panel.findByText('Scripts'));
  await person.click(await panel.findByRole('button', { name: 'Remove Backup NAS health' }));
  await screen.findByText('Remove Backup NAS health from Backup NAS 2?');
  await person.click(screen.getByTestId('delete-association'));
  await waitFor(() => expect(panel.queryByText('Scripts')).toBeNull());
  // The text of the row without the script; the last line of the test waits until the row differs
  // from it.
  const without = row();

  await person.click(panel.getByRole('button', { name: /^More/ }));
  await person.click(await screen.findByText('Add a script'));
  await person.click(await screen.findByRole('button', { name: 'Add Backup NAS health' }));
  await person.type(await screen.findByLabelText('User name'), 'monitor');
  await person.type(screen.getByLabelText('Password'), 'old');
  await person.click(screen.getByRole('button', { name: 'Apply' }));
  await screen.findByText('The device refused the user name or password');
  // Only the password is typed again after the refusal. The user name given before must have been
  // kept, or unlocking would fail.
  await person.type(screen.getByLabelText('Password'), 'sample');
  await person.click(screen.getByRole('button', { name: 'Unlock' }));
  await waitFor(() => expect(row()).not.toBe(without));
});

it('values for one device stay in their window until they are stored, and undo nothing of a colleague', async () => {
  const { records } = await openApplication('owner', `/site/${SITE}/device/20002?tab=driver`, {
    sites: 1,
  });
  // The link is the stored record itself, so `stored` sees what a request writes and the test can
  // change it as a colleague would.
  const [link] = [...records.scriptLinks.get(SITE).values()].filter(
    ({ device }) => device.id === 20_002,
  );
  const stored = () => link?.values.get(WARN_ABOVE);

  // With `times: 1` this fails a single PUT. Saving the unchanged sample period must not use it
  // up, because the first 'Apply' further down needs it.
  records.failures.push({ path: '/association', method: 'PUT', status: 500, times: 1 });
  await person.click(await screen.findByTestId('open-sample-period-popup'));
  await person.click(await screen.findByRole('button', { name: 'Save' }));
  // Nothing was changed, so nothing was sent, and the failure still waits.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Save' })).toBeNull());

  await person.click(await screen.findByTestId('driver-parameters'));
  const limit = await screen.findByLabelText<HTMLInputElement>('Warn above');
  await person.clear(limit);
  await person.type(limit, '90');
  await person.click(screen.getByRole('button', { name: 'Apply' }));
  await screen.findByText('This was not saved');
  // The window is still open after the failure and holds the typed 90, so nothing has to be
  // entered twice.
  expect(limit.value).toBe('90');

  // A colleague stores 70 while 90 is still in the window. The next 'Apply' must show the 70 and
  // leave it stored; the one after that, pressed with the 70 in view, writes 90 and closes the
  // window.
  link?.values.set(WARN_ABOVE, 70);
  await person.click(screen.getByRole('button', { name: 'Apply' }));
  await screen.findByText('Stored now: 70');
  expect(stored()).toBe(70);
  await person.click(screen.getByRole('button', { name: 'Apply' }));
  await waitFor(() => expect(screen.queryByLabelText('Warn above')).toBeNull());
  expect(stored()).toBe(90);
});
