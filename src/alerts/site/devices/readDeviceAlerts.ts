import { nameAmongOthers } from '@/domain/devices/facts/deviceNames';
import { inject } from '@/platform/injector';
import { profileKindOf } from '../../device/moveToProfile';
import type { ProfileKind } from '../../device/profileKinds';

export interface DeviceAlertsRow {
  id: number;
  name: string;
  type: string;
  siteId: number;
  isOnline: boolean;
  isDummy: boolean;
  profile: ProfileKind;
  /** The names of the shared alerts that watch it. */
  shared: string;
}

/** The devices of the open site, also those that people have entered by hand. */
export const readDeviceAlerts = (): DeviceAlertsRow[] =>
  inject('entitiesService')
    .getDevicesWithRules()
    .map((device) => ({
      id: device.id,
      name: nameAmongOthers(device),
      type: device.typeLabel,
      siteId: device.agent_id,
      isOnline: device.isOnline !== false,
      isDummy: device.isDummy,
      profile: profileKindOf(device.id),
      shared: device
        .getEventProfiles()
        .map(({ name }) => name)
        .join(', '),
    }));
