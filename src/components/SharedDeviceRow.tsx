/*
 * Turns a device into the props of an EntityRow and opens the device's screen at a touch. The
 * props are worked out inside useLive, so that devices which are changed in place are read again
 * when live data changes.
 */
import type { ReactNode } from 'react';
import type { Device } from '@/domain/devices/Device';
import { EntityRow } from '@/kit/rows/EntityRow';
import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { deviceLink } from './deviceLink';
import { deviceStatus } from './deviceStatus';

/**
 * A plain object with these fields will do in place of a Device, and getAgent may be missing.
 */
type ShownDevice = Pick<
  Device,
  | 'id'
  | 'agent_id'
  | 'enriched_name'
  | 'typeLabel'
  | 'computed_location'
  | 'icon'
  | 'isOnline'
  | 'isUnreachable'
  | 'last_status_change'
  | 'isDummy'
> &
  Partial<Pick<Device, 'getAgent'>>;

interface SharedDeviceRowProps {
  device: ShownDevice;
  /** A touch opens the device's own screen. */
  navigateOnClick?: boolean;
  callback?: () => void;
  rightSide?: ReactNode;
}

/** One device, wherever devices are listed. */
export function SharedDeviceRow({
  device,
  navigateOnClick = false,
  callback,
  rightSide,
}: SharedDeviceRowProps) {
  // Empty parts of the subtitle fall out together with their dot. A device whose isOnline is not a
  // boolean gets no status.
  const shown = useLive(() => ({
    id: device.id,
    title: device.enriched_name,
    subTitle: [device.typeLabel, device.computed_location].filter(Boolean).join(' · '),
    icon: device.icon as IconName,
    status: typeof device.isOnline === 'boolean' ? deviceStatus(device) : undefined,
    lastStatusChange: device.last_status_change,
  }));

  // With both props given, the navigation starts first and the callback runs after it.
  function onTouch() {
    if (navigateOnClick) openDevice(device);
    callback?.();
  }

  // With neither of the two the row gets no click handler at all.
  return (
    <EntityRow {...shown} onClick={navigateOnClick || callback ? onTouch : undefined}>
      {rightSide}
    </EntityRow>
  );
}

function openDevice(device: ShownDevice): void {
  const { to, params } = deviceLink(device);
  inject('router').stateService.go(to, params);
}
