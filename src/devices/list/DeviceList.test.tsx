/*
 * Runs the device list against registered services and a signed-in sample session, and works it as
 * a person would, by role and visible name. Each test gets three new devices, because selecting
 * writes marks onto the device objects themselves and would otherwise leak into the next test.
 * Rerendering with other props stands for a host that changes its devices or its state.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { servicesPlugin, UIRouterReact } from '@uirouter/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Device } from '@/domain/devices/Device';
import { inject, registerServices } from '@/platform/injector';
import { followPerson } from '@/platform/live';
import { signInAs } from '../../../tests/support/sampleSession';
import { DeviceList } from './DeviceList';

const person = userEvent.setup();
const router = new UIRouterReact();
router.plugin(servicesPlugin);
followPerson(document);

const statusFilterProperties = [
  { value: 'important', label: 'Only important', filterFn: ({ vital }: Device) => vital },
];
const box = (name: string) => screen.getByRole<HTMLInputElement>('checkbox', { name });
/**
 * A partly ticked box is told by indeterminate, which is independent of checked and so has to be
 * asked first.
 */
const stateOf = ({ checked, indeterminate }: HTMLInputElement) =>
  indeterminate ? 'partly' : checked ? 'ticked' : 'empty';
const rows = () => screen.getAllByRole('listitem').map((row) => row.textContent);

let devices: Device[];

beforeEach(async () => {
  registerServices({ router: () => router, canOpen: () => () => false });
  // A simulated DOM does no layout and reports heights of 0, so elements are given one of 1000
  // here.
  vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(1000);
  await signInAs('owner', { sites: 1 });
  // Devices that no open site holds: those of a search over all sites.
  const { createDevice } = inject('deviceFactory');
  // The names are deliberately out of alphabetical order, so sorting is visible. Printer and
  // Amplifier fall to "Site 0" and Camera to "Site 1"; only Printer is not vital.
  devices = ['Printer', 'Camera', 'Amplifier'].map((name, index) =>
    createDevice({
      id: index + 1,
      agent_id: 7,
      agent_name: `Site ${index % 2}`,
      name,
      protocol: 'IP',
      importance: name === 'Printer' ? 'FLOATING' : 'VITAL',
    }),
  );
});
afterEach(async () => {
  // The list is unmounted before the logout, so it is not on screen while the session ends.
  cleanup();
  vi.restoreAllMocks();
  await inject('userService').logout();
});

it('selects what it shows; new devices bring their marks along', async () => {
  const onSelectionChanged = vi.fn();
  const list = { statusFilterProperties, onSelectionChanged };
  const { rerender } = render(<DeviceList devices={devices} {...list} />);
  expect(rows()).toHaveLength(3);
  await person.click(screen.getByRole('button', { name: /^Only important/ }));
  await person.click(box('Select all'));
  // Printer is hidden by the filter and stays unselected.
  expect(devices.map(({ selected }) => Boolean(selected))).toEqual([false, true, true]);
  // Selecting all calls back without arguments, while a single box passes the id and its new
  // state, as with Camera below.
  expect(onSelectionChanged).toHaveBeenLastCalledWith();
  // The box counts hidden devices too: both rows on show are selected, but Printer is not.
  // Pressing it in this state selects the shown ones again and clears nothing.
  expect(stateOf(box('Select all'))).toBe('partly');
  await person.click(box('Select all'));
  expect(devices.map(({ selected }) => Boolean(selected))).toEqual([false, true, true]);

  rerender(<DeviceList devices={devices.slice(1)} {...list} />);
  // Without Printer the two remaining devices still carry their marks, so everything is now
  // selected.
  expect(stateOf(box('Select all'))).toBe('ticked');
  await person.click(box('Camera'));
  expect(onSelectionChanged).toHaveBeenLastCalledWith(2, false);
  expect(stateOf(box('Select all'))).toBe('partly');
});

it('sorts and groups; the order of a host that has sorted already stays', async () => {
  const filterUpdatedCallback = vi.fn();
  const { rerender } = render(
    <DeviceList devices={devices} filterUpdatedCallback={filterUpdatedCallback} />,
  );
  const named = (order: string[]) => order.map((name) => expect.stringContaining(name));
  expect(rows()).toEqual(named(['Amplifier', 'Camera', 'Printer']));
  await person.click(screen.getByRole('button', { name: 'Group by: No group' }));
  await person.click(screen.getByRole('radio', { name: 'Site' }));
  // Group titles are list items as well, so they appear among the rows. Devices stay sorted by
  // name inside each group.
  expect(rows()).toEqual(named(['Site 0', 'Amplifier', 'Printer', 'Site 1', 'Camera']));
  expect(filterUpdatedCallback.mock.lastCall?.[0].groupBy.property).toBe('agent_name');
  expect(filterUpdatedCallback.mock.lastCall?.[1]).toBe(true);

  rerender(<DeviceList devices={devices} disableFrontendFilters />);
  // The chosen grouping outlives the rerender, but within "Site 0" Printer is back before
  // Amplifier, as in the given list.
  expect(rows()).toEqual(named(['Site 0', 'Printer', 'Amplifier', 'Site 1', 'Camera']));
});

it('keeps its filters in reach while the host looks for devices, without figures that it lacks', async () => {
  const list = { devices, disableFrontendFilters: true };
  const { rerender } = render(<DeviceList {...list} />);
  // The exact name matches only while the chip shows no figure; the first test needs a pattern
  // because a count follows the label there.
  const important = screen.getByRole('button', { name: 'Important' });
  await person.click(important);
  rerender(<DeviceList {...list} isLoading />);
  screen.getByText('Looking for devices');
  expect(screen.queryAllByRole('listitem')).toEqual([]);
  // The same element keeps the focus, which would be lost if loading replaced the filters with new
  // ones.
  expect(document.activeElement).toBe(important);
});
