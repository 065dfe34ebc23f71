import type { ServiceManifest } from '@/platform/serviceManifest';
import { snmpTexts } from './snmp.texts';
import { snmpCredentialService } from './snmpCredentialService';

export const manifest: ServiceManifest = {
  services: { SNMPCredentialService: () => snmpCredentialService },
  texts: [snmpTexts],
};
