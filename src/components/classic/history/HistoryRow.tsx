import { EntityRow } from '@/kit/rows/EntityRow';
import type { IconName } from '@/kit/SvgIcon';
import { formatInTimezone, type Instant } from '@/platform/dates';
import { useLive } from '@/platform/live';
import { groupOfDevice } from '../../deviceGroups';

export interface HistoryEntry {
  /** The id of the device that it happened to. */
  id: number;
  name: string;
  icon?: IconName | undefined;
  /** What happened, in words. */
  event: string;
  isOnline?: boolean | undefined;
  time: Instant;
}

interface HistoryRowProps extends HistoryEntry {
  /** Tells whose device it is. */
  showDeviceGroup?: boolean | undefined;
  clickCallback?: ((entry: HistoryEntry) => void) | undefined;
}

/** Something that happened to a device. */
export function HistoryRow({ showDeviceGroup = false, clickCallback, ...entry }: HistoryRowProps) {
  const { id, name, icon, event, isOnline, time } = entry;
  const owner = useLive(() => (showDeviceGroup ? groupOfDevice(id)?.name : undefined));
  return (
    <EntityRow
      id={id}
      title={name}
      subTitle={[event, owner].filter(Boolean).join(' · ')}
      icon={icon}
      isOnline={isOnline}
      rightBlockTitle={formatInTimezone(time, undefined, 'hh:mm A')}
      onClick={clickCallback && (() => clickCallback(entry))}
    />
  );
}
