/*
 * Counts a site's sensors, then writes the figures onto the live site and its live devices. The
 * count starts first and may run while the caller is still loading devices; nothing is written
 * until both have settled. A failed count ends as undefined and leaves the live objects untouched.
 */
import { store } from '@/domain/core/store';
import { updateSensorsConsumption } from '@/domain/devices/sensors/updateSensorsConsumption';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';

/**
 * Brings the sensor counts of a site and of its devices up to date. A failed count is no failure of
 * whatever was being done; the figures stay as they were.
 */
export async function updateAgentAndDevicesVigilsConsumption(
  siteId: number,
  devicesAreThere?: Promise<unknown>,
): Promise<void> {
  const limitOf = () => agentsSelectors.selectAgentSensorLimit(store.getState(), siteId);
  // Read before the count is dispatched: a limit known by then wins, and one read afterwards only
  // fills a gap.
  const limitBefore = limitOf();
  const { signal } = sessionLifetime;
  const consumption = await store.dispatch(updateSensorsConsumption(siteId)).catch((error) => {
    if (signal.aborted) return undefined;
    console.error(
      `updateAgentAndDevicesVigilsConsumption: Error while dispatching agentAsyncThunk.updateSensorsConsumption         for Agent ${siteId}`,
    );
    console.error(error);
    return undefined;
  });
  await devicesAreThere;
  const site = inject('agentService').getAgent(siteId);
  if (!consumption || !site) return;

  const usages = new Map(consumption.devices.map(({ id, sensorsUsage }) => [id, sensorsUsage]));
  const devices = inject('deviceService').data.devices.filter(
    ({ agent_id }) => agent_id === siteId,
  );
  const counted = devices.map((device) => {
    // A device missing from the count gets zeros. With tcp 2 and snmp 1 the entry becomes
    // snmp_count '1', tcp_count 2, value '3'.
    const { tcp = 0, snmp = 0 } = usages.get(device.id) ?? {};
    device.setVigilsCount(tcp, snmp);
    return [device.id, { snmp_count: `${snmp}`, tcp_count: tcp, value: `${snmp + tcp}` }];
  });
  site.setVigilCount({
    count: consumption.tcpCount + consumption.snmpCount,
    limit: limitBefore ?? limitOf(),
    devices: Object.fromEntries(counted),
  });
}
