/*
 * Draws a group's heading from counts that the group already carries. A group with an empty label
 * is named after the missing property instead, with "Site" passed on as "site"; isPast goes into
 * the text along with the counts.
 */
import { useIsStateUnknown } from '@/components/useIsStateUnknown';
import type { DeviceGroupHeader } from '@/domain/devices/openSite/deviceData';
import { translate } from '../devices.texts';

interface DeviceGroupTitleProps {
  group: DeviceGroupHeader;
  groupedBy: string;
}

/** Stands over a group and tells how many of its devices answer. */
export function DeviceGroupTitle({ group, groupedBy }: DeviceGroupTitleProps) {
  const { label, onlineCount: online, offlineCount: offline } = group;
  const isPast = useIsStateUnknown();
  return (
    <h2 className="tvx-device-rows__group">
      {label || translate('DEVICE.LIST.WITHOUT_VALUE', { name: groupedBy.toLowerCase() })}
      <small>{translate('DEVICE.LIST.GROUP_COUNTS', { online, offline, isPast })}</small>
    </h2>
  );
}
