import type { Device } from '@/domain/devices/Device';
import { hasNewBackups } from '@/domain/people/userRights';
import { formatInTimezone } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { isFoundIn } from '@/platform/pastedText';
import type { Right } from '@/platform/right';
import type { ConfigurationBackup } from '@/requests/devices/configurationHandlers';
import { canBackUp, canRestore, isReadOnly, PURPOSE } from './backupRights';
import { translate } from './backups.texts';

/** What the backups of a device depend on, as values that windows and questions take along. */
export interface BackedUpDevice {
  siteId: number;
  deviceId: number;
  name: string;
  siteName: string;
  vendor: string;
  isLocked: boolean;
  isReadOnly: boolean;
  /** The user with whom it was unlocked may not even read its configuration. */
  isUnreadable: boolean;
  canBackUp: Right;
  canRestore: Right;
  /** The account has the former habits: times on the person's own clock, for one. */
  isFormer: boolean;
  zone: string | undefined;
}

export function toBackedUpDevice(device: Device): BackedUpDevice {
  const isFormer = !hasNewBackups(inject('userService').getUser());
  const site = device.getAgent();
  return {
    siteId: device.agent_id,
    deviceId: device.id,
    name: device.enriched_name,
    siteName: site?.display_name ?? '',
    vendor: device.vendor ?? '',
    isLocked: device.isLocked(PURPOSE),
    isReadOnly: isReadOnly(device),
    isUnreadable: device.details?.configuration_management === 'INSUFFICIENT_PRIVILEGE',
    canBackUp: canBackUp(device),
    canRestore: canRestore(device),
    isFormer,
    zone: isFormer ? undefined : site?.timezone,
  };
}

/** As it is now: a window may have stood open for a while. */
export function askedAgain(device: BackedUpDevice): BackedUpDevice {
  const present = inject('deviceService').getDevice(device.deviceId);
  return present && !device.isFormer ? toBackedUpDevice(present) : device;
}

export const nameOf = ({ label }: Pick<ConfigurationBackup, 'label'>): string =>
  label || translate('BACKUP');

export const timeOf = ({ timestamp }: ConfigurationBackup, { zone }: BackedUpDevice): string =>
  formatInTimezone(timestamp, zone);

/** Most have no name: there the time tells which one is meant. */
export const tellingNameOf = (backup: ConfigurationBackup, device: BackedUpDevice): string =>
  backup.label || `${nameOf(backup)}, ${timeOf(backup, device)}`;

/** Where somebody tells apart backups of the same minute, the time stands as the service wrote it. */
export const exactTimeOf = (backup: ConfigurationBackup, device: BackedUpDevice): string =>
  device.isFormer ? timeOf(backup, device) : backup.timestamp;

export const isMisaligned = ({ running_md5, startup_md5 }: ConfigurationBackup): boolean =>
  Boolean(running_md5 && startup_md5) && running_md5 !== startup_md5;

/** Those whose name or time has the text in it, as `timeText` writes the time. */
export function findBackups(
  backups: readonly ConfigurationBackup[],
  searched: string,
  timeText: (backup: ConfigurationBackup) => string,
): readonly ConfigurationBackup[] {
  return backups.filter(
    (backup) => isFoundIn(timeText(backup), searched) || isFoundIn(backup.label, searched),
  );
}
