/*
 * Runs the whole application against a sample service and checks what the dashboard and header of
 * a site say. Each test changes the service's records or queues failures, has the application read
 * again, and waits for the new words. Changes made before open() are there from the first draw;
 * later ones need a read such as getDevices or fetchAgentsPolling. The service variable is
 * replaced before each test, and the helpers read it when called.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { dateText } from '@/platform/dates';
import { inject } from '@/platform/injector';
import type { Device } from '../../../sample-service/devices/devices.records';
import type { SampleService } from '../../../sample-service/service';
import type { Site } from '../../../sample-service/sites/sites.records';
import { openApplication } from '../../../tests/support/openApplication';
import { fetchAgentsPolling } from '../siteLoading';
import { getCreationTime } from './SiteStatusBar';

const HARBOUR_CLINIC = 107_001;
const RIVERSIDE_OFFICE = 107_002;
const NEW_SITE = 107_006;
const LARGE_NETWORK = 107_013;
const SHARED_SITE = 107_014;

let service: SampleService;

/**
 * The cast hides that an unknown id gives undefined, so use ids the sample service has.
 */
const site = (id: number) => service.records.sites.get(id) as Site;
/**
 * textContent joins the parts of a tile without spaces, which is why the expected texts look like
 * "4Important devicesAll online".
 */
const tiles = () =>
  within(screen.getByRole('list', { name: 'Dashboard' }))
    .getAllByRole('listitem')
    .map((tile) => tile.textContent);
/**
 * Gives the first tile that contains the text, and case counts: "Devices" passes over "Important
 * devices". Without a match it is undefined.
 */
const tile = (name: string) => tiles().find((text) => text?.includes(name));

/**
 * Waits for the dashboard because a change of the hash returns before the site is drawn.
 */
async function open(id: number) {
  location.hash = `/site/${id}`;
  await screen.findByRole('list', { name: 'Dashboard' });
}

beforeEach(async () => {
  service = await openApplication('owner', '/sites', { sites: 20 });
  await screen.findByRole('list', { name: 'Sites' });
});
// Logs out while a faked clock may still run, then puts back the real time and the mocks for the
// next test.
afterEach(async () => {
  await inject('userService').logout();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

describe('the dashboard of a site', () => {
  it('learns from any read that the service is gone, and that it is back', async () => {
    await open(RIVERSIDE_OFFICE);
    // Looks inside a header element only, so the same word in a tile can't satisfy it.
    const isCalled = (word: string) => screen.findByText(word, { selector: 'header *' });
    await isCalled('Online');
    // Names no path, unlike the failures further down that are meant for a single request.
    service.records.failures.push({ noAnswer: true });
    await fetchAgentsPolling();
    await isCalled('Was online');
    expect(screen.getByText('The service does not answer')).toBeDefined();
    expect(screen.getByText(/^You see the last known state/)).toBeDefined();

    // Empties the same array instead of replacing it, so whoever holds it sees that the failures
    // are over.
    service.records.failures.length = 0;
    await fetchAgentsPolling();
    await isCalled('Online');
  });

  it('tells how the devices were when they can not be read again', async () => {
    await open(RIVERSIDE_OFFICE);
    // The devices must have been read once, or there would be no earlier state to tell of.
    await waitFor(() => expect(tile('Devices')).toMatch(/^\d+Devices\d+ online/));
    // Only the devices of this site fail, so the change to "were online" comes from that one read.
    service.records.failures.push({ path: `/agent/${RIVERSIDE_OFFICE}/device`, status: 400 });
    await inject('deviceService').getDevices();
    await waitFor(() => expect(tile('Devices')).toMatch(/^\d+Devices\d+ were online/));
  });

  it('warns of a network that is watched in part, until somebody has had enough of it', async () => {
    await open(LARGE_NETWORK);
    const person = userEvent.setup();
    async function dismiss() {
      await person.click(await screen.findByRole('button', { name: 'Which part?' }));
      expect(screen.getByText(/192\.168\.12\.0 to 192\.168\.15\.255 are watched/)).toBeDefined();
      await person.click(screen.getByRole('checkbox', { name: /^Never show this again/ }));
      await person.click(screen.getByText('Close', { selector: 'span' }));
    }
    // Fails once: the first dismissal is refused and the warning stays, the second goes through
    // and is stored as SILENT.
    service.records.failures.push({ path: '/big-networks-alert', status: 500, times: 1 });
    await dismiss();
    await screen.findByText('The warning stays');
    await dismiss();
    await waitFor(() => expect(screen.queryByText(/^Only a part of the network/)).toBeNull());
    expect(site(LARGE_NETWORK).settings.big_networks_alert).toBe('SILENT');
  });

  it('tells what the service knows, and follows it', async () => {
    await open(RIVERSIDE_OFFICE);
    expect(tile('Important')).toBe('4Important devicesAll online');
    expect(tile('Security')).toContain('No issues');
    expect(screen.getByText('Online', { selector: 'header *' })).toBeDefined();

    // Without its gateway the whole site would be offline.
    const [, blocked, , important] = [
      ...service.records.devices.of(RIVERSIDE_OFFICE).values(),
    ].filter(({ importance }) => importance === 'VITAL');
    // The fallback object only satisfies the types. Were the device missing, the change would be
    // lost and the expected tile would not appear.
    Object.assign(important ?? {}, { status: 'OFFLINE' });
    // Somebody has cut it off on purpose, so it counts as neither.
    Object.assign(blocked ?? {}, { is_jammed: true });
    for (const id of [1, 2]) {
      service.records.securityIssues.get(RIVERSIDE_OFFICE).set(id, {
        id,
        type: 'TCP_OPEN_PORT',
        status: 'OPEN',
        key: String(id),
        last_update: '2026-01-05T08:00:00Z',
        device_id: null,
      });
    }
    // The records were changed behind the application's back, so the devices and the sites are
    // both read again.
    await inject('deviceService').getDevices();
    await fetchAgentsPolling();

    // Only one of the two changed devices is counted as offline here, because the blocked one is
    // left out.
    await waitFor(() => expect(tile('Important')).toBe(`1Important offline${important?.name}`));
    // The 17 devices split into 15 online, the important one offline and the blocked one as other.
    expect(tile('online')).toBe('17Devices15 online, 1 offline, 1 other');
    expect(tile('Security')).toContain('2 issues');
    expect(screen.getByText('2 security issues')).toBeDefined();
    // The words sit in a badge inside the link, so the address is taken from the nearest anchor
    // around them.
    const problem = screen.getByText('1 important device offline').closest('a');
    expect(problem?.getAttribute('href')).toMatch(/devices\?display_vital=.*&display_offline=/);
  });

  it('names the latest of many important devices that are gone', async () => {
    // The first device is skipped and stays online; the next three are taken down.
    const [, poeSwitch, accessPoint, server] = service.records.devices
      .of(RIVERSIDE_OFFICE)
      .values();
    // The others hang on the switch, so they have to go before it.
    for (const [hour, device] of [server, accessPoint, poeSwitch].entries()) {
      // The hours 0, 1 and 2 give 9, 8 and 7 hours ago, so the server went first and the switch
      // last.
      const from = Date.now() - (9 - hour) * 3_600_000;
      service.records.timeline.takeDown(device as Device, { from });
    }
    await open(RIVERSIDE_OFFICE);
    // Latest first: the switch, then the access point, while the server is only counted as "1
    // more".
    const text = `3Important offline${poeSwitch?.name}, ${accessPoint?.name} and 1 more`;
    expect(tile('Important')).toBe(text);
  });

  it('leads to the devices of partners', async () => {
    await open(HARBOUR_CLINIC);
    expect(tile('Liberty AV')).toBe('2 devicesLiberty AV2 online');
    await userEvent.click(screen.getByRole('link', { name: 'Liberty AV' }));
    await screen.findByRole('button', { name: 'All Devices 2' });
  });

  it('does not pretend to know how the devices of an offline site are', async () => {
    // Set before the site is opened, so the dashboard never shows it as online.
    Object.assign(site(RIVERSIDE_OFFICE).status, { value: 'OFFLINE' });
    await open(RIVERSIDE_OFFICE);
    expect(tile('were online')).toBe('17Devices17 were online');
    expect(tile('Important')).toBe('4Important devicesAll were online');
  });

  it('tells that somebody has switched the alerts off, or only for a while', async () => {
    // In whole seconds, not milliseconds: one hour from now.
    const wake_up_timestamp = Math.floor(Date.now() / 1000) + 3600;
    Object.assign(site(RIVERSIDE_OFFICE).settings, { alert_level: 'NONE', wake_up_timestamp });
    await open(RIVERSIDE_OFFICE);
    await waitFor(() => expect(tile('Alerts')).toMatch(/^OffSnoozedAlertsOn again at .*\)$/));

    // Two hours on, the snooze of one hour is over. Only Date is faked, so the timers waitFor
    // depends on keep running.
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 2 * 3_600_000 });
    await inject('deviceService').getDevices();
    await waitFor(() => expect(tile('Alerts')).toBe('OffAlertsNobody is told of problems'));
  });

  it('says that the service is silent until the network is back', async () => {
    await open(RIVERSIDE_OFFICE);
    service.records.failures.push({ noAnswer: true });
    // This read is meant to fail; its rejection is swallowed so that the test can go on to the
    // message.
    await inject('agentService')
      .getStatus()
      .catch(() => {});
    await screen.findByText('The service does not answer');
    service.records.failures.length = 0;
    // No read is called by hand this time: the browser's event has to be enough to clear the
    // message.
    window.dispatchEvent(new Event('online'));
    await waitFor(() => expect(screen.queryByText('The service does not answer')).toBeNull());
  });

  it('leads back to the sites as they were searched', async () => {
    location.hash = '/sites?search=office';
    // The search has to reach the router before the site opens, because the header works out its
    // way back only once, when first drawn.
    await waitFor(() => expect(inject('router').globals.params.search).toBe('office'));
    await open(RIVERSIDE_OFFICE);
    const path = within(screen.getByRole('navigation', { name: /^Path/ }));
    expect(path.getByRole('link').getAttribute('href')).toBe('#/sites?search=office');
  });

  it('leads nowhere that is not there', async () => {
    await open(SHARED_SITE);
    const dashboard = screen.getByRole('list', { name: 'Dashboard' });
    // Searches the dashboard alone, so links in the header don't count. The comparison below
    // covers the order as well as the set, and an extra tile with a link fails it.
    const links = within(dashboard).getAllByRole('link');
    expect(links.map((link) => link.textContent)).toEqual([
      'Devices',
      'Important devices',
      'Security',
      'Network',
      'Alerts',
      'Remote access',
      'Customer',
      'Your access',
    ]);
    expect(tile('Your access')).toContain('Shared by ines.carvalho@sample.test');
  });

  it('leads from the customer to the organizations, and without one to the settings', async () => {
    const customer = () => screen.findByRole('link', { name: 'Customer' });
    // One site gets an organization and the other none, and the poll below brings both to the
    // application before either is opened.
    site(RIVERSIDE_OFFICE).organization_id = 503;
    site(NEW_SITE).organization_id = null;
    await fetchAgentsPolling();
    await open(RIVERSIDE_OFFICE);
    // Looks the link up again on each try, since one found earlier may have been replaced by a new
    // draw.
    await waitFor(async () =>
      expect((await customer()).getAttribute('href')).toBe('#/inventory?tab=organizations'),
    );
    await open(NEW_SITE);
    await waitFor(async () =>
      expect((await customer()).getAttribute('href')).toMatch(`#/site/${NEW_SITE}/`),
    );
  });

  it('is patient with a site that is new, even while that is offline', async () => {
    // Offline and new at once: the badge must still say that the site is being set up.
    Object.assign(site(NEW_SITE).status, { value: 'OFFLINE' });
    await open(NEW_SITE);
    expect(screen.getByTestId('status-banner').textContent).toMatch(/^This site is being set up/);
    expect(screen.getByText('Being set up')).toBeDefined();
    // The date is expected in the time zone of the site, not in that of the machine running the
    // test.
    expect(getCreationTime()).toBe(dateText(site(NEW_SITE).creation_time, site(NEW_SITE).timezone));
  });
});
