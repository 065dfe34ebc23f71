/*
 * Tests the device screen of a site in the whole application, run against a sample service. A test
 * opens an address, acts as a person would through roles and names, and then checks the rows, the
 * figures on the filter buttons, the address or the records of the service. Changing a record has
 * no effect on the screen until `refresh` makes the application read it again. The module keeps
 * the current `service`, which `open` replaces, so the helpers that read it work only after
 * `open`.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { Device } from '@/domain/devices/Device';
import { categoryService } from '@/domain/devices/facts/categoryService';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';
import { getSortedDevices } from './getSortedDevices';
import type { DeviceRules } from './listAddress';
import { readAddress } from './siteAddress';
import { getSiteChoices } from './siteChoices';

const SITE = 107_001;
const DEVICES = `/site/${SITE}/devices`;
const person = userEvent.setup();
let service: SampleService;

/**
 * Waits for the list itself, so that a test can read rows and figures at once.
 */
const open = async (address: string) => {
  service = await openApplication('owner', address, { sites: 2, devices: 60 });
  await screen.findByRole('list', { name: 'Devices' });
};
/**
 * Holds only what is drawn, which may be less than the whole list, and includes the titles of
 * groups.
 */
const rows = () =>
  within(screen.getByRole('list', { name: 'Devices' }))
    .getAllByRole('listitem')
    .map((row) => row.textContent ?? '');
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const box = (name: string) => screen.getByRole<HTMLInputElement>('checkbox', { name });
/**
 * Takes the digits at the end of a button's text, so a button that reads `Offline 7` gives 7.
 * Without digits there `exec` returns null, which `Number` turns into 0.
 */
const figure = (name: string) => Number(/\d+$/.exec(button(RegExp(`^${name}`)).textContent ?? ''));
/**
 * The element that scrolls is the parent of the list, not the list.
 */
const area = () => screen.getByRole('list', { name: 'Devices' }).parentElement as HTMLElement;
/**
 * These are the service's own records, not copies in the application: the length shows what was
 * really deleted.
 */
const siteDevices = () => [...service.records.devices.of(SITE).values()];
const refresh = () => inject('deviceService').getDevices();

// Signing out ends the session that the test opened, so the next one starts with its own.
afterEach(async () => {
  await inject('userService').logout();
  vi.restoreAllMocks();
});

describe('the devices of a site', () => {
  beforeEach(() => open(DEVICES));

  // Each figure is read before its button is pressed and must equal the number of rows that the
  // press leaves. The offline figure is read with the category already chosen, so it counts
  // offline devices among the important ones only.
  it('are found by text, category and status, with figures that tell what comes', async () => {
    const important = figure('Important');
    await person.click(button(/^Important/));
    await waitFor(() => expect(rows()).toHaveLength(important));
    const offline = figure('Offline');
    await person.click(button(/^Offline/));
    await waitFor(() => expect(rows()).toHaveLength(offline));
    expect(location.hash).toBe(`#${DEVICES}?category=important&status=offline`);
    // The figure for all devices stays at the total although two filters are on, and pressing it
    // takes both out of the address.
    expect(figure('All Devices')).toBe(inject('deviceService').data.dashboard.all);
    await person.click(button(/^All Devices/));
    await waitFor(() => expect(location.hash).toBe(`#${DEVICES}`));

    await person.type(screen.getByRole('searchbox'), 'nothing like it');
    await screen.findByText('No device matches');
    await person.click(button('Show all devices'));
    await waitFor(() => expect(location.hash).toBe(`#${DEVICES}`));
  });

  it('begin at the top for another question, and go on where they were left', async () => {
    area().scrollTop = 500;
    // Sent by hand, so that the list notes the position without depending on the test's DOM to
    // report it.
    area().dispatchEvent(new Event('scroll'));
    await person.click(screen.getByRole('link', { name: 'Dashboard' }));
    await screen.findByRole('list', { name: 'Dashboard' });
    history.back();
    await screen.findByRole('list', { name: 'Devices' });
    expect(area().scrollTop).toBe(500);
    // Another status is another question, so the kept position of 500 must give way to 0.
    await person.click(button(/^Online/));
    await waitFor(() => expect(area().scrollTop).toBe(0));
  });

  it('begin at the top for whoever signs in next', async () => {
    area().scrollTop = 500;
    area().dispatchEvent(new Event('scroll'));
    await inject('userService').logout();
    await open(DEVICES);
    expect(area().scrollTop).toBe(0);
  });

  it('are all on paper, not only those in view', async () => {
    expect(rows().length).toBeLessThan(figure('All Devices'));
    window.dispatchEvent(new Event('beforeprint'));
    // Checked without waiting: all rows must be there when the `beforeprint` handlers have
    // returned, since printing doesn't wait for a later drawing.
    expect(rows()).toHaveLength(figure('All Devices'));
    window.dispatchEvent(new Event('afterprint'));
    await waitFor(() => expect(rows().length).toBeLessThan(figure('All Devices')));
  });

  it('are exported as they are listed', async () => {
    // The first press sorts by the address, the second turns the order round, which the address
    // bar shows as a minus before the property.
    await person.click(button('IP address'));
    await person.click(button('IP address'));
    await waitFor(() => expect(location.hash).toContain('sort=-ip_blocks'));
    const { filteredDevices } = inject('deviceService').data;
    // An entry without an `ip` gives undefined, just as a row without an address does below, so
    // the two lists stay in step.
    const addresses = filteredDevices.map((row) => ('ip' in row ? row.ip : undefined));
    const shown = rows().map((row) => /\d+\.\d+\.\d+\.\d+/.exec(row)?.[0]);
    // Only the rows in view can be compared, so the longer list is cut to their number.
    expect(addresses.slice(0, shown.length)).toEqual(shown);
  });

  // Calls the sorting directly instead of going through the controls on the screen, because the
  // rules come from the calling screen and not from the address.
  it('follow the rules of a screen that asks for some of them', () => {
    const categories = categoryService.getCategories(['all', 'not_plugged']);
    const choices = { ...getSiteChoices(false, false), categories };
    const list = (category: string, rules: DeviceRules) =>
      getSortedDevices(readAddress({ category }, choices), choices, rules) as Device[];
    const important = list('', { filterRules: { vital: true } });
    // Needed because `every` is true for an empty list and would prove nothing.
    expect(important.length).toBeGreaterThan(0);
    expect(important.every(({ vital }) => vital)).toBe(true);

    const [first, ...others] = list('not_plugged', {});
    // The excluded device must vanish from the unplugged ones, with the rest in the same order,
    // yet stay in the list of the other category.
    const rules = { blackListDeviceId: first?.id };
    expect(list('not_plugged', rules)).toEqual(others);
    expect(list('', rules)).toContain(first);
  });

  it('show how often their status changed when they are sorted by it', async () => {
    // Taken from the records, so the expected number doesn't depend on the order that is being
    // tested.
    const most = Math.max(...siteDevices().map((device) => device.count_status_change));
    await person.click(button(/^Sort by/));
    await person.click(screen.getByRole('radio', { name: 'Number of status changes' }));
    await waitFor(() => expect(rows()[0]).toContain(`${most} changes`));
    // This title exists only while the list is sorted by changes. As it is then the active one, a
    // press reverses the order and brings the lowest number to the top.
    await person.click(button('Changes'));
    await waitFor(() => expect(rows()[0]).toContain('0 changes'));
  });

  it('follow each refresh, and rest when it brings nothing new', async () => {
    // The delays arrive after the rows; if they came in while the observer runs, they would count
    // as changes.
    await screen.findAllByText(/^\d+ ms$/);
    // Twenty rows are in sight; the five below them are drawn a moment later.
    await waitFor(() => expect(rows()).toHaveLength(25));
    const drawn = vi.fn();
    const observer = new MutationObserver(drawn);
    observer.observe(document.body, { subtree: true, childList: true, attributes: true });
    await refresh();
    // Gives a late drawing time to happen, as the observer reports changes only after the code
    // that made them.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(drawn).not.toHaveBeenCalled();
    observer.disconnect();

    const offline = figure('Offline');
    // If no device had this name, nothing would change and the wait for one more offline device
    // would fail.
    const gateway = siteDevices().find(({ name }) => name === 'Main Gateway');
    Object.assign(gateway ?? {}, { status: 'DOWN' });
    await refresh();
    await waitFor(() => expect(figure('Offline')).toBe(offline + 1));
  });

  it('stay selected while others are searched for', async () => {
    await person.click(box('Access Point'));
    await screen.findByText('1 device selected');
    await person.type(screen.getByRole('searchbox'), ' camera ');
    await waitFor(() => expect(rows()[0]).toMatch(/^Camera/));
    // Counts drawn rows, so it equals the number of matches only as long as they all fit into
    // view.
    const found = rows().length;
    await person.click(box('Select all'));
    // The access point stays selected though the search hides it: with 4 cameras found, 5 devices
    // are selected.
    await screen.findByText(`${found + 1} devices selected`);
    expect(box('Select all').indeterminate).toBe(true);
    // Who is about to change them all must know of the one that the search hides.
    await screen.findByText(/^1 is not in the list now/);
    await person.click(button('Deselect'));
    await screen.findByText(`${found} devices selected`);
    // The search hides devices, so the box is never full, and only a full one clears.
    await person.click(box('Select all'));
    await screen.findByText(`${found} devices selected`);
    await person.click(button('Clear the search'));
    await waitFor(() => expect(rows().length).toBeGreaterThan(found));
    await person.click(box('Select all'));
    await screen.findByText(`${siteDevices().length} devices selected`);
    // Now nothing is hidden and the box is full, so this press clears the selection.
    await person.click(box('Select all'));
    await waitFor(() => expect(screen.queryByText(/devices selected/)).toBeNull());
  });

  it('are selected together, except for those that nobody watches', async () => {
    // Changed in the service first, then read by the refresh; the device stays listed but must not
    // be selected with the others.
    Object.assign(siteDevices()[0] ?? {}, { protocol: 'DUMMY' });
    await refresh();
    await person.click(box('Select all'));
    await screen.findByText(`${siteDevices().length - 1} devices selected`);
    await screen.findByText('1 device that is not monitored stays out.');
  });

  it('lose those that are offline only when somebody is sure of it', async () => {
    // Goes the whole way from the menu to the answer, so it can be repeated after a refusal or a
    // failure.
    const remove = async (answer: string) => {
      await person.click(button('More actions'));
      await person.click(button('Remove offline devices'));
      await person.click(await screen.findByRole('button', { name: answer }));
    };
    const all = siteDevices().length;
    const offline = figure('Offline');
    await remove('Cancel');
    expect(siteDevices()).toHaveLength(all);

    // Fails once only: the first confirmed removal ends in the message, and the same steps succeed
    // the second time.
    service.records.failures.push({ path: '/device', method: 'DELETE', status: 500, times: 1 });
    await remove('Yes, Remove all');
    await screen.findByText('Unable to remove some devices, please try again.');
    await remove('Yes, Remove all');
    await waitFor(() => expect(figure('Offline')).toBe(0));
    expect(siteDevices()).toHaveLength(all - offline);
  });

  it('are not removed by an answer that is given on another screen', async () => {
    await person.click(button('More actions'));
    await person.click(button('Remove offline devices'));
    await screen.findByRole('button', { name: 'Yes, Remove all' });
    // The second of the two sample sites. The question has to close with the screen it was asked
    // on, or a late answer would meet another site's devices.
    location.hash = `/site/${SITE + 1}/devices`;
    await waitFor(() => expect(screen.queryByRole('button', { name: /^Yes/ })).toBeNull());
  });

  it('say that they are outdated until a refresh succeeds again', async () => {
    // Has no `times`, and so stays in force until the test takes it out of the list.
    service.records.failures.push({ path: `agent/${SITE}/device`, method: 'GET', status: 500 });
    await refresh();
    await screen.findByText(/could not be read again/);
    // Nobody knows how they are now: neither rows nor figures say that they are online.
    expect(rows()[0]).toContain('Was online');
    expect(figure('Was online')).toBe(inject('deviceService').data.dashboard.online);

    // Added on top of the first failure. With the whole service down, only the general message may
    // show, not the one about the devices.
    service.records.failures.push({ path: '/status', status: 503 });
    // The rejection is expected and swallowed, so that the test can go on to look at the screen.
    await inject('agentService')
      .getStatus()
      .catch(() => {});
    await screen.findByText('The service does not answer');
    expect(screen.queryByText(/could not be read again/)).toBeNull();
    // Removes the status failure, which was added last, and leaves that of the devices, so the
    // notice with its button comes back.
    service.records.failures.pop();
    await inject('agentService').getStatus();

    service.records.failures.length = 0;
    await person.click(await screen.findByRole('button', { name: 'Try again' }));
    await waitFor(() => expect(screen.queryByText(/could not be read again/)).toBeNull());
    expect(figure('Online')).toBeGreaterThan(0);
  });
});

// Stands outside the group above, whose `beforeEach` would open the plain address first.
it('opens on the important devices that are offline when the list of sites leads there', async () => {
  await open(`${DEVICES}?display_vital=1&display_offline=1`);
  expect(button(/^Important/).getAttribute('aria-pressed')).toBe('true');
  expect(rows()).toHaveLength(figure('Offline'));
  // The button is already pressed, so this takes the status off again; the address is then written
  // with `category` in place of the two `display_` parameters.
  await person.click(button(/^Offline/));
  await waitFor(() => expect(location.hash).toBe(`#${DEVICES}?category=important`));
});

it('opens a link with its order, groups and fields as the sender saw it', async () => {
  await open(`${DEVICES}?filter=vendor:ubiquiti&sort=-ip_blocks&group=typeLabel`);
  // With groups on, the first row is the title of a group, which names a type and a number online.
  // The check of the make below therefore skips it.
  expect(rows()[0]).toMatch(/^Access Point\d+ online/);
  expect(button('Remove Make')).toBeDefined();
  expect(
    rows()
      .slice(1)
      .every((row) => row.includes('Ubiquiti')),
  ).toBe(true);
});
