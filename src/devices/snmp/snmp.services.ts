/*
 * Registers the SNMP credential service under its name, behind a function that returns it.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { snmpCredentialService } from './snmpCredentialService';

export const manifest: ServiceManifest = {
  services: { SNMPCredentialService: () => snmpCredentialService },
};
