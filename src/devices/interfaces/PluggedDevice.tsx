/*
 * Shows the device on a port as an icon, a link to it and a line of small facts, and puts the
 * caller's children after them. The last-seen time is written in the timezone of the host device's
 * agent.
 */
import type { ReactNode } from 'react';
import { deviceLink } from '@/components/deviceLink';
import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { StateLink } from '@/components/StateLink';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { momentText } from '@/platform/dates';
import { useDevice } from '../detail/DeviceHost';
import { translate } from './interfaces.texts';
import type { ShownPort } from './readPorts';

interface PluggedDeviceProps {
  /**
   * Never null here, so the caller checks that something is plugged in before drawing this.
   */
  device: NonNullable<ShownPort['plugged']>;
  children: ReactNode;
}

/** The device that hangs on a port, and when it was seen there. */
export function PluggedDevice({ device, children }: PluggedDeviceProps) {
  const { name, address, isDrawn, isOffline, lastSeen } = device;
  const timezone = useDevice((host) => host.getAgent()?.timezone);
  // Entries that don't apply are falsy and get filtered out before the join, so no stray separator
  // shows. A hand-linked device that is online reads as its address, then " · Linked by hand". An
  // offline one without lastSeen gets no time, though its row is still styled as missing.
  const facts = [
    address,
    isDrawn && translate('DEVICE.INTERFACES.DRAWN'),
    isOffline &&
      lastSeen &&
      translate('DEVICE.INTERFACES.LAST_SEEN', { time: momentText(lastSeen, timezone) }),
  ];
  return (
    <div className={classNames('tvx-port-device', isOffline && 'tvx-port-device--missing')}>
      <SvgIcon iconName={deviceTypeIcon(device.icon)} />
      <span>
        <StateLink {...deviceLink(device)}>{name}</StateLink>
        <small>{facts.filter(Boolean).join(' · ')}</small>
      </span>
      {children}
    </div>
  );
}
