/*
 * Keeps the account's groups and a map from device id to group id in one `data` object, and
 * broadcasts an event once an answer of the service has changed them. Groups have to be there
 * before their members, because the members are handed to existing group objects. Membership is
 * held twice, in the group objects and in the map, so a change has to reach both. Edits go to the
 * service first and touch `data` only after it has answered.
 */
import type { DeviceGroup } from '@/domain/devices/DeviceGroup';
import { siteLifetime } from '@/domain/sites/siteLifetime';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import { isPartnerEdition } from '@/platform/storedEntries';
import { type UserGroupRecord, userGroupHandler } from '@/requests/account/userGroupHandler';
import { deviceGroupHandler } from '@/requests/devices/deviceSettingHandlers';
import { agentGroupHandler, type GroupMember } from '@/requests/sites/siteNetworkHandlers';

declare module '@/platform/injector' {
  interface Services {
    deviceGroupService: ReturnType<typeof createDeviceGroupService>;
  }
}
declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The groups or their members changed. */
    DeviceGroupListUpdatedEvent: [];
  }
}

type GroupId = DeviceGroup['id'];

/**
 * Whose devices they are: the groups of the account, and which device of the open site belongs to which.
 * Only the partner editions have them.
 */
export function createDeviceGroupService() {
  // The properties of this object are replaced, but the object itself stays the same, so others
  // may hold on to `data` but not to `data.groups`.
  const data = {
    groups: {} as Record<GroupId, DeviceGroup>,
    devicesGroupMap: {} as Record<number, GroupId>,
  };
  const siteId = () => {
    const id = inject('agentService').getCurrentAgentID();
    if (id === undefined) throw new Error('Agent undefined');
    return id;
  };
  const tellOthers = () => rootScope.$broadcast('DeviceGroupListUpdatedEvent');

  // The group is found through the map, so the map entry has to be deleted last.
  function leave(deviceId: number): void {
    data.groups[data.devicesGroupMap[deviceId] ?? '']?.removeDevice(deviceId);
    delete data.devicesGroupMap[deviceId];
  }

  async function loadGroups(): Promise<Record<GroupId, UserGroupRecord>> {
    const records = await userGroupHandler.getGroups(sessionLifetime.signal);
    const { createDeviceGroup } = inject('deviceGroupFactory');
    // Known groups keep their object, and with it their devices; only new ids get a fresh one.
    // With 1 and 2 known and 2 and 3 in the answer, 1 drops out, 2 is updated in place and 3 is
    // created.
    data.groups = Object.fromEntries(
      Object.entries(records).map(([id, record]) => {
        const known = data.groups[id];
        known?.updateDeviceGroupWith(record);
        return [id, known ?? createDeviceGroup(record, id)];
      }),
    );
    tellOthers();
    return records;
  }

  const service = {
    data,
    /** The last load of the account's groups; their members wait for it. */
    _blockingFetchGroupsPromise: null as Promise<Record<GroupId, UserGroupRecord>> | null,

    async fetchGroups(): Promise<Record<GroupId, UserGroupRecord>> {
      if (!isPartnerEdition()) return {};
      // Stored before the answer is there, so that `fetchAgentGroups` can wait for a load under
      // way. If the load fails, that wait fails too.
      service._blockingFetchGroupsPromise = loadGroups();
      return service._blockingFetchGroupsPromise;
    },
    async fetchAgentGroups(): Promise<Record<GroupId, GroupMember[]>> {
      if (!isPartnerEdition()) return {};
      // Taken before the wait, so that it belongs to the site that was open when the call was
      // made.
      const lifetime = siteLifetime.signal;
      await service._blockingFetchGroupsPromise;
      // A site left during the wait ends the call here, before `siteId()` is asked for a site that
      // is gone.
      lifetime.throwIfAborted();
      const members = await agentGroupHandler.getGroups(siteId(), lifetime);
      // A group that the answer doesn't mention gets an empty list and so loses its former
      // devices.
      for (const [id, group] of Object.entries(data.groups)) group.setDevices(members[id] ?? []);
      // Turns the answer round: { 4: [{ id: 7 }, { id: 9 }] } becomes { 7: '4', 9: '4' }. A device
      // listed in two groups keeps the one that comes last.
      data.devicesGroupMap = Object.fromEntries(
        Object.entries(members).flatMap(([groupId, devices]) =>
          devices.map(({ id }) => [id, groupId]),
        ),
      );
      tellOthers();
      return members;
    },
    /** One page; `next` asks for the one after. */
    fetchAgentGroupHistory: (groupId: GroupId, next?: string) =>
      agentGroupHandler.getGroupHistory(siteId(), groupId, next),

    /** A person whose devices belong together. */
    async createGroup(name: string, picture?: string): Promise<{ groupId?: string }> {
      const answer = await userGroupHandler.createGroup(name);
      const { groupId } = answer;
      // Without an id nothing changes here, and the caller gets the answer as it came. With one,
      // the group appears without another load, its record put together from the arguments.
      if (groupId) {
        const record = { id: groupId, name, picture: picture ?? null, type: 'PERSON' } as const;
        data.groups[groupId] = inject('deviceGroupFactory').createDeviceGroup(record, groupId);
        tellOthers();
      }
      return answer;
    },
    async updateGroup(groupId: GroupId, changes: Partial<UserGroupRecord>): Promise<void> {
      await userGroupHandler.updateGroup(groupId, changes);
      data.groups[groupId]?.updateDeviceGroupWith(changes);
      tellOthers();
    },
    async deleteGroup(groupId: GroupId): Promise<void> {
      await userGroupHandler.deleteGroup(groupId);
      // Entries that point to the group go before the group does. `Object.entries` takes a
      // snapshot, so deleting inside the loop skips nothing; its keys are strings, hence `Number`.
      for (const [deviceId, id] of Object.entries(data.devicesGroupMap)) {
        if (id === groupId) delete data.devicesGroupMap[Number(deviceId)];
      }
      delete data.groups[groupId];
      tellOthers();
    },

    async addDeviceToGroup(deviceId: number, groupId: GroupId): Promise<void> {
      const { signal } = siteLifetime;
      await deviceGroupHandler.addDeviceToGroup(siteId(), deviceId, groupId);
      // The service has stored the change, but the map no longer belongs to that site, so it stays
      // untouched.
      if (signal.aborted) return;
      // Has to come before the new entry, since it finds the old group through the map. When
      // device 7 moves from 1 to 4, it is taken out of group 1 first, then put into 4.
      leave(deviceId);
      data.groups[groupId]?.addDevice(deviceId);
      data.devicesGroupMap[deviceId] = groupId;
      tellOthers();
    },
    async removeDeviceFromGroup(deviceId: number, groupId: GroupId): Promise<void> {
      // An unknown group causes neither a request nor an event.
      if (!data.groups[groupId]) return;
      await deviceGroupHandler.removeDeviceFromGroup(siteId(), deviceId, groupId);
      // If the device has moved to another group in the meantime, it stays there.
      if (data.devicesGroupMap[deviceId] === groupId) leave(deviceId);
      tellOthers();
    },

    // An unknown id gives an empty object and not null, so callers have to treat each member as
    // optional.
    getGroup: (groupId: GroupId): Partial<DeviceGroup> => data.groups[groupId] ?? {},
    getGroupByType: (type: DeviceGroup['type']): DeviceGroup | null =>
      Object.values(data.groups).find((group) => group.type === type) ?? null,
    getGroupIdforDevice: (deviceId: number): GroupId | null =>
      data.devicesGroupMap[deviceId] ?? null,
    getGroupTypeForDevice: (deviceId: number): DeviceGroup['type'] | null =>
      data.groups[data.devicesGroupMap[deviceId] ?? '']?.type ?? null,
    getDevicesWithGroup: (): number[] => Object.keys(data.devicesGroupMap).map(Number),

    forgetDevices(ids: readonly number[]): void {
      ids.forEach(leave);
    },
    /** The site was left. */
    forgetMembers(): void {
      // The groups themselves stay, because they belong to the account and not to the site.
      data.devicesGroupMap = {};
      for (const group of Object.values(data.groups)) group.clearDevices();
    },
    cleanData(): void {
      data.groups = {};
      // Otherwise the next `fetchAgentGroups` could wait for a load of the session that has ended.
      service._blockingFetchGroupsPromise = null;
    },
  };

  // The status of a group is worked out anew when the device list changes; the groups' own event
  // isn't sent for it.
  rootScope.$on('DeviceListUpdatedEvent', () => {
    for (const group of Object.values(data.groups)) group.updateStatus();
  });
  return service;
}
