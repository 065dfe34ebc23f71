/*
 * Puts a component chosen by the caller into a device window with one closing button below it. The
 * section goes to openLayer as it is and comes back joined with the props of an opened layer;
 * Content is then split off and the rest is handed to DeviceModal.
 */
import type { ComponentType } from 'react';
import { DeviceModal } from '@/devices/detail/DeviceModal';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { ModalContent, ModalFooter } from '@/kit/layers/ModalParts';
import { openLayer } from '@/kit/layers/openLayer';
import { translate } from '../panels.texts';

export interface SectionProps {
  /** Somebody goes to the screen of another device. */
  onLeave: () => void;
}

interface Section {
  deviceId: number;
  title: string;
  Content: ComponentType<SectionProps>;
}

/** Shows one part of what a controller tells in a window. */
export function openSection(section: Section): void {
  openLayer(SectionModal, section);
}

function SectionModal({ Content, ...layer }: Section & OpenedProps) {
  // Serves both the button and onLeave, so going to another device also shuts this window. It
  // passes nothing on, so a click event never reaches onCloseClick.
  const close = () => layer.onCloseClick();
  return (
    <DeviceModal {...layer} isFitting>
      <ModalContent flexDirection="column" gap="lg">
        <Content onLeave={close} />
      </ModalContent>
      <ModalFooter>
        <Button variant="positive" onClick={close}>
          {translate('DONE')}
        </Button>
      </ModalFooter>
    </DeviceModal>
  );
}
