/*
 * Runs the group and picture services against the sample service, with a signed-in owner and one
 * site of 20 devices. Each test starts in a partner edition with the members loaded and ends with
 * a logout, which empties the shared service. The tests cover moving and removing devices, leaving
 * a site during a load, the editions without groups, and the kept pictures.
 */
import { waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { announceMoment } from '@/domain/core/moments';
import { siteLifetime } from '@/domain/sites/siteLifetime';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';

const SITE = 107_001;
const groups = inject('deviceGroupService');
/**
 * Can be taken once for all tests, because the service replaces what is in `data` and never `data`
 * itself.
 */
const { data } = groups;
let service: SampleService;

async function openSite(edition: typeof settings.APPLICATION_IDENTIFIER): Promise<void> {
  settings.APPLICATION_IDENTIFIER = edition;
  service = await signInAs('owner', { sites: 1, devices: 20 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
}
beforeEach(async () => {
  await openSite('cobalt');
  // Opening the site doesn't wait for the groups, so the test has to wait until the map is filled.
  await waitFor(() => expect(groups.getDevicesWithGroup()).not.toHaveLength(0));
});
afterEach(async () => {
  vi.restoreAllMocks();
  // Without it, groups and members would carry over into the next test.
  await inject('userService').logout();
  settings.APPLICATION_IDENTIFIER = 'tarvex';
});

it('a person gets a device of the family, and is deleted with it', async () => {
  const family = groups.getGroupByType('FAMILY');
  const [phone = 0] = family?.getDevices() ?? [];
  const { groupId = '' } = await groups.createGroup('Ann');
  await groups.addDeviceToGroup(phone, groupId);
  expect(groups.getGroupTypeForDevice(phone)).toBe('PERSON');
  expect(family?.getDevices()).not.toContain(phone);
  // Loading again replaces the local membership with the service's, which shows that the move was
  // stored there too.
  await groups.fetchAgentGroups();
  expect(groups.getGroup(groupId).getDevices?.()).toEqual([phone]);

  await groups.deleteGroup(groupId);
  expect(groups.getGroupIdforDevice(phone)).toBeNull();
  expect(groups.getGroup(groupId)).toEqual({});
});

it('tells what happened to the devices of a group', async () => {
  const [id = 0] = groups.getGroupByType('FAMILY')?.getDevices() ?? [];
  // The event is made for a device of the family, then looked for in the history of group 1.
  service.records.timeline.takeDown({ id, agent_id: SITE });
  const [latest] = await groups.fetchAgentGroupHistory('1');
  expect(latest).toMatchObject({ event: 'DOWN', device_id: id });
});

it('a removed device leaves its group', async () => {
  const [device = 0] = groups.getDevicesWithGroup();
  await inject('deviceService').removeDevice(device, true);
  // The group service hears of the removal through the `devicesGone` moment, which may come after
  // the call has returned.
  await waitFor(() => expect(groups.getDevicesWithGroup()).not.toContain(device));
});

it('says nothing of a site that is left before its groups have come', async () => {
  const said = vi.spyOn(console, 'error');
  const sites = inject('agentService');
  const site = sites.getCurrentAgent();
  if (!site) throw new Error('No site is open');
  // The site is left in the middle of the load. The `siteOpened` handler then has to stop before
  // it asks for members, which would fail without an open site.
  const asked = vi.spyOn(groups, 'fetchGroups').mockImplementation(async () => {
    sites.cleanCurrentAgent();
    return {};
  });
  announceMoment('siteOpened', site, siteLifetime.signal);
  await waitFor(() => expect(asked).toHaveBeenCalled());
  expect(said).not.toHaveBeenCalled();
});

it('other editions ask for no groups', async () => {
  await inject('userService').logout();
  // Logging out has to empty both halves: `cleanData` drops the groups and `forgetMembers` the
  // map.
  expect(data).toEqual({ groups: {}, devicesGroupMap: {} });
  await openSite('tarvex');
  const asked = vi.spyOn(globalThis, 'fetch');
  expect([await groups.fetchGroups(), await groups.fetchAgentGroups()]).toEqual([{}, {}]);
  expect(asked).not.toHaveBeenCalled();
});

it('a saved picture takes the place of the one that is kept here', async () => {
  const { getContactPicture, getFileContentAsBase64, saveContactPicture } =
    inject('pictureService');
  // A failed request keeps nothing, so the next call asks the service again and finds the picture
  // set in between.
  await expect(getContactPicture('4')).rejects.toMatchObject({ status: 404 });
  service.records.groupPictures.set(4, 'b2xk');
  expect(await getContactPicture('4')).toBe('data:image/jpeg;base64,b2xk');

  // A page without a screen can't draw.
  const drawn = 'data:image/jpeg;base64,bmV3';
  // Decoding and encoding are replaced by fixed answers; loading the path and sending the result
  // still run.
  vi.spyOn(HTMLImageElement.prototype, 'decode').mockResolvedValue();
  vi.spyOn(HTMLCanvasElement.prototype, 'toDataURL').mockReturnValue(drawn);
  const read = vi.fn();
  await getFileContentAsBase64('/pictures/ann.png', read);
  expect(read).toHaveBeenCalledWith(drawn);
  await saveContactPicture('/pictures/ann.png', '4');
  // The record holds only the part after the comma, while the copy kept here is the whole address.
  expect(service.records.groupPictures.get(4)).toBe('bmV3');
  // The earlier picture was kept under the same key, so this shows that saving has overwritten it.
  expect(await getContactPicture('4')).toBe(drawn);
});
