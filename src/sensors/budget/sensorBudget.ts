import { keptQuestion } from '@/api/question';
import { store } from '@/domain/core/store';
import { updateAgentAndDevicesVigilsConsumption } from '@/domain/devices/sensors/siteSensors';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';

/**
 * How many of its sensors a site has in use. Whatever adds or deletes a sensor renews it: the counts of
 * the devices come along.
 */
export const sensorBudget = keptQuestion(
  'sensorBudget',
  async (_lifetime, siteId: number) => {
    await updateAgentAndDevicesVigilsConsumption(siteId);
    if (!readBudget(siteId)) throw new Error(`The sensors of site ${siteId} were not counted`);
  },
  { kept: (siteId) => readBudget(siteId) },
);

export function readBudget(siteId: number) {
  const state = store.getState();
  const usage = agentsSelectors.selectAgentSensorsUsageById(state, siteId);
  const limit = agentsSelectors.selectAgentSensorLimit(state, siteId);
  if (!usage || limit === undefined) return undefined;
  const { total: used, snmp, tcp, customDrivers } = usage;
  return { used, limit, kinds: { snmp, tcp, customDrivers }, isFull: used >= limit };
}
