/*
 * Drives the set-up of a site through the whole application against a sample service, from the
 * download of the installer to the new site in the list. Before each test window.open and the
 * click on an anchor are replaced, so that they only write their addresses into shared arrays.
 * These arrays, the settings and the session outlive a test, which is why the clean-up empties,
 * restores and logs out. The tests steer the service through its records and then wait for the
 * screen to follow.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { renewAnswers } from '@/api/sessionAnswers';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';
import { configurableAgents } from './windows/configurableAgents';

const OWNER = 71_001;
const NEWCOMER = 71_005;
const FILE = '/download/agent_packages/tarvex-windows-x64-10.exe';
const person = userEvent.setup();
/**
 * Copied when the file loads, before any test changes a setting. The clean-up writes the values
 * back into the same settings object, since other modules hold a reference to it.
 */
const deployed = { ...settings };
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

const opened: string[] = [];
const downloaded: string[] = [];
const inWindow: boolean[] = [];

/** The computers on which somebody ran the installer. */
function installOn(service: SampleService, ...computers: object[]): void {
  for (const [id, computer] of computers.entries()) {
    // The index becomes the id and the last digit of the MAC address, so the second computer gets
    // 3C:7C:3F:00:00:01. That fits up to ten computers. A second call on the same service would
    // start at 0 again and reuse the ids.
    const collector = { id, port: 3000, platform: 'win', mac_address: `3C:7C:3F:00:00:0${id}` };
    service.records.waitingCollectors.set(id, { ...collector, ...computer } as never);
  }
}

beforeEach(() => {
  const open = (address?: string | URL) =>
    opened.push(String(address).replace(location.origin, ''));
  vi.spyOn(window, 'open').mockImplementation((address) => {
    // A window opened without an address gets its destination later through location.replace, so
    // the mock returns just that much of a window and records the later address with the same
    // function.
    if (!address) return { location: { replace: open } } as unknown as Window;
    open(address);
    return null;
  });
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (
    this: HTMLAnchorElement,
  ) {
    downloaded.push(this.href.replace(location.origin, ''));
    // Filled together with downloaded, so equal positions in the two arrays belong to the same
    // click.
    inWindow.push(this.target === '_blank');
  });
});
afterEach(async () => {
  // The mocks write to these very arrays, so they are emptied in place.
  opened.length = 0;
  downloaded.length = 0;
  inWindow.length = 0;
  Object.assign(settings, deployed);
  await inject('userService').logout();
  vi.restoreAllMocks();
});

describe('whoever adds a site', () => {
  it('gets an installer of their own, once; the usual one while that can not be prepared', async () => {
    const service = await openApplication('newcomer', '/sites');
    // Only the first preparation fails. The first click therefore takes the usual file, the second
    // one prepares a link, and the third one reuses it without waiting, which is why only that one
    // may use a new window.
    service.records.failures.push({ path: '/executable', status: 500, times: 1 });
    for (let times = 1; times <= 3; times++) {
      await press(/Download and Install now!/);
      await waitFor(() => expect(downloaded).toHaveLength(times));
    }
    const own = `${FILE}?account=${NEWCOMER}`;
    expect(downloaded).toEqual([FILE, own, own]);
    // After an answer browsers open no window any more.
    expect(inWindow).toEqual([false, false, true]);
  });

  it('activates a computer on its own page; a broken record takes no list along', async () => {
    const service = await openApplication('newcomer', '/sites');
    // The third computer has the earliest date, but its private_ip is no IP address, so it is
    // filtered out before the list is drawn. The other two stay in the order in which they are
    // given here.
    installOn(
      service,
      { private_ip: '10.0.4.31', installation_date: '2026-01-02T10:00:00Z' },
      { private_ip: '10.0.4.57', installation_date: '2026-01-03T10:00:00Z' },
      { private_ip: 'evil.test/?', installation_date: '2026-01-01T10:00:00Z' },
    );
    const rows = await screen.findAllByTestId('agent-to-activate');
    expect(rows.map((row) => /10\.0\.4\.\d+/.exec(row.textContent ?? '')?.[0])).toEqual([
      '10.0.4.31',
      '10.0.4.57',
    ]);
    await person.click(within(rows[0] as HTMLElement).getByRole('button'));
    await press('Activate');
    expect(opened).toEqual(['http://10.0.4.31:3000/']);
    await waitFor(() => expect(screen.queryByText('Activate your Windows Agent')).toBeNull());

    const step = () => document.querySelector('[aria-current="step"]')?.textContent;
    expect(step()).toBe('Activate');
    // After a failed answer useConfigurableAgents returns no computers, so the rows give way to
    // the empty notice and the current step is no longer "Activate".
    service.records.failures.push({ path: '/configurable-agent', status: 500 });
    renewAnswers([configurableAgents]);
    await screen.findByText('No Windows Tarvex Agents to activate');
    expect(step()).not.toBe('Activate');
  });

  it('is led to the instructions, for the right processor where there are several', async () => {
    settings.BOX_SHOP_URL = '/shop/tarvex-box?country={country}';
    await openApplication('newcomer', '/sites');
    await press('Docker');
    await press('RaspberryPi');
    await press('RaspberryPi ARM 64-bit');
    await press('RaspberryPi ARM 32-bit');
    await person.keyboard('{Escape}');
    await press('Tarvex Box');
    // The window is opened empty and the address of the shop reaches it later, hence the wait for
    // a fourth entry before the whole list is compared.
    expect(window.open).toHaveBeenLastCalledWith('', '_blank');
    await waitFor(() => expect(opened).toHaveLength(4));
    expect(opened).toEqual([
      '/instructions/docker/',
      '/instructions/raspberry/arm64',
      '/instructions/raspberry/armhf',
      '/shop/tarvex-box?country=DE',
    ]);
  });

  it.each([
    ['https://help.test', 'Contact our support team or visit the Help Center', 1],
    ['', 'Contact our support team', 0],
  ])(
    'is led to the guide and the shop only where there are some: %s',
    async (site, words, count) => {
      Object.assign(settings, { HELP_CENTER_URL: site, WEB_SITE_URL: site, BOX_SHOP_URL: site });
      await openApplication('newcomer', '/sites');
      const links = await screen.findByTestId('agent-setup-launcher-install-tarvex-box-option');
      expect(within(links).getByText('Contact').parentElement?.textContent?.trim()).toBe(words);
      const leading = ['Tarvex Box', 'how to install', "Why I don't see anything?", 'Help'];
      for (const name of [...leading, 'Watch how it is done']) {
        // The name is passed as a message too, so that a failure inside the loop tells which
        // button it was about.
        expect(screen.queryAllByRole('button', { name }), name).toHaveLength(count);
      }
    },
  );

  it('finds the new site in the list, without closing anything', async () => {
    // Set before the application opens, because the polling reads the interval when it starts. A
    // small value lets the new site arrive while the queries below still wait.
    settings.NEW_AGENT_CHECK = 100;
    const service = await openApplication('newcomer', '/sites');
    await screen.findByText('No Windows Tarvex Agents to activate');

    installOn(service, { private_ip: '10.0.4.57', installation_date: '2026-01-02T10:00:00Z' });
    const body = new URLSearchParams({ name: 'Main office', account: String(NEWCOMER) });
    const ownPage = 'http://10.0.4.57/sample/collector/';
    // Goes straight to the service and past the screen, so the application can learn of the new
    // site only by looking again.
    await service.fetch(new Request(ownPage, { method: 'POST', body }));
    await screen.findByText('Main office is connected');
    await screen.findByRole('link', { name: 'Main office' });
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  });

  // The owner starts with one site, which counts as known; only the one added during the test may
  // be announced.
  it('goes on while a colleague adds another site, and hears of it', async () => {
    settings.NEW_AGENT_CHECK = 100;
    const service = await openApplication('owner', '/sites', { sites: 1 });
    await press('Add site');
    const setUp = await screen.findByRole('dialog', { name: 'Add a site' });
    installOn(service, { private_ip: '10.0.4.57', installation_date: '2026-01-02T10:00:00Z' });
    const body = new URLSearchParams({ name: 'Branch', account: String(OWNER) });
    const ownPage = 'http://10.0.4.57/sample/collector/';
    await service.fetch(new Request(ownPage, { method: 'POST', body }));
    // Searching inside setUp shows that the same dialog is still open after the site has arrived.
    await within(setUp).findByText('Branch is connected');
    within(setUp).getByRole('link', { name: 'Open the site' });
  });
});
