import type { ReactNode } from 'react';
import { StateLink } from '@/components/StateLink';
import type { Device } from '@/entities/Device';
import { detailLink, tellBlacklisted } from './openDevice';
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
  const link = opensDevice && detailLink(device);
  if (tickId) {
    return (
      <label htmlFor={tickId} className={pressable}>
        {children}
      </label>
    );
  }
  if (!link) return <span className={className}>{children}</span>;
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
