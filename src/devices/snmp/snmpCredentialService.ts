import { logFailure } from '@/api/failure';
import { neededScript } from '@/components/neededScript';
import type { Device } from '@/domain/devices/Device';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import {
  type SnmpStatus,
  snmpDeviceCredentialsValidationHandler,
} from '@/requests/devices/deviceAccessHandlers';
import { saveSnmpCredentials } from './saveSnmpCredentials';
import { translate } from './snmp.texts';
import { getSnmpInfoFromEntity, type SnmpChanges } from './snmpCredentials';
import { tellSnmpOutcome } from './tellSnmpOutcome';

declare module '@/platform/injector' {
  interface Services {
    SNMPCredentialService: typeof snmpCredentialService;
  }
}

/** How the device answers the agent now; undefined where nobody can tell. */
type Outcome = Pick<SnmpStatus, 'status'> | undefined;

export const snmpCredentialService = {
  getSnmpInfoFromEntity,

  /** Settles once new credentials were saved and tried, without a result when nothing was changed. */
  async editSnmpCommunity(device: Device): Promise<Outcome> {
    const { SnmpEditor } = await neededScript(() => import('./SnmpEditor'));
    const { id, agent_id, enriched_name: name, snmp_authentication } = device;
    const isSaved = await openLayer(SnmpEditor, {
      devices: [{ id, agent_id, name, snmp_authentication: structuredClone(snmp_authentication) }],
      onSave: (credentials: SnmpChanges) => saveSnmpCredentials(id, credentials),
    }).closed;
    return isSaved ? snmpCredentialService.handleDeviceCredentialsSaving(device) : undefined;
  },

  async handleDeviceCredentialsSaving(device: Device): Promise<Outcome> {
    const told = await askAgent(device);
    if (!told) return undefined;
    if (await tellSnmpOutcome(told)) return snmpCredentialService.editSnmpCommunity(device);
    return { status: told.status };
  },
};

/** Older agents can't look by themselves, and one that is offline can't look at all. */
async function askAgent(device: Device): Promise<SnmpStatus | undefined> {
  const loader = inject('globalLoaderService');
  loader.showLoader(translate('SAVING'), false);
  try {
    await device.refresh(true);
    const site = device.getAgent();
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
