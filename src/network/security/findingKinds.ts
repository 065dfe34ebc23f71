/*
 * Lists the kinds of the security screen in their order, each with its label and icon. The bare
 * import brings in the label keys used here.
 */
import './security.labels.texts';
import type { IconName } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import type { FindingKind } from './findings';

/**
 * New devices are no finding of a scan, so sortFindings has no group for them.
 */
export type SecurityKind = FindingKind | 'device_discovery';

interface KindLook {
  kind: SecurityKind;
  label: TextKey;
  icon: IconName;
}

/** From top to bottom; each is a state below `app.agent.security`. */
export const securityKinds: readonly KindLook[] = [
  { kind: 'open_ports', label: 'SECURITY.OPEN_PORTS', icon: 'open-port' },
  { kind: 'default_passwords', label: 'SECURITY.PASSWORDS', icon: 'default-password' },
  { kind: 'upnp', label: 'SECURITY.UPNP', icon: 'upnp' },
  { kind: 'device_discovery', label: 'SECURITY.NEW_DEVICES', icon: 'new-devices' },
];
