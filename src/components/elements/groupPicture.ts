import { question } from '@/api/question';
import { DeviceGroup } from '@/domain/devices/DeviceGroup';
import { inject } from '@/platform/injector';

/** The picture of a person who owns devices, as a data address; empty for any other group. */
export const groupPicture = question('groupPicture', async (_, groupId: string) =>
  inject('deviceGroupService').getGroup(groupId) instanceof DeviceGroup
    ? inject('pictureService').getContactPicture(groupId)
    : '',
);
