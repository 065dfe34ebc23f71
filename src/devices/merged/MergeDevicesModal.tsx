/*
 * Lists the devices to be merged with a radio button each and sends the merge under the chosen
 * one. The ids become rows through readInterfaces, the choice is kept as the hardware address of a
 * row, and run sends it together with the addresses of all the rows. The parent hears of the merge
 * only if it succeeded.
 */
import { use, useState } from 'react';
import { useWrite } from '@/api/useWrite';
import { onlineOrOffline } from '@/components/deviceStatus';
import { Button } from '@/kit/Button';
import { Label } from '@/kit/Label';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalFooter, ModalHeader } from '@/kit/layers/ModalParts';
import { Radio } from '@/kit/Radio';
import { EntityRow } from '@/kit/rows/EntityRow';
import { useLive } from '@/platform/live';
import { mergeDevices } from '@/requests/devices/mergedDevices';
import { DeviceSource, type GetDevice } from '../row/DeviceSource';
import { readDeviceRow } from '../row/readDeviceRow';
import { translate } from './merged.texts';

interface MergeDevicesModalProps {
  deviceIds: readonly number[];
  onCloseClick: () => void;
  /**
   * Called after onCloseClick, so the parent must expect the dialog to be closed already.
   */
  onDevicesMerged: () => void;
}

/** Asks by which of its addresses the merged device goes. */
export function MergeDevicesModal({
  deviceIds,
  onCloseClick,
  onDevicesMerged,
}: MergeDevicesModalProps) {
  const getDevice = use(DeviceSource);
  // Both the rows and the request are built from this list, so a device that is not found is
  // missing from both.
  const devices = useLive(() => readInterfaces(deviceIds, getDevice));
  // A hardware address and not an id. It is undefined until a radio button is chosen, which keeps
  // the merge button disabled.
  const [preferred, prefer] = useState<string>();
  // The first device gives the site for all, which holds because canMerge accepts only devices of
  // one site. The chosen address is sent twice, as preferred and among interfaceAddresses. The
  // tracked count is that of the ids handed in, including those without a row.
  const merge = useWrite(
    (address: string) =>
      mergeDevices({
        agentId: devices[0]?.siteId ?? 0,
        preferred: address,
        interfaceAddresses: devices.map(({ mac }) => mac),
      }),
    {
      failed: 'MERGE_DEVICES.FAILED',
      tracks: ['GROUP_DEVICE_INTERFACES', { selected_count: deviceIds.length }],
    },
  );

  async function run() {
    // Keeps the rule of the disabled button here too, and narrows the type to a string for
    // merge.run.
    if (!preferred) return;
    const isMerged = await merge.run(preferred);
    // The dialog closes whatever the outcome, so another try after a failure starts from the row
    // again.
    onCloseClick();
    if (isMerged) onDevicesMerged();
  }
  return (
    <Modal
      show
      heightFitContent
      title={translate('MERGE_DEVICES.TITLE')}
      onCloseClick={onCloseClick}
    >
      <ModalHeader flexDirection="column" gap="xxs">
        <Label fontStyle="bold">{translate('MERGE_DEVICES.CREATION_MODAL.TITLE')}</Label>
        <Label color="medium-gray">{translate('MERGE_DEVICES.CREATION_MODAL.SUBTITLE')}</Label>
      </ModalHeader>
      <ModalContent flexDirection="column">
        {devices.map(({ id, name, icon, status, last_status_change, address, mac, isMadeUp }) => (
          <EntityRow
            key={id}
            id={id}
            Component="label"
            title={name}
            icon={icon}
            status={status}
            lastStatusChange={last_status_change}
            subTitle={[address, !isMadeUp && mac].filter(Boolean).join(' | ')}
          >
            <Radio
              name="preferred"
              aria-label={name}
              checked={preferred === mac}
              onChange={() => prefer(mac)}
            />
          </EntityRow>
        ))}
      </ModalContent>
      <ModalFooter>
        <Button onClick={onCloseClick}>{translate('CANCEL')}</Button>
        <Button
          variant="positive"
          data-testid="mergeInterfacesButton"
          disabled={!preferred}
          loading={merge.isBusy}
          onClick={() => void run()}
        >
          {translate('MERGE_DEVICES.CREATION_MODAL.MERGE')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

/** A device on an external subnet has an address that the service has made up. */
const readInterfaces = (deviceIds: readonly number[], getDevice: GetDevice) =>
  deviceIds.flatMap((id) => {
    const device = getDevice(id);
    // An empty array leaves the id out of the flatMap, while the plain object below becomes one
    // row: ids 4 and 9 with 9 unknown give one row.
    if (!device) return [];
    const { name, icon, address } = readDeviceRow(device);
    // A made-up address is only hidden from the subtitle by isMadeUp; mac still holds it, since
    // the choice and the request need it.
    return {
      id,
      siteId: device.agent_id,
      name,
      icon,
      address,
      status: onlineOrOffline(device),
      last_status_change: device.last_status_change,
      mac: device.hw_address ?? '',
      isMadeUp: device.fromSubnet,
    };
  });
