/*
 * Draws one device in the outlet selector, read live by its id. A device that is linked already
 * carries a note and cannot be picked, and a spinner marks the one being linked.
 */
import { deviceStatus } from '@/components/deviceStatus';
import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { nameAmongOthers } from '@/domain/devices/facts/deviceNames';
import { EntityRow } from '@/kit/rows/EntityRow';
import { Spinner } from '@/kit/Spinner';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './outlets.texts';

interface PlugSelectorItemProps {
  deviceId: number;
  /** It hangs on this outlet already. */
  isLinked: boolean;
  isBusy: boolean;
  /**
   * Undefined for each row while a pick is running.
   */
  onPick: (() => void) | undefined;
}

/** A device that may hang on an outlet. */
export function PlugSelectorItem({ deviceId, isLinked, isBusy, onPick }: PlugSelectorItemProps) {
  const row = useLive(() => {
    const device = inject('deviceService').getDevice(deviceId);
    // Empty parts are dropped from the subtitle, so a device without a location shows its type
    // with no separator. A status is given only when `isOnline` is true or false, not when it is
    // unknown.
    return (
      device && {
        title: nameAmongOthers(device),
        subTitle: [device.typeLabel, device.computed_location].filter(Boolean).join(' · '),
        icon: deviceTypeIcon(device.icon),
        status: typeof device.isOnline === 'boolean' ? deviceStatus(device) : undefined,
        lastStatusChange: device.last_status_change,
      }
    );
  });
  // A device that is no longer known leaves no row content.
  if (!row) return null;
  return (
    <EntityRow id={deviceId} {...row} onClick={isLinked ? undefined : onPick}>
      {isLinked && <small>{translate('OUTLET.LINK.IS_LINKED')}</small>}
      {isBusy && <Spinner width={20} />}
    </EntityRow>
  );
}
