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

/** Fails when a device has refused, with its reason. Resolves with what the service has answered. */
export async function saveSnmpCredentials(
  ids: number[],
  snmp_authentication: SnmpChanges,
): Promise<object> {
  const answer = await graphqlHandler.editDeviceInfo(ids, { snmp_authentication });
  // Whole lists that are on their way still tell the old ones.
  devicesWritten(ids.map((id) => ({ id })));
  await readAgain(ids).catch((error) => logFailure('The new credentials were not read', error));

  const [refusal] = answer.data.update_devices.errors;
  if (!refusal) return answer;
  const error = { code: refusal.reason, description: refusal.reason };
  throw new ApiFailure('POST', '/graphql', 200, { error });
}

async function readAgain(ids: number[]): Promise<void> {
  const asked = beforeAsking();
  const { data } = await graphqlHandler.getDeviceSNMPAuthenticationInformation(ids);
  takeInDevices(data.devices.data, { asked, isPartial: true });
}
