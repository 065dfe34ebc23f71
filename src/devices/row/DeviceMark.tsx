import type { ColorName } from '@/kit/colors';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import './DeviceMark.css';

interface DeviceMarkProps {
  iconName: IconName;
  color?: ColorName;
  meaning: string;
}

/** A small picture behind a device's name that sets it apart from others. */
export function DeviceMark({ meaning, ...icon }: DeviceMarkProps) {
  return (
    <span className="tvx-device-mark" title={meaning}>
      <SvgIcon {...icon} size={1} aria-label={meaning} />
    </span>
  );
}
