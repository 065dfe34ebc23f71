/*
 * Draws one event from a device's history as a kit row: the name as title, the event's words
 * beneath it, the time at the right. When the caller asks for it, the name and mark of the
 * device's group follow those words, looked up through `useLive`. A press hands back the element
 * the row was drawn from, without the event, its time or its icon.
 */
import type { DeviceGroup } from '@/domain/devices/DeviceGroup';
import { Label } from '@/kit/Label';
import { EntityRow } from '@/kit/rows/EntityRow';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { formatInTimezone, type Instant } from '@/platform/dates';
import { useLive } from '@/platform/live';
import { groupOfDevice } from '../../deviceGroups';
import { ElementPicture } from '../../elements/ElementPicture';
import './HistoryRow.css';

/** What something has happened to. */
export interface HistoryElement {
  /** Of a device, its device id. */
  id: number;
  /** The name of its class. */
  entity?: string | undefined;
  name: string;
  /** An address. */
  picture?: string | undefined;
  type?: string | undefined;
}

export interface HistoryEntry extends HistoryElement {
  icon?: IconName | undefined;
  /** What happened, in words. */
  event: string;
  isOnline?: boolean | undefined;
  time: Instant;
}

interface HistoryRowProps extends HistoryEntry {
  /** Tells whose device it is. */
  showDeviceGroup?: boolean | undefined;
  /**
   * Without it the row gets no `onClick` at all, rather than one that does nothing.
   */
  clickCallback?: ((element: HistoryElement) => void) | undefined;
}

/**
 * Partial on purpose of the lookup below: a group of a type not listed here is shown by its name
 * alone, with no icon.
 */
const groupMarks: Partial<Record<DeviceGroup['type'], IconName>> = {
  PERSON: 'person',
  FAMILY: 'team',
};

/** Something that happened to a device. */
export function HistoryRow({
  id,
  entity,
  name,
  picture,
  type,
  icon,
  event,
  isOnline,
  time,
  showDeviceGroup = false,
  clickCallback,
}: HistoryRowProps) {
  // The hook runs in every row, as hooks must; with `showDeviceGroup` off it looks up nothing and
  // gives undefined, so the subtitle holds the event alone.
  const group = useLive(() => {
    const found = showDeviceGroup ? groupOfDevice(id) : undefined;
    return found && { name: found.calculated.name, mark: groupMarks[found.type] };
  });
  return (
    <EntityRow
      id={id}
      title={name}
      subTitle={
        <Label size="small" color="medium-gray" ellipsis>
          {event}
          {group?.name && ' · '}
          {group?.mark && <SvgIcon iconName={group.mark} size={1} className="tvx-history__mark" />}
          {group?.name}
        </Label>
      }
      picture={picture && <ElementPicture picture={picture} />}
      icon={icon}
      isOnline={isOnline}
      rightBlockTitle={formatInTimezone(time, undefined, 'hh:mm A')}
      onClick={clickCallback && (() => clickCallback({ id, entity, name, picture, type }))}
    />
  );
}
