import { answerMemory } from '@/api/answerMemory';
import { question } from '@/api/question';
import { versionedClient } from '@/api/sessionClient';
import type { Kinds } from '@/api/soundFields';
import { soundRecords } from '@/api/soundRecords';
import { userAddress } from '@/api/userAddress';
import { at, deviceResource } from './deviceResource';

const backups = deviceResource('/configuration-history', {
  history: { method: 'GET', transform: toHistory },
});
const backup = deviceResource('/configuration-history/:timestamp', {
  read: { method: 'GET', isSecret: true },
});
const label = deviceResource('/configuration-history/:timestamp/label');

/** A configuration that the service has kept of a device. It is known by the moment of its backup. */
export interface ConfigurationBackup {
  timestamp: string;
  /** Empty for most of those that the service takes by itself. */
  label?: string;
  /** Equal digests, equal texts. */
  running_md5?: string | null;
  startup_md5?: string | null;
  /** When the device was last looked at for changes; in UTC. */
  last_update?: string | null;
}

/** They hold passwords of the network: never into a log, an address or a storage. */
export interface ConfigurationTexts {
  /** What the device goes by. */
  running?: string | null;
  /** What it begins with after a restart. */
  startup?: string | null;
}

export interface BackupHistory {
  /** What the device has now; missing where nothing was backed up yet. */
  current: ConfigurationBackup | undefined;
  /** The latest first. */
  past: readonly ConfigurationBackup[];
}

type Place = [siteId: number, deviceId: number, timestamp: string];
type Backup = ConfigurationBackup & ConfigurationTexts;

const backupKinds: Kinds<ConfigurationBackup> = {
  running_md5: 'text',
  startup_md5: 'text',
  last_update: 'time',
};

/** The list comes latest first; a broken first record must not make an old configuration the current one. */
function toHistory(answer: string): BackupHistory {
  const all: unknown = JSON.parse(answer);
  if (!Array.isArray(all)) throw new Error('The backups are no list');
  const sound = (records: ConfigurationBackup[]) =>
    soundRecords(records, 'The list of backups', ['timestamp'], backupKinds).map((backup) => ({
      ...backup,
      timestamp: String(backup.timestamp),
      label: String(backup.label ?? ''),
    }));
  return { current: sound(all.slice(0, 1))[0], past: sound(all.slice(1)) };
}

const known = answerMemory<Backup>();
const keyOf = (...place: Place) => place.join(' ');

export const configurationHistoryHandler = {
  getConfigurationHistory: (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    backups.history<BackupHistory>(at(siteId, deviceId), undefined, lifetime),
  /** With its texts, which no longer change: it is read once. */
  getConfiguration: (...place: Place): Promise<Backup> => {
    const [siteId, deviceId, timestamp] = place;
    return known.recall(keyOf(...place), () =>
      backup.read<Backup>({ ...at(siteId, deviceId), timestamp }),
    );
  },
  async deleteConfiguration(siteId: number, deviceId: number, timestamp: string): Promise<void> {
    await backup.delete({ ...at(siteId, deviceId), timestamp });
    configurationHistoryHandler.clearCacheElement(timestamp);
  },
  /** Forgets what was read for this time, of all devices. */
  clearCacheElement: (timestamp: string) => known.forget((key) => key.endsWith(` ${timestamp}`)),
  /** The payload is a file in Base64. */
  uploadConfiguration: (siteId: number, deviceId: number, payload: string, name: string) =>
    backups.post(at(siteId, deviceId), { payload, label: name }),
};

export const configurationHistory = question(
  'configurationHistory',
  (lifetime, siteId: number, deviceId: number) =>
    configurationHistoryHandler.getConfigurationHistory(siteId, deviceId, lifetime),
);

export const configurationTexts = question(
  'configurationTexts',
  (_, ...place: Place): Promise<ConfigurationTexts> =>
    configurationHistoryHandler.getConfiguration(...place),
);

export const configurationHistoryLabelHandler = {
  async updateLabel(...[siteId, deviceId, timestamp, name]: [...Place, name: string]) {
    const text = new Blob([name], { type: 'text/plain' });
    const answer = await label.put({ ...at(siteId, deviceId), timestamp }, text);
    configurationHistoryHandler.clearCacheElement(timestamp);
    return answer;
  },
};

/** The running configuration is saved as the startup one, or the startup one is applied. */
export type ConfigurationType = 'RUNNING' | 'STARTUP';

interface Restoring {
  label?: string;
  /** Restores it even if the device can't go back by itself afterwards. */
  isForced?: boolean;
  type?: ConfigurationType | undefined;
}

const CONFIGURATION = 'agent/:agent_id/device/:device_id/configuration';

/** Orders to the device: sent once, whatever becomes of the answer, and for as long as it takes. */
export const configurationHandler = {
  /** The service makes a backup now. */
  forceConfiguration: (siteId: number, deviceId: number, name: string) =>
    versionedClient.get(userAddress(CONFIGURATION, { ...at(siteId, deviceId), label: name })),
  /** Resolves with the commands that the device refused. */
  async restoreConfiguration(
    siteId: number,
    deviceId: number,
    timestamp: string,
    { label: name, isForced, type }: Restoring = {},
  ): Promise<string[]> {
    const { data } = await versionedClient.post<{ command_with_error?: unknown } | null>(
      userAddress(`${CONFIGURATION}/:timestamp`, { ...at(siteId, deviceId), timestamp }),
      {
        label: name,
        ...(isForced && { force_unsafe: true }),
        ...(type && { configuration_type: type }),
      },
    );
    const refused = data?.command_with_error;
    return Array.isArray(refused) ? refused.filter((command) => typeof command === 'string') : [];
  },
};
