/*
 * Drives the system tab through the running application: unlocking a server until its disks
 * appear, then filtering and downloading the virtual machines. The last cases render only the hook
 * that remembers an unlock. The first test fakes the timers and walks through time with passUntil,
 * so the clean-up after each test has to bring the real ones back.
 */
import { renderHook, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';
import { useOsManagementRecentlyUnlocked } from './osManagementMemo';

const SITE = 107_001;
const SERVER = 20_004;
const HYPERVISOR = 20_018;
/**
 * Without a delay user-event does not wait on setTimeout between its actions, and so does not
 * depend on the timers faked below.
 */
const person = userEvent.setup({ delay: null });
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
const tableOf = async (name: string) => within(await screen.findByRole('region', { name }));

/** Lets the seconds pass one by one, so that the service can answer in between. */
async function passUntil(text: string): Promise<void> {
  // Ends after 120 steps of one second, that is two simulated minutes. If the text is still
  // missing, findByText below makes the test fail.
  for (let second = 0; second < 120 && !screen.queryByText(text); second++) {
    await vi.advanceTimersByTimeAsync(1000);
    // The first test does not fake setImmediate, so these turns really pass and let pending
    // promises settle before the next second.
    for (let turn = 0; turn < 10; turn++) await new Promise(setImmediate);
  }
  await screen.findByText(text);
}

afterEach(async () => {
  // Comes first, so that logging out does not hang on a faked clock.
  vi.useRealTimers();
  vi.restoreAllMocks();
  await inject('userService').logout();
});

it('a system that is unlocked tells what it is, and then what it holds', async () => {
  const service = await openApplication('owner', '/sites', {
    sites: 1,
    devices: 20,
    // A function that looks up Date at each call, so the service follows the fake one that is
    // installed only afterwards.
    now: () => Date.now(),
  });
  const server = service.records.devices.of(SITE).get(SERVER);
  for (const key of server?.device_access_keys ?? []) key.tryCredentials('', '');
  inject('$localStorage').set(`tarvex.agent${SITE}.device${SERVER}.unlock_notification`, true);
  vi.useFakeTimers({
    shouldAdvanceTime: true,
    toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'],
  });
  // Opened after the timers are faked, so that the polling of the tab runs on them.
  location.hash = `/site/${SITE}/device/${SERVER}?tab=system`;

  await press('Unlock now');
  await press('Unlock');
  await person.type(await screen.findByLabelText('User name'), 'monitor');
  await person.type(
    await screen.findByLabelText('Password', { selector: 'input' }),
    'sample{Enter}',
  );
  await screen.findByText('Checking monitor');
  await passUntil('Windows Server 2022 Standard');
  const disks = await tableOf('Logical disks');
  await disks.findByText('Reading the system');

  // The disks come later than the name of the system, which is why a second wait is needed.
  await passUntil('Projects');
  // Skips the first bar and takes the second; the title of the history below confirms that it
  // belongs to Projects.
  const [, usage] = disks.getAllByTestId('progressbar-container');
  await person.click(usage as HTMLElement);
  await person.click(await disks.findByRole('button', { name: 'History' }));
  const history = within(await screen.findByRole('region', { name: 'Usage of Projects' }));
  await history.findByRole('table', { name: 'Usage' });
});

it('what a table of a system shows can be kept as a file', async () => {
  await openApplication('owner', `/site/${SITE}/device/${HYPERVISOR}?tab=system`, { sites: 1 });
  const files: Blob[] = [];
  // Catches the file instead of making an address for it, so that its text can be read below.
  vi.spyOn(URL, 'createObjectURL').mockImplementation((file) => {
    files.push(file as Blob);
    return 'about:blank';
  });
  const machines = await tableOf('Virtual machines');
  await machines.findByText('booking-db');
  await person.type(machines.getByRole('textbox', { name: /Name/ }), 'old');
  await machines.findByText('1 of 7 rows');
  await person.click(machines.getByRole('button', { name: 'Download CSV' }));
  const [titles, ...rows] = (await files[0]?.text())?.split('\r\n') ?? [];
  expect(titles).toMatch(/^\uFEFFName,Power state,OS,Memory size,Processors,/);
  // The file follows the filter: one row of seven. A line break at the end would also fail here,
  // as split would add an empty row.
  expect(rows).toHaveLength(1);
  // A cell that begins with an equals sign gets an apostrophe before it, so that a spreadsheet
  // takes it for text and not for a formula.
  expect(rows[0]).toMatch(/^'=old test <img src=x onerror=alert\(1\)>,.*,\d+\.\d\d GiB,/);
});

// The limit is 20 minutes, so 19 pass and 21 do not. A time 5 minutes ahead gives a difference of
// about -300,000 milliseconds, which is below the limit as well.
it.each([
  ['19 minutes ago', -19, true],
  ['21 minutes ago', -21, false],
  ['by a clock that is ahead', 5, true],
])('a system that was unlocked %s is still being read: %s', (_, minutes, isRecent) => {
  const entry = 'tarvex.agent.12.device.345.access-key.os-management.unlocked';
  localStorage.setItem(entry, String(Date.now() + minutes * 60_000));
  const { result } = renderHook(() => useOsManagementRecentlyUnlocked(12, 345));
  expect(result.current).toBe(isRecent);
  // Looking it up also tidies up: an expired entry is removed, a fresh one stays.
  expect(localStorage.getItem(entry) !== null).toBe(isRecent);
});
