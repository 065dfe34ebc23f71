/*
 * Offers one script for adding to devices, with a search on top and the found devices below. It
 * holds what the rows share: the script's parameters, asked for here once and not by each row, and
 * the id of the device being changed. The adding and removing itself is done by `AddToDeviceRow`,
 * which reports its start and end.
 */
import { useEffect, useState } from 'react';
import { failureText } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { tellRefusal } from '@/api/write';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalFooter, ModalHeader } from '@/kit/layers/ModalParts';
import { openLayers } from '@/kit/layers/openLayer';
import type { NewDriver } from '@/requests/scripts/scriptRecords';
import { DeviceFinderField, FoundDevices } from '../DeviceFinder';
import { AssociationScriptHeader } from '../library/AssociationScriptHeader';
import { scriptParameters } from '../scriptQuestions';
import { translate } from '../scripts.texts';
import { useDeviceFinder } from '../useDeviceFinder';
import { AddToDeviceRow } from './AddToDeviceRow';

interface AssociateDevicesModalProps extends OpenedProps {
  driver: NewDriver & { id: number };
  /** It was made of a ready-made script a moment ago. */
  fromTemplate?: boolean;
}

/** Adds a script to devices, one after another. */
export function AssociateDevicesModal({
  driver,
  fromTemplate = false,
  show,
  onCloseClick,
}: AssociateDevicesModalProps) {
  const finder = useDeviceFinder({ isOwned: true });
  /** One at a time: the others wait. */
  const [changingId, setChangingId] = useState<number>();
  const parameters = useAnswer(scriptParameters(driver.id));
  // An empty list is an answer too: that of a script without parameters. While there is no answer
  // the rows are blocked, but a failure frees them, and they then get an empty list.
  const isUnknown = parameters.answer === undefined;
  // As an effect, it tells a failure when one of these values changes, not on each drawing. A
  // failure while an earlier answer is at hand stays silent, since the rows can go on with that
  // answer.
  useEffect(() => {
    if (parameters.hasFailed && isUnknown) {
      tellRefusal(translate('ERROR'), failureText(parameters.error));
    }
  }, [parameters.hasFailed, parameters.error, isUnknown]);
  const title = fromTemplate
    ? `${driver.name} ${translate('SCRIPTED_INTEGRATIONS.PRE_CONFIGURED_SCRIPT')}`
    : driver.name;
  // With 5 in `changingId`, the row of device 6 is blocked and that of device 5 is not, as it
  // shows its own progress. The wrapped close handlers keep the click event from reaching
  // `onCloseClick` as an argument.
  return (
    <Modal
      data-testid="associate-devices-modal"
      show={show}
      onCloseClick={() => onCloseClick()}
      title={title}
    >
      <ModalHeader flexDirection="column" gap="md">
        <AssociationScriptHeader
          driver={driver}
          hasParameters={Boolean(parameters.answer?.length)}
          closeModal={openLayers.closeOnPage}
        />
        <DeviceFinderField finder={finder} />
      </ModalHeader>
      <ModalContent display="block">
        <FoundDevices finder={finder}>
          {(device) => (
            <AddToDeviceRow
              key={device.id}
              device={device}
              driver={driver}
              parameters={parameters.answer ?? []}
              isBlocked={
                (isUnknown && !parameters.hasFailed) ||
                (changingId !== undefined && changingId !== device.id)
              }
              onChanging={(isChanging) => setChangingId(isChanging ? device.id : undefined)}
            />
          )}
        </FoundDevices>
      </ModalContent>
      <ModalFooter>
        <Button onClick={() => onCloseClick()}>{translate('CLOSE')}</Button>
      </ModalFooter>
    </Modal>
  );
}
