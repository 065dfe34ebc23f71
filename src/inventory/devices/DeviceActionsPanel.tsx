/*
 * Fills a side panel with actions for one device of the table. The site's resources load first,
 * and their state decides the content: loading, an error with a retry, a note that the device is
 * gone, or the cards. The cards work through a shared DeviceHost, whose callbacks lead back to the
 * caller and the panel.
 */
import { useMemo } from 'react';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { type DeviceHost, DeviceHostProvider } from '@/devices/detail/DeviceHost';
import { translate as translateDetail } from '@/devices/detail/detail.texts';
import { useClosedWithDevice } from '@/devices/detail/useClosedWithDevice';
import { useSiteResources } from '@/devices/detail/useSiteResources';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { DevicePanelHeader, type PanelDevice } from '../panels/DevicePanelHeader';
import { RowPanel } from '../panels/RowPanel';
import { DeviceActionsCard } from './DeviceActionsCard';
import { isDummy } from './deviceFacts';
import { translate } from './deviceTable.texts';
import { IntegrationCard } from './IntegrationCard';
import { integrationsOf } from './integrationPanelTypes';
import { RemoteConnectionsCard } from './RemoteConnectionsCard';
import type { DevicePanelProps } from './useDevicePanel';

/**
 * The header's fields plus setup_integrations, which the integration cards need; a caller need not
 * hold a whole SearchedDevice.
 */
type ActedOnDevice = PanelDevice & Pick<SearchedDevice, 'setup_integrations'>;

/** What can be done with a device without leaving the table. Its site is opened first. */
export function DeviceActionsPanel({
  device,
  onClose,
  onDeviceUpdate,
  onDeviceDelete,
}: DevicePanelProps<ActedOnDevice>) {
  const { id } = device;
  useClosedWithDevice(id, onClose);
  const { state, loadAgain } = useSiteResources(device);
  // Kept between renders, since a new object would make each reader of the host context render
  // again.
  const host = useMemo(
    (): DeviceHost => ({
      deviceId: id,
      isNarrowView: true,
      selectTab: (tab) => inject('deviceNavigationService').goToDevice(id, tab),
      onDeviceUpdate,
      // The call inside reaches the prop of the same name, not this method: first the caller hears
      // of the deletion, then the panel closes.
      onDeviceDelete() {
        onDeviceDelete();
        onClose();
      },
    }),
    [id, onClose, onDeviceUpdate, onDeviceDelete],
  );
  const hasFailed = state === 'FAILED';
  // Counts only once the site is READY: before that, a missing device may just not be loaded yet.
  // Being live, it also notices a device that vanishes later.
  const isGone = useLive(() => state === 'READY' && !inject('deviceService').getDevice(id));
  return (
    <RowPanel
      title={translate('DEVICE_ACTIONS.TITLE')}
      onClose={onClose}
      isLoading={state === 'LOADING'}
      header={!hasFailed && <DevicePanelHeader device={device} />}
      data-testid="deviceActionsPanel"
    >
      <ErrorPlaceholder show={hasFailed} onTryAgainClickCallback={loadAgain} />
      {isGone && <Placeholder iconName="devices" title={translateDetail('DEVICE.DETAILS.GONE')} />}
      {!hasFailed && !isGone && (
        <DeviceHostProvider value={host}>
          <DeviceActionsCard title={translate('DEVICE_ACTIONS.PERFORMANCE')} ids={['live-ping']} />
          <RemoteConnectionsCard />
          <DeviceActionsCard
            title={translate('DEVICE_ACTIONS.POWER')}
            ids={['power-cycle', 'reboot', 'wake']}
            empty={translate('DEVICE_ACTIONS.NO_POWER')}
          />
          {!isDummy(device) &&
            integrationsOf(device).map((integration) => (
              <IntegrationCard key={integration.id} device={device} {...integration} />
            ))}
        </DeviceHostProvider>
      )}
    </RowPanel>
  );
}
