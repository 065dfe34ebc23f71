/*
 * Tests the two hosts of a device's details, side panel and embedded screen, in an application
 * that runs against the sample service. Each test starts signed in at the list of sites, with two
 * sites of twenty devices, and is logged out afterwards. Expected names and ids come from the
 * service's own records, and its `failures` list makes a request fail on purpose.
 */
import { render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { UIRouterContext, type UIRouterReact } from '@uirouter/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';
import { DeviceDetail } from './DeviceDetail';
import { DeviceDetailsSidePanel } from './DeviceDetailsSidePanel';

const SITE = 107_001;
const OTHER_SITE = 107_002;
const person = userEvent.setup();
let service: SampleService;

beforeEach(async () => {
  service = await openApplication('owner', '/sites', { sites: 2, devices: 20, isCalm: true });
});
afterEach(() => inject('userService').logout());

/**
 * The parts are drawn outside the application's own tree, so they need the router handed to them
 * as context.
 */
const show = (part: ReactNode) =>
  render(<UIRouterContext value={inject('router') as UIRouterReact}>{part}</UIRouterContext>);

const devicesOf = (site: number) => [...service.records.devices.of(site).values()];
/**
 * Keeps only the path of each request, so that host and query play no role in a comparison.
 */
const pathsOf = (asked: { mock: { calls: [Request][] } }) =>
  asked.mock.calls.map(([{ url }]) => new URL(url).pathname);

it('a device of any site opens in a side panel, which goes with it and leaves nothing behind', async () => {
  const [device] = devicesOf(OTHER_SITE);
  if (!device) throw new Error('The site has no devices');
  const [onClose, onLoadingEnd] = [vi.fn(), vi.fn()];
  const panel = show(
    <DeviceDetailsSidePanel device={device} landingTab="alerts" {...{ onClose, onLoadingEnd }} />,
  );
  await panel.findByRole('heading', { name: device.name, level: 1 });
  expect(onLoadingEnd).toHaveBeenCalledOnce();
  // The address `/sites` names no device, so this id can only be the one that was stored with
  // `setCurrentDeviceId`.
  expect(inject('deviceDetailService').getCurrentDeviceId()).toBe(device.id);
  expect(panel.getByRole('tab', { name: 'Alerts' }).getAttribute('aria-selected')).toBe('true');
  await person.click(panel.getByRole('tab', { name: 'Information' }));
  await panel.findByText(device.hw_address ?? '');
  const history = await panel.findByRole('link', { name: 'History' });
  // The link has to carry the site of the device, since the address behind the panel names none.
  expect(history.getAttribute('href')).toContain(`/site/${OTHER_SITE}/device/${device.id}/delay`);
  // The page behind keeps its own address.
  expect(location.hash).toBe('#/sites');

  // The deletion of another device must leave the panel open; only its own id closes it.
  rootScope.$broadcast('DeviceDeleted', { deviceId: device.id + 1 });
  expect(onClose).not.toHaveBeenCalled();
  rootScope.$broadcast('DeviceDeleted', { deviceId: device.id });
  expect(onClose).toHaveBeenCalledOnce();

  panel.unmount();
  expect(inject('deviceDetailService').getCurrentDeviceId()).toBeUndefined();
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const asked = vi.spyOn(service, 'fetch');
  await vi.advanceTimersByTimeAsync(15_000);
  vi.useRealTimers();
  // Other parts of the application may go on asking, so only paths of this device count.
  expect(pathsOf(asked).filter((path) => path.includes(`/device/${device.id}`))).toEqual([]);
});

it('says that a site could not be opened, and tries again', async () => {
  const [device] = devicesOf(SITE);
  if (!device) throw new Error('The site has no devices');
  const onLoadingEnd = vi.fn();
  // Makes the list of the site's devices answer with status 500, until the list of failures is
  // emptied further down.
  service.records.failures.push({ path: `/agent/${SITE}/device`, status: 500 });
  const panel = show(
    <DeviceDetailsSidePanel device={device} onClose={vi.fn()} {...{ onLoadingEnd }} />,
  );
  const again = await panel.findByRole('button', { name: 'Try again' });
  // The end of loading is reported after a failure too, so whoever waits for it is not left
  // waiting.
  await waitFor(() => expect(onLoadingEnd).toHaveBeenCalledOnce());
  service.records.failures.length = 0;
  await person.click(again);
  await panel.findByRole('heading', { name: device.name, level: 1 });
  panel.unmount();
});

it('two screens of devices stand beside each other, each with its own tab', async () => {
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  const [first, second] = devicesOf(SITE);
  if (!first || !second) throw new Error('The site has no devices');
  // The left screen is given a number or a string, the right one a string: both forms of an id
  // have to work.
  const both = (id: number | string) => (
    <UIRouterContext value={inject('router') as UIRouterReact}>
      <section aria-label="Left">
        <DeviceDetail deviceId={id} />
      </section>
      <section aria-label="Right">
        <DeviceDetail deviceId={String(second.id)} />
      </section>
    </UIRouterContext>
  );
  const { rerender, unmount } = render(both(first.id));
  const left = within(screen.getByRole('region', { name: 'Left' }));
  const right = within(screen.getByRole('region', { name: 'Right' }));
  await left.findByRole('heading', { name: first.name, level: 1 });
  await right.findByRole('heading', { name: second.name, level: 1 });
  await person.click(left.getByRole('tab', { name: 'Alerts' }));
  // The click on the left must not reach the right screen, which shows that the chosen tab is not
  // shared between them.
  expect(right.getByRole('tab', { name: 'Information' }).getAttribute('aria-selected')).toBe(
    'true',
  );

  // What is no device changes nothing; another one begins anew.
  rerender(both('gateway'));
  expect(left.getByRole('heading', { name: first.name, level: 1 })).toBeDefined();
  rerender(both(second.id));
  // Checked without waiting: the former name has to be gone in the same step, before the new
  // device is drawn.
  expect(left.queryByRole('heading', { level: 1 })).toBeNull();
  await left.findByRole('heading', { name: second.name, level: 1 });
  // "Alerts" was chosen here for the first device; the next one starts at "Information" again.
  expect(left.getByRole('tab', { name: 'Information' }).getAttribute('aria-selected')).toBe('true');
  unmount();
});
