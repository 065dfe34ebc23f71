/*
 * Drives the tools screen inside the whole application, by role and text as a person would, and
 * checks what is shown, what the address becomes and which requests leave. The records that
 * openApplication returns can be read, and answers can be queued in `records.failures`, which has
 * to happen before the step that asks for them. `listen` sees only requests made after it is
 * called, so its place in a test decides what is counted.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { formatInTimezone, momentText } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const HOUR = 3_600_000;
const person = userEvent.setup();
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
const open = (tab: string) =>
  openApplication('owner', `/site/${SITE}/tools?tab=${tab}`, { sites: 2, devices: 20 });

/** What is asked from now on. */
function listen() {
  const asked = vi.spyOn(globalThis, 'fetch');
  // A call's arguments are joined into one string that starts with the address, so part of a path
  // is enough to find it. The calls are read anew each time the returned function runs.
  return (path: string) => asked.mock.calls.map(String).filter((url) => url.includes(path));
}

afterEach(async () => {
  // Done here and not in the test that sets TZ, so that the zone is also restored when that test
  // fails.
  vi.unstubAllEnvs();
  await inject('userService').logout();
});

it('an unknown tool becomes the speed test; a period within what is known asks nothing', async () => {
  const { records } = await open('nonsense');
  await screen.findByText(/^\d+\.\d Mbps$/, {
    selector: '.tvx-legend__title + .tvx-legend__item b',
  });
  await waitFor(() => expect(location.hash).toMatch(/tab=speed_test$/));

  // Somebody looks at it from where it is another day.
  const day = (zone?: string) => formatInTimezone(Date.now(), zone, 'MMM D');
  const today = day(records.sites.get(SITE)?.timezone);
  // These zones are at UTC+14 and UTC-11. Being 25 hours apart, they never share a date, so at
  // least one differs from the day at the site.
  const [far] = ['Pacific/Kiritimati', 'Pacific/Pago_Pago'].filter((zone) => day(zone) !== today);
  vi.stubEnv('TZ', far);
  // Listening starts after the first values are drawn, so the requests of the first load do not
  // count.
  const asked = listen();
  await press('1 Week');
  await waitFor(() => expect(location.hash).toMatch(/period=1w/));
  // getByRole throws if nothing matches, so this line is a check: the period must end on the
  // site's day, not on that of the viewer's zone.
  screen.getByRole('button', { name: new RegExp(`^Days: .* ${today}$`) });
  await person.click(screen.getByRole('checkbox', { name: 'Ping, average' }));
  await screen.findByText(/ ms$/, { selector: 'b' });
  expect(asked('/history/network/speedtest')).toEqual([]);
  // The ping values were not loaded with the speeds, so ticking them costs exactly one request.
  expect(asked('/history/network/mtr')).toHaveLength(1);
  expect(screen.getByRole('button', { name: '1 Year' }).getAttribute('aria-disabled')).toBe('true');
});

it('only an answer without a result means that the speed was never tested', async () => {
  const { records } = await open('info');
  const latest = { path: '/network/speed-test/latest', method: 'GET' };
  records.failures.push({ ...latest, status: 500 });
  // The failure is queued before the second site is opened, so that its first reading of the
  // result meets it.
  location.hash = `/site/${SITE + 1}/tools?tab=speed_test`;
  await screen.findByText('The last test could not be read');

  // Takes the place of the failure: the request now succeeds but holds no result.
  records.failures.splice(0, 1, { ...latest, status: 200, body: { result: null } });
  // Leaving the tool and coming back makes it read the result again.
  await press('Info');
  await press('Speed Test');
  await screen.findByText('Not tested yet');
});

it('the help of the downtime opens by itself, and once more from each outage', async () => {
  await open('downtime');
  const name = 'What does offline mean?';
  const help = within(await screen.findByRole('dialog', { name }));
  await person.click(help.getByRole('tab', { name: 'Learn more' }));
  await help.findByText(/^Short losses at regular times/);
  await press('Close');
  // The closed dialog has to be gone first, or the search for the next one could find it.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  // The first button with this name is in the head of the card; the second belongs to an outage.
  const [, ofOutage] = await screen.findAllByRole('button', { name });
  await person.click(ofOutage as HTMLElement);
  await screen.findByRole('dialog', { name });
});

it('a past outage lasts until the site came back, not until now', async () => {
  const { records } = await open('info');
  const now = Date.now();
  const hoursAgo = (hours: number) => new Date(now - hours * HOUR).toISOString();
  const body = [
    { event: 'UP', timestamp: hoursAgo(20) },
    { event: 'DOWN', timestamp: hoursAgo(23) },
  ];
  // Listed with the newest event first, the order in which the screen takes periods.
  records.failures.push({ path: `/agent/${SITE}/history`, status: 200, body });
  await press('Downtime');
  const [since, outage] = await screen.findAllByText(/^\d+ hrs/);
  // The outage ran from 23 to 20 hours ago, which makes 3 hours; counted until now it would be 23.
  expect([since?.textContent, outage?.textContent]).toEqual(['20 hrs', '3 hrs']);
});

it('a site that went offline before all that is looked at has been offline since', async () => {
  const { records } = await openApplication('owner', '/site/107011/tools', { sites: 11 });
  // An empty history leaves the status of the site as the only source for the outage.
  records.failures.push({ path: '/agent/107011/history', status: 200, body: [] });
  await press('Downtime');
  const { last_change } = records.sites.get(107_011)?.status ?? {};
  await screen.findByText(`Since ${momentText(last_change, 'Europe/Rome')}`);
});

it('only a host or an address is sent as a target; a shown result is cleared first', async () => {
  await open('route_analysis');
  await person.click(await screen.findByLabelText('Target'));
  await person.click(await screen.findByText('Custom host'));
  const host = screen.getByLabelText('Host');
  const asked = listen();
  // An option, a second shell command and an option after a space: none of them may leave as a
  // target.
  for (const typed of ['-c1', 'a.test;reboot', 'a.test --help']) {
    await person.clear(host);
    await person.type(host, typed);
    await press('Start test');
  }
  await person.clear(host);
  await person.type(host, '2001:db8::7');
  // The host is valid by now, so only the number of packets can stop the test.
  await person.type(screen.getByLabelText('Packets'), '00');
  await press('Start test');
  await screen.findByText('1 to 100');
  // Covers all four attempts above, since nothing has been sent since `listen`.
  expect(asked('/network/mtr')).toEqual([]);
  // An emptied field is accepted, so the number of packets may be left out.
  await person.clear(screen.getByLabelText('Packets'));
  await press('Start test');
  await screen.findByRole('cell', { name: '2001:db8::7' });
  await press('New test');
  expect(screen.queryByRole('table')).toBeNull();
  // Still the one request from before: clearing the result does not start another test.
  expect(asked('/network/mtr')).toHaveLength(1);
});

it('beside the interfaces one reads that only a part of a large network is watched', async () => {
  const service = await openApplication('owner', '/site/107013/tools?tab=info', { sites: 13 });
  await person.click(await screen.findByRole('button', { name: 'Never show this again' }));
  await press('Yes');
  await waitFor(() => expect(screen.queryByText(/^Only a part of the network/)).toBeNull());
  // The message is not just hidden on the screen; the choice is stored with the site.
  expect(service.records.sites.get(107_013)?.settings.big_networks_alert).toBe('SILENT');
});

it.each([
  ['speed_test', 'Test now'],
  ['route_analysis', 'Start test'],
])('nobody waits for a test on a site that is offline: %s', async (tab, button) => {
  await openApplication('owner', `/site/107011/tools?tab=${tab}`, { sites: 11 });
  const asked = listen();
  await press(button);
  await screen.findByRole('dialog', { name: 'The site is offline' });
  // Both paths are checked for both tools, and only once the dialog shows, when the press has been
  // dealt with.
  expect(asked('/network/ndt-server')).toEqual([]);
  expect(asked('/network/mtr')).toEqual([]);
});
