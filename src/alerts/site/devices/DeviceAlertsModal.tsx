import { useMemo } from 'react';
import { type DeviceHost, DeviceHostProvider } from '@/devices/detail/DeviceHost';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { inject } from '@/platform/injector';
import { DeviceAlerts } from '../../device/DeviceAlerts';
import { OwnRulesContext } from '../../device/OwnRulesContext';

interface DeviceAlertsModalProps extends OpenedProps {
  deviceId: number;
  deviceName: string;
}

/** The alerts of one device, as its own screen shows them. Its other tabs are there, not here. */
export function DeviceAlertsModal({
  deviceId,
  deviceName,
  show,
  onCloseClick,
}: DeviceAlertsModalProps) {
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
    <Modal show={show} onCloseClick={() => onCloseClick()} title={deviceName}>
      <DeviceHostProvider value={host}>
        <OwnRulesContext value={true}>
          <div className="tvx-device-alerts-modal">
            <DeviceAlerts />
          </div>
        </OwnRulesContext>
      </DeviceHostProvider>
    </Modal>
  );
}
