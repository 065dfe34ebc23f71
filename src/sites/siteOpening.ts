/*
 * Starts the loads for one site side by side and settles once all are done, or rejects with the
 * first failure.
 */
import { hasNewSensorLimits } from '@/entities/userRights';
import { inject } from '@/platform/injector';
import { updateAgentAndDevicesVigilsConsumption } from '@/services/siteSensors';
import { updateCurrentAgentFeature } from '@/store/siteFeatures';
import { store } from '@/store/store';

/** Opens a site: loads everything that its screens need. */
export async function fetchCurrentAgentResourcesProView(siteId: number): Promise<void> {
  const hasNewLimits = hasNewSensorLimits(inject('userService').getUser());
  // Not awaited here, because the sensor update below takes the promise itself. The features come
  // either with it or from the dispatch.
  const resources = inject('agentService').loadCurrentAgentResourcesProView(siteId, {
    fetchAgentFeatures: !hasNewLimits,
  });
  await Promise.all([
    resources,
    hasNewLimits && store.dispatch(updateCurrentAgentFeature(siteId)),
    updateAgentAndDevicesVigilsConsumption(siteId, resources),
  ]);
}
