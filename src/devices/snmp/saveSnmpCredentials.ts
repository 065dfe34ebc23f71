import { ApiFailure, logFailure } from '@/api/failure';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { devicesWritten, takeInDevices } from '@/domain/devices/openSite/takeInDevices';
import { inject } from '@/platform/injector';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { agentSnmpDefaultCredentialsHandler } from '@/requests/sites/siteSettingHandlers';
import { type SnmpChanges, toSiteDefault, withoutKeys } from './snmpCredentials';

/** Devices of the site that have no credentials of their own are read with these from now on. */
export async function saveSiteDefault(siteId: number, credentials: SnmpChanges): Promise<void> {
  const { setSnmpDefaultCredentials } = agentSnmpDefaultCredentialsHandler;
  await setSnmpDefaultCredentials(siteId, toSiteDefault(credentials));
  inject('agentService').getAgent(siteId)?.setDefaultSnmpCredentials(withoutKeys(credentials));
}

/** Fails when the device has refused, with its reason. */
export async function saveSnmpCredentials(
  id: number,
  snmp_authentication: SnmpChanges,
): Promise<void> {
  const { data } = await graphqlHandler.editDeviceInfo([id], { snmp_authentication });
  // Whole lists that are on their way still tell the old ones.
  devicesWritten([{ id }]);
  await readAgain(id).catch((error) => logFailure('The new credentials were not read', error));

  const [refusal] = data.update_devices.errors;
  if (!refusal) return;
  const error = { code: refusal.reason, description: refusal.reason };
  throw new ApiFailure('POST', '/graphql', 200, { error });
}

async function readAgain(id: number): Promise<void> {
  const asked = beforeAsking();
  const { data } = await graphqlHandler.getDeviceSNMPAuthenticationInformation([id]);
  takeInDevices(data.devices.data, { asked, isPartial: true });
}
