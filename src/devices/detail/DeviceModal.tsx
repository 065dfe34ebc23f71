import { type ReactNode, useMemo } from 'react';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { inject } from '@/platform/injector';
import { type DeviceHost, DeviceHostProvider } from './DeviceHost';

interface DeviceModalProps extends OpenedProps {
  deviceId: number;
  title: string;
  /** Makes the modal only as high as its content. */
  isFitting?: boolean;
  children: ReactNode;
}

/** Shows parts of a device's screen in a window: they find their device as they do there. */
export function DeviceModal({
  deviceId,
  title,
  isFitting = false,
  children,
  show,
  onCloseClick,
}: DeviceModalProps) {
  const host = useMemo(
    (): DeviceHost => ({
      deviceId,
      isNarrowView: true,
      selectTab(tab) {
        onCloseClick();
        inject('deviceNavigationService').goToDevice(deviceId, tab);
      },
    }),
    [deviceId, onCloseClick],
  );
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      title={title}
      heightFitContent={isFitting}
    >
      <DeviceHostProvider value={host}>{children}</DeviceHostProvider>
    </Modal>
  );
}
