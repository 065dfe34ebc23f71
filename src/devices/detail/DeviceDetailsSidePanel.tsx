import { useEffect, useEffectEvent } from 'react';
import { SidePanelFrame } from '@/components/sidePanel/SidePanelFrame';
import { rootScope } from '@/platform/rootScope';
import { type DeviceDetailsProps, DeviceDetailsWrapper } from './DeviceDetailsWrapper';
import { translate } from './detail.labels.texts';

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
  const close = useEffectEvent(onClose);
  useEffect(() => {
    const panel = new AbortController();
    rootScope.$on('DeviceDeleted', ({ deviceId }) => deviceId === id && close(), panel.signal);
    return () => panel.abort();
  }, [id]);
  return (
    <SidePanelFrame
      title={translate('DEVICE.DETAILS.DEVICE_DETAILS')}
      width={512}
      isFlush
      onClose={onClose}
    >
      {/* Another device begins anew, on the tab that it was opened for. */}
      <DeviceDetailsWrapper
        key={id}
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
