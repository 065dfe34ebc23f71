/*
 * Runs ElementsList and ElementPicture against a signed-in sample session, with the real services
 * except for one mocked picture call. Most tests render, act like a user and compare the names in
 * the rows, often after a rerender with other props. The devices come from the session, so
 * expectations are derived from them and not written out.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DeviceGroup } from '@/domain/devices/DeviceGroup';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { signInAs } from '../../../tests/support/sampleSession';
import { ElementPicture } from './ElementPicture';
import { ElementsList } from './ElementsList';

const SITE = 107_001;
const user = userEvent.setup();

// The order matters: the session comes first, then the agents, then the resources of the one agent
// whose devices the tests read.
beforeEach(async () => {
  await signInAs('owner', { sites: 1, devices: 140 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
});
// Components are unmounted first, so none is still showing session data when the logout happens.
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

/**
 * A function, because there are no devices to read until beforeEach has run.
 */
const devices = () => inject('entitiesService').getDevicesWithRules({});
/**
 * Takes the first paragraph of each row, whose title is the full name; the subtitle is the second.
 * Without rows it gives an empty array.
 */
const names = () => screen.queryAllByRole('listitem').map((row) => row.querySelector('p')?.title);

it('finds devices by maker and by address, and keeps a long group short', async () => {
  const [first] = devices();
  const vendor = first?.enriched_vendor.name ?? '';
  const ofVendor = devices().filter((device) => device.enriched_vendor.name === vendor);
  const list = (searchText: string) => (
    <ElementsList
      devicesFilterRules={{}}
      searchText={searchText}
      showOnlySearchedResults
      limitTo={1}
      orderBy="enriched_name"
    />
  );
  // Upper case here and lower case for the address below show that the search ignores case.
  const { rerender } = render(list(vendor.toUpperCase()));
  expect(names()).toHaveLength(1);
  await user.click(screen.getByRole('button', { name: /^Show \d+ more$/ }));
  // Other devices may match the same text through another field, so the list may hold more than
  // those of the vendor.
  expect(names()).toEqual(expect.arrayContaining(ofVendor.map((one) => one.enriched_name)));

  rerender(list(first?.mac?.toLowerCase() ?? 'none'));
  expect(names()).toEqual([first?.enriched_name]);
});

it('selects several, and tells their ids in order', async () => {
  const clickCallback = vi.fn();
  const customObjects = [
    { id: 12, name: 'Door' },
    { id: 3, name: 'Siren' },
  ];
  render(
    <ElementsList {...{ customObjects, clickCallback }} limitTo={1} accessoryType="checkbox" />,
  );
  await user.click(screen.getByRole('button', { name: 'Show 1 more' }));
  // The pressed button is gone, so the focus moves to the first row that was hidden, at index 1
  // for a limit of 1.
  expect(document.activeElement).toBe(screen.getAllByRole('checkbox')[1]);
  for (const name of ['Door', 'Siren', 'Door']) await user.click(screen.getByText(name));
  // The second press selects 12 and 3 in that order but tells [3, 12]: ids are sorted as numbers,
  // where a sort as text would put 12 first. Pressing Door again takes 12 out.
  expect(clickCallback.mock.calls.map(([picked]) => picked.elementsId)).toEqual([
    [12],
    [3, 12],
    [3],
  ]);
});

it('groups all kinds of things by a field, and closes what was opened once others come', async () => {
  const clickCallback = vi.fn();
  // Door and Siren get the ids 0 and 1 from their index, so the others start at 2.
  const inHall = ['Door', 'Siren'].map((name, id) => ({ id, name, subTitle: 'Hall' }));
  const list = (...others: string[]) => (
    <ElementsList
      {...{ clickCallback }}
      customObjects={[...inHall, ...others.map((name, index) => ({ id: 2 + index, name }))]}
      groupBy="subTitle"
      limitTo={1}
    />
  );
  const { rerender } = render(list('Gate'));
  await user.click(screen.getByRole('button', { name: 'Show 1 more' }));
  const titles = screen.getAllByRole('heading').map((title) => title.textContent);
  expect(titles).toEqual(['Hall', 'Other Rooms']);
  await user.click(screen.getByText('Siren'));
  // The index counts across all groups: Siren is the second of three rows.
  expect(clickCallback.mock.calls[0]?.[0]).toMatchObject({ index: 1, lastElement: false });

  // The array is new but its contents are equal, so the opened group stays open. With Fence the
  // contents differ, the group gets a new key and starts closed, which hides Siren again.
  rerender(list('Gate'));
  expect(names()).toEqual(['Door', 'Siren', 'Gate']);
  rerender(list('Fence'));
  expect(names()).toEqual(['Door', 'Fence']);
});

it('looks again at a list of its caller that has grown in place', () => {
  const customObjects = [{ id: 1, name: 'Door' }];
  render(<ElementsList customObjects={customObjects} />);
  customObjects.push({ id: 2, name: 'Siren' });
  // The array is still the same object, so only the event makes the list read it again.
  act(() => rootScope.$broadcast('CustomObjectsUpdatedEvent'));
  expect(names()).toEqual(['Door', 'Siren']);
});

it('shows the picture of a person once it has come', async () => {
  const picture = 'data:image/gif;base64,R0lGODlhAQABAAAAACw=';
  vi.spyOn(inject('pictureService'), 'getContactPicture').mockResolvedValue(picture);
  const ann = new DeviceGroup({ name: 'Ann', type: 'PERSON' }, 'ann');
  Object.assign(inject('deviceGroupService').data, { groups: { ann } });
  const { container } = render(<ElementPicture name="Ann" groupId="ann" />);
  await waitFor(() => expect(container.querySelector('img')?.src).toBe(picture));
});

it('groups devices by the people they belong to, whose row can stand for them', () => {
  const [phone, laptop, printer] = devices();
  const ann = new DeviceGroup({ name: 'Ann', type: 'PERSON' }, 'ann');
  // Leaves out a device that does not exist, which also narrows the type for setDevices.
  const owned = [phone, laptop].flatMap((device) => device ?? []);
  ann.setDevices(owned);
  Object.assign(inject('deviceGroupService').data, {
    groups: { ann },
    devicesGroupMap: Object.fromEntries(owned.map(({ id }) => [id, 'ann'])),
  });
  const rules = { id: [phone?.id, laptop?.id, printer?.id] };
  const { rerender } = render(<ElementsList devicesFilterRules={rules} groupByGroup />);
  const group = screen.getByRole('list', { name: "Ann's Devices" });
  expect(group.children).toHaveLength(2);

  // Both of Ann's devices are listed, so her row replaces them; the printer is not hers and stays.
  rerender(<ElementsList devicesFilterRules={rules} groupsFilterRules={{}} mergeFullGroups />);
  expect(names()).toEqual(['Ann', printer?.enriched_name]);
});
