import { ApiFailure, logFailure } from '@/api/failure';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { devicesWritten, takeInDevices } from '@/domain/devices/openSite/takeInDevices';
import { inject } from '@/platform/injector';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { agentSnmpDefaultCredentialsHandler } from '@/requests/sites/siteSettingHandlers';
import { type SnmpChanges, toSiteDefault, withoutKeys } from './snmpCredentials';

interface SnmpTarget {
  deviceIds: readonly number[];
  /** Devices of this site that have no credentials of their own are read with these too. */
  defaultOf?: number | undefined;
}

export async function saveSnmpCredentials(
  credentials: SnmpChanges,
  { deviceIds, defaultOf }: SnmpTarget,
): Promise<void> {
  if (defaultOf !== undefined) {
    const { setSnmpDefaultCredentials } = agentSnmpDefaultCredentialsHandler;
    await setSnmpDefaultCredentials(defaultOf, toSiteDefault(credentials));
    inject('agentService').getAgent(defaultOf)?.setDefaultSnmpCredentials(withoutKeys(credentials));
  }
  if (deviceIds.length > 0) await saveOnDevices(credentials, deviceIds);
}

/** Fails when any of the devices has refused, with their reason. */
async function saveOnDevices(snmp_authentication: SnmpChanges, ids: readonly number[]) {
  const { data } = await graphqlHandler.editDeviceInfo([...ids], { snmp_authentication });
  // Whole lists that are on their way still tell the old ones.
  devicesWritten(ids.map((id) => ({ id })));
  await readAgain(ids).catch((error) => logFailure('The new credentials were not read', error));

  const { errors } = data.update_devices;
  const [first] = errors;
  if (!first) return;
  const refused = errors.flatMap(({ device_id, device_ids }) => device_ids ?? device_id ?? []);
  const names = refused.map((id) => inject('deviceService').getDevice(id)?.enriched_name ?? id);
  const error =
    ids.length === 1
      ? { code: first.reason, description: first.reason }
      : `${first.reason}: ${names.join(', ')}`;
  throw new ApiFailure('POST', '/graphql', 200, { error });
}

async function readAgain(ids: readonly number[]): Promise<void> {
  const asked = beforeAsking();
  const { data } = await graphqlHandler.getDeviceSNMPAuthenticationInformation([...ids]);
  takeInDevices(data.devices.data, { asked, isPartial: true });
}
