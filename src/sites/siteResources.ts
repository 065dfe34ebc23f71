/*
 * Starts the loads for one site together; the returned promise rejects as soon as one of them
 * fails.
 */
import { store } from '@/domain/core/store';
import { updateAgentAndDevicesVigilsConsumption } from '@/domain/devices/sensors/siteSensors';
import { hasNewSensorLimits } from '@/domain/people/userRights';
import { updateCurrentAgentFeature } from '@/domain/sites/siteFeatures';
import { inject } from '@/platform/injector';

/** Opens a site: loads everything that its screens need. */
export async function fetchCurrentAgentResourcesProView(siteId: number): Promise<void> {
  const hasNewLimits = hasNewSensorLimits(inject('userService').getUser());
  // Kept as a promise so that the sensor update can be handed it while it still runs. With new
  // limits the dispatch below fetches the features instead.
  const resources = inject('agentService').loadCurrentAgentResourcesProView({
    stateParams: { agentId: siteId },
    fetchAgentFeatures: !hasNewLimits,
  });
  await Promise.all([
    resources,
    hasNewLimits && store.dispatch(updateCurrentAgentFeature(siteId)),
    updateAgentAndDevicesVigilsConsumption(siteId, resources),
  ]);
}
