import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { DiscoverySwitch } from './DiscoverySwitch';
import { translate } from './discovery.texts';

/** The same setting where devices are looked for, without leaving their list. */
export const DiscoveryModal = ({ show, onCloseClick }: OpenedProps) => (
  <Modal
    show={show}
    onCloseClick={() => onCloseClick()}
    title={translate('DEVICE.DEVICE_AUTO_DISCOVERY.TITLE')}
    heightFitContent
  >
    <DiscoverySwitch />
  </Modal>
);
