/*
 * Fills a side panel with a card for each integration of one device, below a header that tells
 * which device it is.
 */
import { useClosedWithDevice } from '@/devices/detail/useClosedWithDevice';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { DevicePanelHeader, type PanelDevice } from '../panels/DevicePanelHeader';
import { RowPanel } from '../panels/RowPanel';
import { translate } from './deviceTable.texts';
import { IntegrationCard } from './IntegrationCard';
import { integrationsOf } from './integrationPanelTypes';

interface IntegrationPanelProps {
  device: PanelDevice & Pick<SearchedDevice, 'setup_integrations'>;
  onClose: () => void;
}

/** What the service can do with a device, and what it needs for that. */
export function IntegrationPanel({ device, onClose }: IntegrationPanelProps) {
  // The hook gets the same onClose as the panel, so whichever of them calls it, the owner closes
  // the panel in the same way.
  useClosedWithDevice(device.id, onClose);
  // The cards keep the order of integrationsOf and get its fields as they are, the lock included.
  return (
    <RowPanel
      title={translate('INTEGRATION_PANEL.TITLE')}
      onClose={onClose}
      header={<DevicePanelHeader device={device} />}
    >
      {integrationsOf(device).map((integration) => (
        <IntegrationCard key={integration.id} device={device} {...integration} />
      ))}
    </RowPanel>
  );
}
