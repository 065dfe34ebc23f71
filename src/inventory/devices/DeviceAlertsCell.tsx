/*
 * Lists the names of a device's alerts in its table row and decides what a click on them leads to.
 * The lookup gets an empty list when the device carries no alert ids. An ordinary device opens its
 * details at the alerts.
 */
import { MultiBadgeCell } from '@/kit/table/cells/MultiBadgeCell';
import { NoItemsNode } from '@/kit/table/cells/NoItemsNode';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import { explainForeignAlerts, useAlertNames } from '../cells/alertNames';
import { DetailsCell } from '../cells/DetailsCell';
import { useIsShared } from '../cells/useIsShared';
import type { ListedDevice } from '../listedRows';
import { trackItemClick } from '../tracking';
import { isDummy } from './deviceFacts';
import { tellDummy } from './tellDummy';
import { useDeviceDetails } from './useDevicePanel';

type WatchedDevice = ListedDevice & Pick<DeviceRecord, 'event_profile_ids'>;

/** The shared alerts that watch a device. */
export function DeviceAlertsCell({ device }: { device: WatchedDevice }) {
  const isShared = useIsShared(device.agent_id);
  const { names, areForeign } = useAlertNames(device.event_profile_ids ?? [], isShared);
  const show = useDeviceDetails(device);

  function open() {
    if (!isDummy(device) && !isShared) return show('alerts');
    // Only a dummy or a device of a shared site gets this far. The dummy is asked about first, so
    // a device that is both gets the dummy's message.
    trackItemClick();
    if (isDummy(device)) tellDummy();
    else explainForeignAlerts(device.agent_name);
  }
  return (
    <DetailsCell hasValue={names.length > 0 && !areForeign} onClick={open}>
      <MultiBadgeCell items={names} noItemsNode={<NoItemsNode isDisabled={isDummy(device)} />} />
    </DetailsCell>
  );
}
