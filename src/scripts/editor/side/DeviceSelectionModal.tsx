/*
 * Lets people search for a device and pick one from the rows found. A click on a row stores the
 * device in local state, and a context carries its id down to the radio buttons in the rows.
 * Nothing leaves the dialog until the button in the footer is pressed; closing it otherwise
 * reports no choice at all.
 */
import { createContext, use, useState } from 'react';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalFooter, ModalHeader } from '@/kit/layers/ModalParts';
import { Radio } from '@/kit/Radio';
import { EntityRow, type RowInputProps } from '@/kit/rows/EntityRow';
import { DeviceFinderField, FoundDevices } from '../../DeviceFinder';
import type { FoundDevice } from '../../foundDevices';
import { IpAddresses } from '../../IpAddresses';
import { translate } from '../../scripts.texts';
import { useDeviceFinder } from '../../useDeviceFinder';

/**
 * `EntityRow` is given the radio as a component and not as an element, so the chosen id cannot be
 * passed to it as a prop from here. Undefined means that nothing is picked yet.
 */
const ChosenId = createContext<number | undefined>(undefined);

interface DeviceSelectionModalProps extends OpenedProps {
  /** Without a device the former choice is taken back. */
  onCloseClick(choice?: { device: FoundDevice | undefined }): void;
}

/** Finds the device that a script is tried on. */
export function DeviceSelectionModal({ show, onCloseClick }: DeviceSelectionModalProps) {
  // Begins empty even if a device was chosen earlier, so no row is marked on opening.
  const [chosen, choose] = useState<FoundDevice>();
  const finder = useDeviceFinder({ isOwned: false });
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      title={translate('CUSTOM_DRIVERS.SELECT_DEVICE')}
    >
      <ModalHeader flexDirection="column" gap="sm">
        <b>{translate('CUSTOM_DRIVERS.SELECT_DEVICE_MODAL.TITLE')}</b>
        <DeviceFinderField finder={finder} />
      </ModalHeader>
      <ModalContent display="block">
        <ChosenId value={chosen?.id}>
          <FoundDevices finder={finder}>
            {(device) => (
              <EntityRow
                key={device.id}
                id={device.id}
                title={device.name}
                subTitle={device.agent_name}
                icon={device.icon}
                isOnline
                lastStatusChange={device.last_status_change}
                rightBlockTitle={device.vendor}
                rightBlockSubTitle={device.address && <IpAddresses ipAddress={device.address} />}
                RightInputComponent={DeviceRadio}
                className="tvx-found-device"
                onClick={() => choose(device)}
              />
            )}
          </FoundDevices>
        </ChosenId>
      </ModalContent>
      <ModalFooter>
        <Button
          variant="positive"
          data-testid="close-modal"
          onClick={() => onCloseClick({ device: chosen })}
        >
          {translate('DONE')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

/**
 * Stands outside the dialog so that it remains the same component between renders; defined inside,
 * it would be a new type each time and React would remount every radio button. It has no handler
 * of its own here, as the click on the row makes the choice. The comparison is strict, so `value`
 * must be the numeric id and not its text.
 */
const DeviceRadio = ({ id, value }: RowInputProps) => (
  <Radio id={id} name="available_devices" value={value} checked={use(ChosenId) === value} />
);
