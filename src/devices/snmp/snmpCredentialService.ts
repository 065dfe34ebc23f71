import { logFailure } from '@/api/failure';
import { neededScript } from '@/components/neededScript';
import type { Device } from '@/domain/devices/Device';
import type { Agent } from '@/domain/sites/Agent';
import { fetchScript } from '@/kit/fetchScript';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import {
  type SnmpStatus,
  snmpDeviceCredentialsValidationHandler,
} from '@/requests/devices/deviceAccessHandlers';
import { isValidSnmpForm } from './isValidSnmpForm';
import { saveSnmpCredentials } from './saveSnmpCredentials';
import { translate } from './snmp.texts';
import { getSnmpInfoFromEntity, type SnmpChanges } from './snmpCredentials';
import { tellSnmpOutcome } from './tellSnmpOutcome';

declare module '@/platform/injector' {
  interface Services {
    SNMPCredentialService: typeof snmpCredentialService;
  }
}

type Storing = typeof import('./storeSnmpCredentials');

/** How the device answers the agent now; undefined where nobody can tell. */
type Outcome = Pick<SnmpStatus, 'status'> | undefined;

export const snmpCredentialService = {
  getSnmpInfoFromEntity,
  _isValidSNMPForm: isValidSnmpForm,

  async storeSNMPv3Credential(...credentials: Parameters<Storing['storeSNMPv3Credential']>) {
    return (await fetchScript(() => import('./storeSnmpCredentials'))).storeSNMPv3Credential(
      ...credentials,
    );
  },
  async storeSnmpCommunityCredential(
    ...credentials: Parameters<Storing['storeSnmpCommunityCredential']>
  ) {
    return (await fetchScript(() => import('./storeSnmpCredentials'))).storeSnmpCommunityCredential(
      ...credentials,
    );
  },

  /**
   * Settles once new credentials were saved and tried, without a result when nothing was changed.
   * `hint` tells why they are asked for, `formerStatus` how the device answered to the last ones.
   */
  async editSnmpCommunity(device: Device, hint?: string, formerStatus?: string): Promise<Outcome> {
    const { SnmpEditor } = await neededScript(() => import('./SnmpEditor'));
    const { id, agent_id, enriched_name: name, snmp_authentication } = device;
    const isSaved = await openLayer(SnmpEditor, {
      devices: [{ id, agent_id, name, snmp_authentication: structuredClone(snmp_authentication) }],
      hint: formerStatus ? translate('SNMP_CREDENTIAL_MANAGER.REFUSED_BEFORE') : hint,
      onSave: (credentials: SnmpChanges) => saveSnmpCredentials([id], credentials),
    }).closed;
    if (!isSaved) return undefined;
    return snmpCredentialService.handleDeviceCredentialsSaving(device, device.getAgent(), hint);
  },

  /** `hint` goes to the editor again when the person wants to enter others. */
  async handleDeviceCredentialsSaving(
    device: Device,
    site = device.getAgent(),
    hint?: string,
  ): Promise<Outcome> {
    const told = await askAgent(device, site);
    if (!told) return undefined;
    const { status } = told;
    if (!(await tellSnmpOutcome(told))) return { status };
    return snmpCredentialService.editSnmpCommunity(device, hint, status);
  },
};

/** Older agents can't look by themselves, and one that is offline can't look at all. */
async function askAgent(device: Device, site: Agent | undefined): Promise<SnmpStatus | undefined> {
  const loader = inject('globalLoaderService');
  loader.showLoader(translate('SAVING'), false);
  try {
    await device.refresh(true);
    if (!site?.isOnline() || !site.capabilities?.includes('SNMP_STATUS_CHECK')) {
      loader.showSuccess(translate('SAVED'));
      return undefined;
    }
    const { validate } = snmpDeviceCredentialsValidationHandler;
    const told = await validate(device.agent_id, device.id);
    loader.hideLoader();
    return told;
  } catch (error) {
    logFailure('The SNMP credentials were not tried', error);
    loader.hideLoader();
    void inject('tvxPopup').error();
    return undefined;
  }
}
