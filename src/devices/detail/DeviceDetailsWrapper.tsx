import { useState } from 'react';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import type { Device } from '@/domain/devices/Device';
import { LoadingBox } from '@/kit/LoadingBox';
import { DeviceDetailPage } from './DeviceDetailPage';
import type { DeviceHost } from './DeviceHost';
import type { DeviceTabKey } from './deviceParts';
import { useSiteResources } from './useSiteResources';

export interface DeviceDetailsProps
  extends Pick<DeviceHost, 'landingCard' | 'onDeviceUpdate' | 'onDeviceDelete'> {
  /** A device of any site of the account, not only of the open one. */
  device: Pick<Device, 'id' | 'agent_id'>;
  isNarrowView?: boolean;
  landingTab?: DeviceTabKey;
  /** All about its site is there, or could not be read. */
  onLoadingEnd?: () => void;
}

/** The screen of a device beside lists that hold devices of many sites. */
export function DeviceDetailsWrapper({
  device,
  isNarrowView = false,
  landingTab = 'info',
  landingCard,
  onDeviceUpdate,
  onDeviceDelete,
  onLoadingEnd,
}: DeviceDetailsProps) {
  const [tab, setTab] = useState(landingTab);
  const { state, loadAgain } = useSiteResources(device, onLoadingEnd);
  if (state === 'LOADING') return <LoadingBox loading />;
  if (state === 'FAILED') return <ErrorPlaceholder show onTryAgainClickCallback={loadAgain} />;
  return (
    <DeviceDetailPage
      deviceId={device.id}
      tab={tab}
      onTabChange={setTab}
      isNarrowView={isNarrowView}
      landingCard={landingCard}
      onDeviceUpdate={onDeviceUpdate}
      onDeviceDelete={onDeviceDelete}
    />
  );
}
