/*
 * Shows the integrations of a device as badges and opens the panel with their cards on a click.
 * Cell and panel both take their list from integrationsOf, so they show the same integrations with
 * the same locks.
 */
import { Badge } from '@/kit/Badge';
import { MultiBadgeCell } from '@/kit/table/cells/MultiBadgeCell';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { DetailsCell } from '../cells/DetailsCell';
import type { ListedDevice } from '../listedRows';
import { IntegrationPanel } from './IntegrationPanel';
import { integrationsOf } from './integrationPanelTypes';
import { useDevicePanel } from './useDevicePanel';

type IntegratedDevice = ListedDevice & Pick<SearchedDevice, 'setup_integrations'>;

/** What the service can do with the device; what waits for credentials has a lock. */
export function DeviceIntegrationsCell({ device }: { device: IntegratedDevice }) {
  const show = useDevicePanel('INTEGRATION_PANEL', device);
  const integrations = integrationsOf(device);
  // Without integrations there is nothing to open, so the row gets a bare dash with no click on
  // it. The hook above has to run before this return.
  if (integrations.length === 0) return '-';
  return (
    <DetailsCell onClick={() => show((props) => <IntegrationPanel {...props} />)}>
      <MultiBadgeCell
        items={integrations.map(({ id, title, isLocked }) =>
          isLocked ? (
            <Badge key={id} variant="warning" iconName="lock" ellipsis title={title}>
              {title}
            </Badge>
          ) : (
            title
          ),
        )}
      />
    </DetailsCell>
  );
}
