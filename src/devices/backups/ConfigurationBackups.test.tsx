/*
 * Plays through the backup tab of a switch as a person would, in the whole application with a
 * replaced server. Tests act on the screen by role and text, and change the records or queue
 * failures behind the application's back to bring about refusals, deletions and lost answers. The
 * helpers at the top open the page and find a row by its name. Two tables at the end check plain
 * text functions without a screen. Order matters in many tests: a failure or change is put in only
 * after the page has loaded what it needs.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';
import { refusedText } from './refusedText';
import { makerNotes } from './restoreQuestion';

// There are no workers here.
vi.mock('@/components/differences/findDifferences', async () => {
  // The same comparison runs directly, wrapped in an async function so that callers still get a
  // promise.
  const { differences } = await import('@/components/differences/differences');
  return { findDifferences: async (...texts: [string, string]) => differences(...texts) };
});

const SITE = 107_001;
const SWITCH = 20_005;
/**
 * Queued as it stands to make reading the list fail. It names no number of times, unlike the
 * failures below that are meant to strike once.
 */
const HISTORY = { path: '/configuration-history', method: 'GET', status: 500 };
const OLD = 'Before new phone VLAN';
/**
 * Without a delay user-event does not wait between keystrokes and clicks.
 */
const person = userEvent.setup({ delay: null });
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));
const rows = () => screen.findAllByTestId('configuration-backup-row');
/**
 * Waits for the rename button first, as the list arrives late. The first row that contains the
 * text wins, so a name that is part of another, such as Day 1 and Day 10, could give the wrong
 * row.
 */
async function rowOf(name: string) {
  await screen.findByRole('button', { name: `Rename ${name}` });
  const row = (await rows()).find(({ textContent }) => textContent?.includes(name));
  return within(row as HTMLElement);
}
const pressIn = async (row: string, name: string) =>
  person.click((await rowOf(row)).getByRole('button', { name }));

/**
 * Returns the server's record of the switch, not the application's object: changing it shows on
 * screen only after the application reads again.
 */
async function open(account = 'owner') {
  const address = `/site/${SITE}/device/${SWITCH}?tab=configuration`;
  const service = await openApplication(account, address, { sites: 1, devices: 30 });
  const device = service.records.devices.of(SITE).get(SWITCH);
  if (!device) throw new Error('There is no switch');
  return { device, ...service };
}

// The injected services outlive a test, so the session is ended before the next one logs in.
afterEach(() => inject('userService').logout());

it('a device without a way back is restored once somebody insists', async () => {
  const { device, records } = await open();
  device.vendor = 'Luxul';
  // Goes as far as the second question and leaves its answer to the test.
  const insist = async () => {
    await pressIn(OLD, `Restore ${OLD}`);
    await press('Restore now');
    await screen.findByRole('button', { name: 'Restore all the same' });
  };
  await insist();
  // The first confirmation has not restored anything yet: the newest entry still has no label.
  expect(records.configurations.of(device).backups[0]?.label).toBe('');
  records.failures.push({
    path: '/configuration',
    method: 'POST',
    status: 504,
    body: '',
    times: 1,
  });
  await press('Restore all the same');
  // Nobody is sent to interrupt it twice.
  await screen.findByText(/^No answer came in time/);
  // After the lost answer the whole path is walked again, both questions included.
  await insist();
  await press('Restore all the same');
  await screen.findAllByText('Configuration restored');
  // A restore adds an entry of its own at the top, and that one is now the current backup.
  await waitFor(async () => expect((await rows())[0]?.textContent).toMatch(/^Restore of.*Current/));
});

it('a restore is no partial one only because the list could not be loaded afterwards', async () => {
  const { records } = await open();
  await pressIn(OLD, `Restore ${OLD}`);
  // Put in once the row has been used, so the first load succeeds and only the one after the
  // restore fails.
  records.failures.push(HISTORY);
  await press('Restore now');
  await screen.findByText('The device took the configuration');
  expect(screen.queryByText('Only partly restored')).toBeNull();
});

it('the startup configuration is applied in place of the running one', async () => {
  await open();
  await press('Compare and fix');
  const window = within(await screen.findByRole('dialog', { name: /^Compare configurations/ }));
  // The differences are worked out asynchronously, so the test waits for a value from them before
  // it applies anything.
  await window.findByText('254');
  await press('Apply the startup one');
  await press('Apply now');
  await screen.findAllByText('Configuration restored');
  // The offer to compare and fix goes away once the two configurations agree.
  await waitFor(() => expect(screen.queryByText('Compare and fix')).toBeNull());
});

it('a deleted backup is gone, also when the list can not be loaded again', async () => {
  const { records } = await open();
  await pressIn(OLD, `Delete ${OLD}`);
  // The list is loaded and the question open by now, so only the reload after the deletion fails.
  records.failures.push(HISTORY);
  await press('Delete');
  await screen.findByText('The list could not be loaded again. This is how it was before.');
  expect(screen.queryByText(OLD)).toBeNull();
  // Who deletes one after another goes on with the next.
  await waitFor(() =>
    expect(
      document.activeElement?.closest('[data-testid="configuration-backup-row"]'),
    ).toBeTruthy(),
  );
});

it('older backups come when somebody asks for them, who goes on where the list ended', async () => {
  // Starts on the list of sites so that the older backups are in the records before the device
  // page first asks for them.
  const { records } = await openApplication('owner', '/sites', { sites: 1, devices: 30 });
  const device = records.devices.of(SITE).get(SWITCH);
  const { backups } = records.configurations.of(device as NonNullable<typeof device>);
  const oldest = backups.at(-1) as (typeof backups)[number];
  for (let day = 1; day <= 250; day++) {
    // Each copy lies one more day, 86,400,000 milliseconds, before the oldest backup, so Day 250
    // ends the list and is missing from the first load.
    const timestamp = new Date(Date.parse(oldest.timestamp) - day * 86_400_000).toISOString();
    backups.push({ ...oldest, timestamp, label: `Day ${day}` });
  }
  location.hash = `/site/${SITE}/device/${SWITCH}?tab=configuration`;
  // Taken before the older ones arrive: the focus has to land in the row where the list used to
  // end.
  const last = (await rows()).at(-1);
  expect(screen.queryByText('Day 250')).toBeNull();
  await press('Show older backups');
  await screen.findByText('Day 250');
  await waitFor(() => expect(last?.contains(document.activeElement)).toBe(true));
});

it('a backup that a colleague has deleted is neither shown nor restored', async () => {
  const { device, records } = await open();
  // The row must be on screen before the record is deleted, or the list would simply load without
  // it.
  await rowOf(OLD);
  const { backups } = records.configurations.of(device);
  backups.splice(
    backups.findIndex(({ label }) => label === OLD),
    1,
  );
  await pressIn(OLD, `View ${OLD}`);
  const window = within(await screen.findByRole('dialog', { name: /^Compare configurations/ }));
  await window.findByText('Somebody has deleted this backup in the meantime');
  // With nothing left to restore, the window must not offer it either.
  expect(window.queryByRole('button', { name: /^Restore/ })).toBeNull();
});

it.each([
  ['BadCredentials', 'The device refused the password. Unlock it with the new one.'],
  ['something new', 'The configuration was not backed up'],
])('a device that says %j is quoted in words', async (description, words) => {
  const { records } = await open();
  await press('Back up now');
  const popup = within(await screen.findByRole('dialog'));
  // An empty name is turned down in the popup itself, and the same popup then goes on with a
  // proper one.
  await person.clear(popup.getByRole('textbox'));
  await person.click(popup.getByRole('button', { name: 'Back up now' }));
  await popup.findByText('A name is needed to find it again');
  await person.type(popup.getByRole('textbox'), 'By hand');
  // The first case has a description with words of its own; the second is unknown and falls back
  // to the general sentence.
  const body = { error: { code: 'DEVICE_REFUSED', description } };
  records.failures.push({ path: `/device/${SWITCH}/configuration`, status: 502, body, times: 1 });
  await person.click(popup.getByRole('button', { name: 'Back up now' }));
  await screen.findByText(words);
  await press('OK, got it');
});

it('a device that was locked a moment ago gets its first backup', async () => {
  const { device } = await open();
  const keys = device.device_access_keys;
  // Changes the keys in the records and then forces a read, since the application would not notice
  // otherwise.
  const setStatus = async (status: 'REQUIRED' | 'AUTHENTICATED') => {
    for (const key of keys) key.authentication_status = status;
    await inject('deviceService').getDevice(SWITCH)?.refresh(true);
  };
  await rowOf(OLD);
  await setStatus('REQUIRED');
  // The unlocking is opened and cancelled, so the new status comes from the records and not from
  // the form.
  await press('Unlock');
  await press('Cancel');
  await setStatus('AUTHENTICATED');
  await rowOf('First backup after unlocking');
});

it.each([
  ['owner', 'takes a file without a word', false],
  ['manage', 'is told that a file was taken', true],
])('%s %s', async (account, _, isTold) => {
  await open(account);
  const upload = async (content: string, name: string) =>
    person.upload(await screen.findByTestId('hidden-file-upload'), new File([content], name));
  await upload('hostname lab', 'lab.cfg');
  await rowOf('lab.cfg');
  if (isTold) await screen.findAllByText('Configuration added');
  // Control characters stand in for a binary file, which must be refused.
  await upload('\0\u0001', 'cat.png');
  await screen.findByText('This file holds no configuration.');
  // Checked last, when the second upload has been answered, so that a late message from the first
  // would have had time to appear.
  if (!isTold) expect(screen.queryByText('Configuration added')).toBeNull();
});

// A lone dot is dropped, and line ends are evened out so that at most one empty line stays between
// two others.
it.each([
  [['.', 'no vlan 40', 'in use'], 'no vlan 40\nin use'],
  [['a\r\n\n\nb'], 'a\n\nb'],
  [[], ''],
])('what a device refused, %j, reads %j', (commands, text) => {
  expect(refusedText(commands)).toBe(text);
});

// Luxul Wireless gets both notes but luxul only the general one, so the exact form of the vendor's
// name matters.
it.each([
  ['Cisco', ['MESSAGE']],
  ['Luxul Wireless', ['MESSAGE', 'MISSING_FAIL_SAFE']],
  ['luxul', ['MESSAGE']],
  ['WatchGuard Technologies, Inc.', ['MISSING_FAIL_SAFE']],
])('whoever restores a device of %s reads %j', (vendor, notes) => {
  // Only the last part of each text key is compared, whatever path leads to it.
  expect(makerNotes(vendor).map((note) => note.split('.').at(-1))).toEqual(notes);
});
