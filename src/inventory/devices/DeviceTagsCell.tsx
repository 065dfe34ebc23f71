/*
 * Marks a device as important in its row, or shows the empty state, and leads to the place where
 * its facts are kept.
 */
import { Badge } from '@/kit/Badge';
import { NoItemsNode } from '@/kit/table/cells/NoItemsNode';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import { DetailsCell } from '../cells/DetailsCell';
import { translate } from '../columns.texts';
import type { ListedDevice } from '../listedRows';
import { trackItemClick } from '../tracking';
import { isDummy } from './deviceFacts';
import { tellDummy } from './tellDummy';
import { useDeviceDetails } from './useDevicePanel';

type TaggedDevice = ListedDevice & Pick<DeviceRecord, 'importance'>;

/** Whether people have said that the device matters. */
export function DeviceTagsCell({ device }: { device: TaggedDevice }) {
  const show = useDeviceDetails(device);
  // Only the exact value 'VITAL' earns the badge; every other importance looks the same as none.
  const isImportant = device.importance === 'VITAL';
  function open() {
    // The return keeps an ordinary device from also getting the message for dummies below.
    if (!isDummy(device)) return show('info', 'facts');
    trackItemClick();
    tellDummy();
  }
  return (
    <DetailsCell hasValue={isImportant} onClick={open}>
      {isImportant ? (
        <Badge>{translate('IMPORTANT')}</Badge>
      ) : (
        <NoItemsNode isDisabled={isDummy(device)} />
      )}
    </DetailsCell>
  );
}
