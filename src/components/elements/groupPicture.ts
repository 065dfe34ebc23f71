import { question } from '@/api/question';
import { DeviceGroup } from '@/domain/devices/DeviceGroup';
import { inject } from '@/platform/injector';

/** Of somebody whom devices belong to, as an address that holds the whole picture; empty for anything else. */
export const groupPicture = question('groupPicture', async (_, groupId: string) =>
  inject('deviceGroupService').getGroup(groupId) instanceof DeviceGroup
    ? inject('pictureService').getContactPicture(groupId)
    : '',
);
