/*
 * Runs the security screen inside the whole application against a sample service. Each test opens
 * the application, changes the records of the service where needed, and then goes to an address
 * and acts as a person would. The records are shared with the running service, so a test can
 * change them behind the screen's back and also check what was stored. Order matters: what the
 * first request should return must be in place before the address is set.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
/**
 * Reads the port rows in the order of the page, which lets the tests check sorting and moving.
 */
const rows = () => screen.getAllByText(/^Port /).map(({ textContent }) => textContent);

let service: SampleService;

/**
 * Opens the list of sites first and sets the address last, so the two open ports are stored before
 * the security screen asks for them.
 */
async function open(account: string, address: string) {
  service = await openApplication(account, '/sites', { sites: 3, devices: 20, isCalm: true });
  const issues = service.records.securityIssues.get(SITE);
  const found = { type: 'TCP_OPEN_PORT', last_update: new Date().toISOString(), device_id: null };
  issues.clear();
  issues.set(1, { ...found, id: 1, key: '443', status: 'OPEN' } as never);
  issues.set(2, { ...found, id: 2, key: '80', status: 'OPEN' } as never);
  location.hash = address;
}

beforeEach(() => localStorage.clear());
afterEach(() => inject('userService').logout());

it('a finding moves once the service has accepted that it is safe, and stays when refused', async () => {
  await open('owner', `/site/${SITE}/security`);
  await screen.findByText('Port 443');
  // Port 443 was stored first and has the same time, yet 80 is expected on top. Sorted as text,
  // "443" would come before "80".
  expect(rows()[0]).toContain('Port 80');

  const [markFirst] = screen.getAllByRole('button', { name: 'Mark as safe' });
  // One refusal only: the first try meets status 500 and the second goes through.
  service.records.failures.push({ path: '/safe', status: 500, times: 1 });
  await person.click(markFirst as HTMLElement);
  const question = await screen.findByRole('dialog');
  await person.click(within(question).getByRole('button', { name: 'Mark as safe' }));
  await screen.findByText('The finding was not marked as safe');
  expect(screen.queryByRole('button', { name: 'Unmark' })).toBeNull();

  // The same button element is pressed again, so the row must have stayed in place after the
  // refusal.
  await person.click(markFirst as HTMLElement);
  const again = await screen.findByRole('dialog', { name: /Mark this port/ });
  await person.click(within(again).getByRole('button', { name: 'Mark as safe' }));
  await screen.findByRole('button', { name: 'Unmark' });
  // The marked port now stands in the safe list below the open one, hence last.
  expect(rows().at(-1)).toContain('Port 80');
  // Id 2 is port 80, so this checks that the service stored the change and not just that the
  // screen moved the row.
  expect(service.records.securityIssues.get(SITE).get(2)?.status).toBe('ACKNOWLEDGED');
});

it('a finding that the service does not name is shown, and can not be changed', async () => {
  await open('owner', '/sites');
  // Has no id, which is what makes its buttons unusable.
  const nameless = { type: 'TCP_OPEN_PORT', status: 'OPEN', key: '23', last_update: new Date() };
  service.records.failures.push({ path: '/security/issue', method: 'GET', adds: [nameless] });
  location.hash = `/site/${SITE}/security`;
  await screen.findByText('Port 23');
  const marks = screen.getAllByRole('button', { name: 'Mark as safe' });
  // The two ports from the setup have ids, so it is enough that one of the buttons is disabled.
  expect(marks.map((mark) => mark.getAttribute('aria-disabled'))).toContain('true');
});

it('a finding that a colleague has deleted meanwhile is gone all the same', async () => {
  await open('owner', `/site/${SITE}/security`);
  await screen.findByText('Port 443');
  // Removed from the service after the screen has loaded it, so the row is still there to be
  // deleted.
  service.records.securityIssues.get(SITE).delete(1);
  await press('Delete Port 443');
  const question = await screen.findByRole('dialog');
  await person.click(within(question).getByRole('button', { name: 'Delete' }));
  await waitFor(() => expect(screen.queryByText('Port 443')).toBeNull());
  expect(screen.queryByText('The finding was not deleted')).toBeNull();
});

it('whoever comes to a running scan sees that it runs; switched on meanwhile, no second one starts', async () => {
  await open('owner', '/sites');
  const scans = service.records.portScans.get(SITE);
  // Placed in front of the scan that the site already has, which makes two.
  scans.unshift({ status: 'RUNNING', start_time: new Date().toISOString(), end_time: null });
  const site = service.records.sites.get(SITE);
  // The switch has to start as off, or pressing it would ask to stop the scans.
  if (site) site.settings.periodical_tasks = { tcp_ports_scan: { enabled: false } };
  location.hash = `/site/${SITE}/security/open-ports`;
  await screen.findByText(/^A port scan is running/);

  const scanSwitch = screen.getByRole<HTMLInputElement>('switch', { name: 'Scan automatically' });
  await person.click(scanSwitch);
  await press('Yes, start');
  await waitFor(() => expect(scanSwitch.checked).toBe(true));
  expect(site?.settings.periodical_tasks?.tcp_ports_scan.enabled).toBe(true);
  // A scan started by the switch would have been the third.
  expect(scans).toHaveLength(2);
});

it('a new device that has left again is still told of', async () => {
  await open('owner', `/site/${SITE}/security/new-devices`);
  const gone = screen.findByRole('button', { name: 'A device that has left again' });
  await person.click(await gone);
  await screen.findByText('This device has left');
  await press('OK, got it');
});

it('a site without security scans says so, and not that all is well', async () => {
  await open('owner', '/sites');
  const site = service.records.sites.get(SITE);
  if (site) site.feature.limit = site.feature.limit.filter(({ name }) => name !== 'security');
  // Without this the two ports from the setup would remain among the site's findings.
  service.records.securityIssues.get(SITE).clear();
  location.hash = `/site/${SITE}/security/default-passwords`;
  await screen.findByText('Security scans are not booked for this site');
  // An empty list must not read as a good result when nothing was scanned.
  expect(screen.queryByText('Nothing to look at')).toBeNull();
});
