import { SidePanelFrame } from '@/components/sidePanel/SidePanelFrame';
import { type DeviceDetailsProps, DeviceDetailsWrapper } from './DeviceDetailsWrapper';
import { translate } from './detail.labels.texts';
import { useClosedWithDevice } from './useClosedWithDevice';

interface DeviceDetailsSidePanelProps extends Omit<DeviceDetailsProps, 'isNarrowView'> {
  onClose: () => void;
}

/** A device beside the table that it was chosen in. It goes when the device does. */
export function DeviceDetailsSidePanel({
  onClose,
  onDeviceDelete,
  ...props
}: DeviceDetailsSidePanelProps) {
  const { id } = props.device;
  useClosedWithDevice(id, onClose);
  return (
    <SidePanelFrame
      title={translate('DEVICE.DETAILS.DEVICE_DETAILS')}
      width={512}
      isFlush
      onClose={onClose}
    >
      {/* Another device begins anew, on the tab and the card that it was opened for. */}
      <DeviceDetailsWrapper
        key={`${id} ${props.landingTab} ${props.landingCard}`}
        {...props}
        isNarrowView
        onDeviceDelete={() => {
          onDeviceDelete?.();
          onClose();
        }}
      />
    </SidePanelFrame>
  );
}
