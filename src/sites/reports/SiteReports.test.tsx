/*
 * Runs the reports page in the opened application against a sample service, from clicks to what
 * the service has stored. `beforeEach` opens the page anew for each test, and the small helpers
 * press, tick and read the service's records. Tests arrange trouble by pushing entries to
 * `service.records.failures` or by holding answers back, and then check both the texts on the
 * screen and the records. Some change the records directly to play a colleague who works at the
 * same time.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { openApplication } from '../../../tests/support/openApplication';
import { agentReportRecipientHandler } from './reportHandlers';
import { reportsService } from './reportsService';

const SITE = 107_001;
const ME = 'owner@sample.test';
const person = userEvent.setup();

let service: SampleService;
beforeEach(async () => {
  service = await openApplication('owner', `/site/${SITE}/reports`, { sites: 1, devices: 12 });
  // The name of a section shows only once the document has arrived, so no test starts on a half
  // loaded page.
  await screen.findByText('Availability');
});
afterEach(() => inject('userService').logout());

/**
 * Read through a function each time, so that a test sees the records of the service opened for it
 * and not those of an earlier one.
 */
const reports = () => service.records.reports.get(SITE);
const customer = () => service.records.sites.get(SITE)?.installation_info.email ?? '';
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));
/**
 * Clicks the label, which toggles its box: a second call for the same name takes the tick away. It
 * works for recipients and sections alike, as both put their name in a label.
 */
const tick = async (name: string) =>
  person.click(await screen.findByText(name, { selector: 'label' }));
/**
 * Gives the service's own object and not a copy, so tests can also change a section through it.
 */
const sectionOf = (format: string, name: string) =>
  reports().formats[format]?.sections.find((section) => section.name === name);

// Sending with nobody ticked has to end in a message, so that comes first, before any tick is set.
it('sends the ticked sections to the ticked people, and the list of devices to oneself', async () => {
  await press('Send report');
  await screen.findByText('Tick at least one recipient.');
  await press('OK');

  await tick(customer());
  // What is still being saved counts.
  service.records.failures.push({ path: '/format/manual', method: 'PUT', delay: 500, times: 1 });
  // Availability starts out ticked, so this click turns it off. The save takes half a second, and
  // the report is sent while it is still under way.
  await tick('Availability');
  await press('Send report');
  await press('Send');
  await screen.findByText('The report is on its way');
  await press('Send device list to me');
  await press('Send');
  await screen.findByText('The list of devices is on its way');
  // First proves that the slow save arrived. Comparing the sent document with the stored one below
  // then shows that the report did not go out with the old sections.
  expect(sectionOf('manual', 'availability')?.active).toBe(false);
  // The customer is still ticked when the device list is sent, yet that list goes to the user
  // alone and carries no document.
  expect(reports().sent).toEqual([
    { kind: 'custom', email_addresses: [customer()], document: reports().formats.manual },
    { kind: 'device-list', email_addresses: [ME] },
  ]);
});

it('says whom to write to when a report was not sent', async () => {
  // Fails a single request, so the mistake can't spill over into later ones.
  service.records.failures.push({ path: '/report/device-list', status: 500, times: 1 });
  await press('Send device list to me');
  await press('Send');
  await screen.findByText('The report was not sent');
  screen.getByRole('link', { name: 'support@tarvex.example' });
  expect(reports().sent).toEqual([]);
  await press('OK');
});

it('filters a section by several things, and keeps what a colleague has changed meanwhile', async () => {
  // Takes the second Filter button; the checks below show that it belongs to
  // `unimportant_devices`.
  const [, filter] = await screen.findAllByRole('button', { name: 'Filter' });
  await person.click(filter as HTMLElement);
  await press(/^Type/);
  // A type can be offered twice, among the most used and in its own group, so the first match is
  // taken.
  await person.click((await screen.findAllByRole('radio', { name: 'Printer' }))[0] as HTMLElement);
  await press(/^Name/);
  await person.type(await screen.findByLabelText(/contains$/), 'lobby');
  await press('Done');
  await screen.findByRole('button', { name: /^Name\s*lobby/ });
  // The colleague's change lands after the filters were opened and before they are saved. Saving a
  // whole document read earlier would turn the notes off again.
  Object.assign(sectionOf('manual', 'notes') ?? {}, { active: true });
  await press('Done');

  // Both filters arrive with one press of Done, in the order they were chosen. The type is stored
  // by its identifier, `printer-fax`, while the screen says Printer.
  await waitFor(() =>
    expect(sectionOf('manual', 'unimportant_devices')?.filter).toEqual([
      { attribute: 'type.label', value: 'printer-fax', operator: 'eq' },
      { attribute: 'name', value: 'lobby', operator: 'contains' },
    ]),
  );
  expect(sectionOf('manual', 'notes')?.active).toBe(true);
  // Clearing needs no Done: one of the two filters goes and the other stays.
  await press('Remove the filter Type: Printer');
  await waitFor(() => expect(sectionOf('manual', 'unimportant_devices')?.filter).toHaveLength(1));
});

it('does not call the monthly report off while nobody knows', async () => {
  // The records are set so that the report is on and has a recipient but no active section. Only
  // the last expectation may say so, once the state could be read.
  Object.assign(reports(), { isPeriodic: true });
  reports().recipients.set(ME, { email: ME, is_periodic: true });
  for (const section of reports().formats.periodic?.sections ?? []) section.active = false;
  // Without `times` the failure is not limited to one request; it lasts until the list is emptied
  // below.
  service.records.failures.push({ path: '/report-periodic', status: 500 });
  await press('Every month');
  const tryAgain = await screen.findByRole('button', { name: /Try again$/ });
  // A name given as a string has to match in full, so this finds the switch only while it says
  // neither on nor off.
  screen.getByRole('switch', { name: 'Monthly report' });
  service.records.failures.length = 0;
  await person.click(tryAgain);
  await screen.findByRole('switch', { name: 'Monthly report is on, but nothing is in it' });
});

it('sends a report every month once somebody gets it', async () => {
  await press('Every month');
  // Looked up anew for each use, because the name of the switch changes with its state; the
  // pattern matches all the variants.
  const monthly = () => screen.findByRole<HTMLInputElement>('switch', { name: /^Monthly report/ });
  // Waits until the switch can be used, as a click on a disabled one would do nothing.
  await waitFor(async () => expect((await monthly()).disabled).toBe(false));
  await person.click(await monthly());
  await screen.findByText('Tick at least one recipient and one section first.');
  await press('OK');

  await press('Add recipient');
  const popup = within(await screen.findByRole('dialog'));
  await person.type(popup.getByLabelText(/Email/), 'office@alder.test');
  await person.click(popup.getByRole('button', { name: 'Add' }));
  const added = await screen.findByRole<HTMLInputElement>('checkbox', {
    name: 'office@alder.test',
  });
  // Nobody ticked the new address here: adding it in the monthly tab has to tick it as well.
  await waitFor(() => expect(added.checked).toBe(true));

  service.records.failures.push({ path: '/report-periodic', method: 'PUT', status: 500, times: 1 });
  await person.click(await monthly());
  await press('Turn on');
  await screen.findByText('Ordered failure');
  // After the failed attempt neither the screen nor the service may claim that the report is on.
  // The failure was ordered once, so the same steps succeed the second time.
  expect([(await monthly()).checked, reports().isPeriodic]).toEqual([false, false]);
  await person.click(await monthly());
  await press('Turn on');
  await screen.findByRole('switch', { name: 'Monthly report is on' });
  expect(reports().isPeriodic).toBe(true);
  // Only the added address gets the monthly report. The user and the customer are on the stored
  // list too, without a tick.
  expect([...reports().recipients.values()]).toEqual([
    { email: ME, is_periodic: false },
    { email: customer(), is_periodic: false },
    { email: 'office@alder.test', is_periodic: true },
  ]);

  await press('Remove office@alder.test');
  await press('Remove');
  // Two are left, but neither is ticked, so the report stays on with nobody to get it.
  await waitFor(() => expect(reports().recipients.size).toBe(2));
  await screen.findByRole('switch', { name: 'Monthly report is on, but nobody gets it' });
});

it('whom a full list lacks can be ticked all the same, and is on it then', async () => {
  // Six other addresses fill the list, and neither the user nor the customer is among them.
  const { recipients } = reports();
  recipients.clear();
  for (const name of ['ann', 'bo', 'cy', 'di', 'ed', 'flo'])
    recipients.set(`${name}@alder.test`, { email: `${name}@alder.test`, is_periodic: false });
  location.hash = `/site/${SITE}/devices`;
  location.hash = `/site/${SITE}/reports`;
  await press('Every month');
  await screen.findByRole('checkbox', { name: 'flo@alder.test' });
  await tick(ME);
  // Ticking the user puts them on the stored list with the tick. The customer, whom nobody ticked,
  // must not be added along the way.
  await waitFor(() => expect(recipients.get(ME)?.is_periodic).toBe(true));
  expect(recipients.has(customer())).toBe(false);

  // A colleague was faster.
  recipients.delete('flo@alder.test');
  // The address is already gone from the service but still on the screen. Removing it has to count
  // as done and not as a failure, since the outcome is what the person wanted.
  await press('Remove flo@alder.test');
  await press('Remove');
  await screen.findByText('Removed');
  expect(screen.queryByText('The recipient was not removed')).toBeNull();
});

it('a tick that is still being stored neither names who is removed meanwhile nor forgets who is added', async () => {
  const { recipients } = reports();
  for (const email of ['ann@alder.test', 'bo@alder.test'])
    recipients.set(email, { email, is_periodic: true });
  // The spy only watches and still calls the real method. It has to be in place before the tick
  // starts, or the wait below could miss the call.
  const store = vi.spyOn(agentReportRecipientHandler, 'updateReportRecipients');
  const release = holdAnswers('/recipient/periodic', 1);
  // Not awaited, since its answer is held back until `release`. Within this test the name hides
  // the `tick` helper above.
  const tick = reportsService.setPeriodicRecipient(SITE, ME, true);
  // The tick has to be under way before the removal and the addition start; otherwise they would
  // not overlap.
  await waitFor(() => expect(store).toHaveBeenCalled());
  const removal = reportsService.removeReportRecipient(SITE, 'ann@alder.test', true);
  const addition = reportsService.addReportRecipient(SITE, 'cy@alder.test', true);
  // Whatever was sent before this has been done by now.
  await agentReportRecipientHandler.getReportRecipients(SITE);
  await release();
  await Promise.all([tick, removal, addition]);
  // ann stays away although the list was read before her removal, and cy is there although the
  // tick began before he was added.
  expect([...recipients.values()].map(({ email }) => email)).toEqual([
    ME,
    customer(),
    'bo@alder.test',
    'cy@alder.test',
  ]);
  // The addition went straight to `reportsService` and not through the popup, yet the open page
  // has to show it.
  await screen.findByText('cy@alder.test');
  expect(recipients.get(ME)?.is_periodic).toBe(true);
});
