import type { ReactNode } from 'react';
import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { tellBlacklisted } from './tellBlacklisted';
import { trackOnManage } from './trackOnManage';

interface DeviceNameProps {
  device: Pick<Device, 'id' | 'agent_id' | 'isDummy' | 'is_blacklisted'>;
  /** The selection box of the row, when a touch is to tick it. */
  tickId: string | undefined;
  opensDevice: boolean;
  children: ReactNode;
}

const className = 'tvx-device-row__name';
const pressable = `${className} tvx-device-row__name--pressable`;

/** The name, and with it what a touch on the whole row does. */
export function DeviceName({ device, tickId, opensDevice, children }: DeviceNameProps) {
  const link = deviceLink(device);
  if (tickId) {
    return (
      <label htmlFor={tickId} className={pressable}>
        {children}
      </label>
    );
  }
  // The screen with the details may not be there for this user.
  if (!opensDevice || !inject('canOpen')(link.to)) {
    return <span className={className}>{children}</span>;
  }
  if (device.is_blacklisted) {
    return (
      <button type="button" className={pressable} onClick={tellBlacklisted}>
        {children}
      </button>
    );
  }
  return (
    <StateLink
      {...link}
      className={pressable}
      onFollow={() => trackOnManage('MANAGE_CLICK_RESULT')}
    >
      {children}
    </StateLink>
  );
}
