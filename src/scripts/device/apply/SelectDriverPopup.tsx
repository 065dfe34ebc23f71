/*
 * Frames the list of scripts in a window whose heading names the device. The window closes through
 * its own close control, the 'Done' button or the list itself after a script was added, and all of
 * them go through `onCloseClick`, called without arguments.
 */
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalFooter, ModalHeader, ModalHeading } from '@/kit/layers/ModalParts';
import { inject } from '@/platform/injector';
import { translate } from '../../scripts.texts';
import type { ScriptPlace } from '../tellScriptCount';
import { ApplyDriverList } from './ApplyDriverList';

interface SelectDriverPopupProps extends OpenedProps {
  /**
   * Its device id also gives the name in the heading, which is left undefined when the device
   * service has no such device.
   */
  place: ScriptPlace;
  /**
   * Left out when the window is opened from the tab itself, where the scripts are already in view.
   */
  goToDriverTab?: (() => void) | undefined;
}

/** Adds scripts of the library to one device. */
export const SelectDriverPopup = ({
  place,
  goToDriverTab,
  show,
  onCloseClick,
}: SelectDriverPopupProps) => (
  <Modal
    show={show}
    onCloseClick={() => onCloseClick()}
    title={translate('DEVICE.DETAILS.DRIVER.SELECT_DRIVER_POPUP.TITLE')}
  >
    <ModalHeader>
      <ModalHeading
        title={translate('CUSTOM_DRIVERS.SELECT_DRIVER_TO_APPLY', {
          device: inject('deviceService').getDevice(place.deviceId)?.enriched_name,
        })}
      />
    </ModalHeader>
    <ModalContent display="block">
      <ApplyDriverList
        place={place}
        goToDriverTab={goToDriverTab}
        closeModal={() => onCloseClick()}
      />
    </ModalContent>
    <ModalFooter>
      <Button onClick={() => onCloseClick()}>{translate('DONE')}</Button>
    </ModalFooter>
  </Modal>
);
