import { DeviceModal } from '@/devices/detail/DeviceModal';
import type { OpenedProps } from '@/kit/layers/layerList';
import { DeviceAlerts } from '../../device/DeviceAlerts';
import { OwnRulesContext } from '../../device/OwnRulesContext';

interface DeviceAlertsModalProps extends OpenedProps {
  deviceId: number;
  deviceName: string;
}

/** It is read from its top; the first field of all that stands here is far below. */
const takeFocus = (content: HTMLElement | null) => content?.focus({ preventScroll: true });

/** The alerts of one device, as its own screen shows them. Its other tabs are there, not here. */
export const DeviceAlertsModal = ({ deviceName, ...layer }: DeviceAlertsModalProps) => (
  <DeviceModal title={deviceName} {...layer}>
    <OwnRulesContext value={true}>
      <div ref={takeFocus} tabIndex={-1} className="tvx-device-alerts-modal">
        <DeviceAlerts />
      </div>
    </OwnRulesContext>
  </DeviceModal>
);
