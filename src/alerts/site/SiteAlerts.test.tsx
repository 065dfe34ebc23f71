/*
 * Runs the alerts page of one site in the opened application against a service whose records the
 * tests can read and change. Each test works the page as a person would, by role and label, and
 * then compares what is on screen with what the service has stored. Entries pushed to failures
 * make a matching request fail once, to show that a refused change is taken back on the page.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { renewAnswers } from '@/api/sessionAnswers';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { openApplication } from '../../../tests/support/openApplication';
import { speedThresholds } from './speedLimits';

const SITE = 107_001;
const HOUR = 3600;
const person = userEvent.setup();
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
/**
 * Looked up anew for each use, so that no test holds on to an element that has been replaced
 * since.
 */
const level = () => screen.findByRole('switch', { name: 'Alerts of this site' });
const isOn = async (control: Promise<HTMLElement>) =>
  (await control).getAttribute('aria-checked') === 'true';
/**
 * Layers may take a moment to leave, so their absence is waited for and not checked once.
 */
const noDialog = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

// The clock goes back first, so that logging out and the next test run on real time even if a test
// broke off halfway.
afterEach(async () => {
  vi.useRealTimers();
  await inject('userService').logout();
});

/**
 * The site is the service's own record and not a copy made here: writing to it changes what the
 * page reads next.
 */
async function openAlerts() {
  const service = await openApplication('owner', `/site/${SITE}/alerts`, { sites: 1, devices: 20 });
  const site = service.records.sites.get(SITE);
  if (!site) throw new Error('There is no such site');
  return { service, site, failures: service.records.failures };
}

it('a site is snoozed for a while; every other way out leaves its alerts on', async () => {
  const { site, failures } = await openAlerts();
  await person.click(await level());
  await press('Cancel');
  // Waited for, because the toggle shows the wish until the cancelled question has settled.
  await waitFor(async () => expect(await isOn(level())).toBe(true));

  await person.click(await level());
  await press('Snooze');
  await press('Snooze alerts');
  // The popup proposes the present minute, which is no longer ahead, so snoozing at once is
  // refused with this text.
  await screen.findByText('This time has passed');
  await press('Cancel');
  await noDialog();
  expect(await isOn(level())).toBe(true);

  // Only the next request to this path fails; the snooze further down gets through.
  failures.push({ path: '/settings/alert-level', status: 500, times: 1 });
  await person.click(await level());
  await press('Yes, turn off');
  await screen.findByText('The alerts of the site were not changed');
  await waitFor(async () => expect(await isOn(level())).toBe(true));
  // The page and the record must agree: the switch is back on because the service never took the
  // change.
  expect(site.settings.alert_level).toBe('ALL');

  await person.click(await level());
  await press('Snooze');
  await press('For a while');
  await person.clear(screen.getByLabelText('Days'));
  await person.type(screen.getByLabelText('Days'), '2');
  await person.clear(screen.getByLabelText('Hours'));
  await person.type(screen.getByLabelText('Hours'), '3');
  await press('Snooze alerts');
  await screen.findByText('Snoozed');
  const { alert_level, wake_up_timestamp } = site.settings;
  expect(alert_level).toBe('NONE');
  // 2 days and 3 hours are 2 * 24 + 3 = 51 hours. The wake-up time is in seconds and Date.now() in
  // milliseconds, hence the division; a precision of -2 allows just under 50 seconds either way
  // for the time the test itself takes.
  expect((wake_up_timestamp ?? 0) - Date.now() / 1000).toBeCloseTo(51 * HOUR, -2);

  await person.click(await level());
  await press('Yes, turn on');
  await waitFor(() => expect(site.settings).toMatchObject({ alert_level: 'ALL' }));
  expect(site.settings.wake_up_timestamp).toBeNull();
});

it('once a snooze is over the page says so by itself', async () => {
  const { site } = await openAlerts();
  // What the page reads last: nothing else tells it about its alerts from then on.
  await screen.findByRole('button', { name: /^Download: [\d.]+ Mb\/s$/ });
  // Rounded up to whole seconds, the unit of wake_up_timestamp.
  const inOneHour = Math.ceil(Date.now() / 1000) + HOUR;
  Object.assign(site.settings, { alert_level: 'NONE', wake_up_timestamp: inOneHour });
  // The record was changed behind the page's back, so the event has to tell it that there is
  // something new.
  rootScope.$broadcast('AgentAlertLevelUpdateEvent', { id: SITE, alertLevel: 'NONE' });
  await screen.findByText('Snoozed');
  // This time no event follows: the page has to find out through the passing of time alone.
  Object.assign(site.settings, { alert_level: 'ALL', wake_up_timestamp: null });
  // Only Date is replaced. Real timers go on running, so waitFor and the page's own timers still
  // fire, while the clock stands one hour past the end of the snooze.
  vi.useFakeTimers({ toFake: ['Date'], now: (inOneHour + HOUR) * 1000 });
  await waitFor(async () => expect(await isOn(level())).toBe(true));
}, 30_000);

it('speeds are proposed and stored, and whoever is told of slow internet may change them', async () => {
  const { service, site, failures } = await openAlerts();
  const download = await screen.findByRole('button', { name: /^Download: [\d.]+ Mb\/s$/ });
  // The button shows Mb/s and the record holds single bits per second: 50.5 on screen is
  // 50,500,000 stored.
  const proposed = Number.parseFloat(download.textContent ?? '') * 1_000_000;
  // Nobody has pressed anything yet, so this limit was stored by the page itself.
  expect(site.settings.speed_test_threshold?.download).toBe(proposed);

  // Found before the refusal and used again after it: the same element has to carry the state
  // throughout.
  const slow = await screen.findByRole('switch', { name: 'Internet slower than your limits: App' });
  failures.push({ path: '/alert/', method: 'POST', status: 500, times: 1 });
  await person.click(slow);
  await screen.findByText('The alert was not changed');
  // The refused switch is off again, and the second press below is a fresh try that succeeds.
  expect(slow.getAttribute('aria-checked')).toBe('false');
  await person.click(slow);
  await waitFor(() =>
    expect(service.records.siteAlerts.get(SITE).network_performance_decay?.mobile).toBe(true),
  );

  await person.click(download);
  await person.clear(screen.getByLabelText('Download'));
  // A comma is typed as the decimal sign on purpose; the button then shows it with a point.
  await person.type(screen.getByLabelText('Download'), '50,5{Enter}');
  await screen.findByRole('button', { name: 'Download: 50.5 Mb/s' });
  expect(site.settings.speed_test_threshold).toMatchObject({ download: 50_500_000 });

  // A limit that somebody has set stays when the other is proposed.
  site.settings.speed_test_threshold = { download: 0, upload: 7_000_000 };
  // The record was changed directly, so the settings are read again before the limits that rest on
  // them are renewed.
  await inject('agentService').getAgentSettings(SITE);
  renewAnswers([speedThresholds]);
  await screen.findByRole('button', { name: 'Upload: 7 Mb/s' });
  // Zero counts as not set, so download is proposed anew while 7,000,000 stays. Measured speeds
  // vary: a precision of -7 lets the new proposal differ by just under 5,000,000, that is 5 Mb/s.
  expect(site.settings.speed_test_threshold).toEqual({
    download: expect.closeTo(proposed, -7),
    upload: 7_000_000,
  });
});

it('what people are told of a device is chosen in the list; a refusal puts it back', async () => {
  const { service, failures } = await openAlerts();
  await press('Devices');
  // An unwatched device is needed so that the first choice is a real change and a refusal can be
  // seen as a return to null.
  const device = [...service.records.devices.of(SITE).values()].find(
    ({ personal_alert }) => !personal_alert,
  );
  if (!device) throw new Error('Every device is watched');
  // The button's name goes on after a colon, so it is matched by its beginning, while the group of
  // choices bears the bare name.
  const choose = async (choice: string) => {
    const name = `What you are told of ${device.name}`;
    await person.click(await screen.findByRole('button', { name: new RegExp(`^${name}:`) }));
    const choices = await screen.findByRole('radiogroup', { name });
    await person.click(within(choices).getByRole('radio', { name: choice }));
  };
  failures.push({ path: '/alert-profile/', method: 'POST', status: 500, times: 1 });
  await choose('Standard');
  await screen.findByText('Unable to change the alert profile.');
  await noDialog();
  // Choosing Standard again right below only means something because the refusal left the device
  // without a profile.
  expect(device.personal_alert).toBeNull();
  await choose('Standard');
  await waitFor(() => expect(device.personal_alert).toEqual({ id: 1 }));

  // Its own rules begin with those that it has followed, and are to be set at once.
  await choose('Custom');
  const rules = await screen.findByRole('dialog', { name: device.name });
  // Standard has the id 1, so a higher one shows that the device got a profile of its own and was
  // not left on the shared one.
  expect(device.personal_alert?.id).toBeGreaterThan(1);
  // Searches within the given layer only, as the page behind it may hold switches too.
  const isTold = async (layer: HTMLElement) => {
    const name = 'Device went offline: E-mail';
    const told = await within(layer).findByRole('switch', { name });
    return told.getAttribute('aria-checked') === 'true';
  };
  expect(await isTold(rules)).toBe(true);

  // From now on they are only looked at.
  await person.click(within(rules).getByRole('button', { name: 'Standard' }));
  await waitFor(() => expect(device.personal_alert).toEqual({ id: 1 }));
  await within(rules).findByText('These own rules count once you choose “Custom”.');
  await person.keyboard('{Escape}');
  await noDialog();
  // The device follows Standard now, yet its own rules can still be opened from the list.
  await press(`Own rules for ${device.name}`);
  expect(await isTold(await screen.findByRole('dialog'))).toBe(true);
  // Looking at the own rules must not move the device back to them.
  expect(device.personal_alert).toEqual({ id: 1 });
});
