import { tellOutcome } from '@/api/writeAll';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import type { DeviceChanges } from '@/requests/devices/deviceRecord';
import { type EditError, graphqlHandler } from '@/requests/search/graphqlHandler';
import { onDevicesUpdate } from '../selection/deviceEdits';
import { translate } from './bulk.texts';

interface DeviceEdit {
  /** As the service takes it. */
  input: Readonly<Record<string, unknown>>;
  /** What the devices are afterwards. */
  change: DeviceChanges;
  /** How the edit is called when it is counted. */
  device_property?: string;
  device_setting?: string;
}

/** Changes many devices at once, and names those that have refused. Resolves with the others. */
export async function editDevices(
  ids: readonly number[],
  { input, change, device_property, device_setting }: DeviceEdit,
): Promise<number[]> {
  const tell = (result: 'Success' | 'Partial Success' | 'Error') =>
    track(device_property ? 'MANAGE_SET_DEVICE_PROPERTIES' : 'MANAGE_SET_DEVICE_SETTINGS', {
      selected_count: ids.length,
      result,
      device_property,
      device_setting,
      page: inject('router').globals.current.name,
    });
  const { data } = await graphqlHandler.editDeviceInfo([...ids], input).catch((error) => {
    tell('Error');
    throw error;
  });
  const { errors } = data.update_devices;
  const refused = new Set(
    errors.flatMap(({ device_id, device_ids }) => device_ids ?? device_id ?? []),
  );
  const changed = ids.filter((id) => !refused.has(id));
  tell(refused.size === 0 ? 'Success' : changed.length > 0 ? 'Partial Success' : 'Error');
  if (changed.length > 0) await onDevicesUpdate(changed, change);
  const bySites = errors.filter(({ agent_id }) => typeof agent_id === 'number');
  if (bySites.length > 0) nameSites(bySites, refused.size);
  else tellOutcome({ done: changed, failed: [...refused].map(refusalOf) }, 'EDIT_COLUMN.REFUSED');
  if (refused.size === 0)
    inject('globalLoaderService').showSuccess(
      translate('EDIT_COLUMN.CHANGED', { count: ids.length }),
    );
  return changed;
}

/** The service gives no reason for a single device. */
const refusalOf = (id: number) => ({
  item: id,
  name: inject('deviceService').getDevice(id)?.enriched_name ?? String(id),
  reason: '',
});

/** A site refuses for all of its devices: it is full of shared alerts, or too old for SNMP version 3. */
function nameSites(errors: readonly EditError[], count: number): void {
  const { getAgent } = inject('agentService');
  const isTooOld = errors.some(({ reason }) => reason === 'Agent does not support SNMPv3');
  void inject('tvxPopup').alert({
    forceOpening: true,
    type: 'negative',
    iconClass: 'notice2',
    title: translate('EDIT_COLUMN.REFUSED', { count }),
    subTitle: [
      translate(isTooOld ? 'MANAGE.NOT_SUPPORT_SNMPv3' : 'MANAGE.AGENTS_MAX_SHARED_ALERTS'),
      ...errors.map(({ agent_id = 0 }) => getAgent(agent_id)?.display_name ?? agent_id),
    ].join('\n'),
  });
}
