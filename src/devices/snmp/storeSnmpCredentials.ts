/*
 * Lets other features store SNMP credentials on devices, as the default of a site, or both,
 * without the editor. The two exported functions turn their arguments into the same shape of
 * credentials and pass them to `store`, which decides what is saved and in which order. A loader
 * is shown meanwhile; it is hidden here just when saving fails, and the error goes on to the
 * caller.
 */
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { saveSiteDefault, saveSnmpCredentials } from './saveSnmpCredentials';
import { translate } from './snmp.texts';
import { type SnmpChanges, toDeviceCredentials, toSnmpForm } from './snmpCredentials';
import { AUTHENTICATION_PROTOCOL, ENCRYPTION_METHOD } from './snmpProtocols';

/** The protocols go by their numbers; 0 is none. */
export const storeSNMPv3Credential = (
  deviceIds: number[],
  user: string,
  authentication: number,
  password: string,
  encryption: number,
  encryptionKey: string,
  ...where: Where
): Promise<unknown> =>
  store(
    deviceIds,
    toDeviceCredentials({
      ...toSnmpForm(),
      version: '3',
      user,
      authentication: AUTHENTICATION_PROTOCOL[authentication] ?? '',
      password,
      encryptionType: ENCRYPTION_METHOD[encryption] ?? '',
      encryptionKey,
    }),
    ...where,
  );

/**
 * `version` is sent as given, so it needs its letter, as in 'V2'. An empty community is passed on
 * as an empty string, without the fallback to a stored one that `toDeviceCredentials` has.
 */
export const storeSnmpCommunityCredential = (
  deviceIds: number[],
  version: string,
  readCommunity: string,
  writeCommunity: string,
  ...where: Where
): Promise<unknown> =>
  store(
    deviceIds,
    {
      version,
      snmp_read_community: readCommunity.trim(),
      snmp_write_community: writeCommunity.trim(),
    },
    ...where,
  );

type Where = [isOnDevices: boolean, isDefault: boolean, siteId: number];

/** The loader stays for `handleDeviceCredentialsSaving`, which tells how the devices answer. */
async function store(
  deviceIds: number[],
  credentials: SnmpChanges,
  ...[isOnDevices, isDefault, siteId]: Where
): Promise<unknown> {
  const loader = inject('globalLoaderService');
  loader.showLoader(translate('SAVING'), false);
  try {
    // The default goes first here: if that fails, no device is touched. An empty list ends with
    // true.
    if (!isOnDevices) {
      await saveSiteDefault(siteId, credentials);
      return deviceIds.length === 0 || (await saveSnmpCredentials(deviceIds, credentials));
    }
    // Devices go first here, so credentials they refuse never become the default.
    const answer = await saveSnmpCredentials(deviceIds, credentials);
    if (!isDefault) return answer;
    // What a single device takes says nothing about the others of its site.
    if (deviceIds.length > 1) {
      // Not awaited: the devices are saved already, so a failure here is logged and the caller
      // still gets true.
      saveSiteDefault(siteId, credentials).catch((error) =>
        logFailure(translate('SNMP_CREDENTIAL_MANAGER.DEFAULT_NOT_SAVED'), error),
      );
    }
    return true;
  } catch (error) {
    loader.hideLoader();
    throw error;
  }
}
