import { rootScope } from '@/platform/rootScope';
import type { ServiceName } from './cloudConnection';
import { externalServicesApi } from './externalServicesApi';
import { readLearnedDevices } from './readLearnedDevices';

interface Activation {
  agentId: number;
  serviceName: ServiceName;
  remoteConnectionId: number;
  /** What of the other side belongs to the site. */
  configuration_data: object;
}

/** The last step: from here on the service learns the devices of the other side. */
export async function activateConnection({
  configuration_data,
  ...connection
}: Activation): Promise<void> {
  await externalServicesApi.updateConnection({
    ...connection,
    payload: { status: 'ACTIVE', configuration_data },
  });
  rootScope.$broadcast('DeviceListUpdatedEvent');
  rootScope.$broadcast('DeviceDetailUpdatedEvent');
  readLearnedDevices();
}
