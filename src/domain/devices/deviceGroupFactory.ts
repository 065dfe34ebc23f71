/*
 * Offers the making of device groups as an injectable service, next to the names of the group
 * types, and adds its type to the injector's Services.
 */
import type { UserGroupRecord } from '@/requests/account/userGroupHandler';
import { DeviceGroup } from './DeviceGroup';

declare module '@/platform/injector' {
  interface Services {
    deviceGroupFactory: typeof deviceGroupFactory;
  }
}

export const deviceGroupFactory = {
  class: DeviceGroup.className,
  FAMILY_TYPE: 'FAMILY',
  OTHER_TYPE: 'OTHER',
  ARCHIVE_TYPE: 'ARCHIVE',
  PERSON_TYPE: 'PERSON',
  createDeviceGroup: (record: UserGroupRecord, id: number | string) => new DeviceGroup(record, id),
} as const;
