import { answerMemory } from '@/api/answerMemory';
import { at, deviceResource } from './deviceResource';

const current = deviceResource('/configuration', {
  // It is no question, so any answer will do.
  save: { method: 'GET', transform: () => ({}) },
});
const restored = deviceResource('/configuration/:timestamp');
const backups = deviceResource('/configuration-history');
const backup = deviceResource('/configuration-history/:timestamp');
const label = deviceResource('/configuration-history/:timestamp/label');

/** A configuration that the service has kept of a device. It is known by the moment of its backup. */
export interface ConfigurationBackup {
  timestamp: string;
  label?: string | null;
}

type Place = [siteId: number, deviceId: number, timestamp: string];

const known = answerMemory<ConfigurationBackup>();
const keyOf = (...place: Place) => place.join(' ');

export const configurationHistoryHandler = {
  getConfigurationHistory: (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    backups.query<ConfigurationBackup[]>(at(siteId, deviceId), undefined, lifetime),
  /** With its content, which no longer changes: it is read once. */
  getConfiguration: (...place: Place) => {
    const [siteId, deviceId, timestamp] = place;
    return known.recall(keyOf(...place), () =>
      backup.get<ConfigurationBackup>({ ...at(siteId, deviceId), timestamp }),
    );
  },
  async deleteConfiguration(siteId: number, deviceId: number, timestamp: string): Promise<void> {
    await backup.delete({ ...at(siteId, deviceId), timestamp });
    configurationHistoryHandler.clearCacheElement(timestamp);
  },
  /** Of all devices. */
  clearCacheElement: (timestamp: string) => known.forget((key) => key.endsWith(` ${timestamp}`)),
  /** The payload is a file in Base64. */
  uploadConfiguration: (siteId: number, deviceId: number, payload: string, name: string) =>
    backups.post(at(siteId, deviceId), { payload, label: name }),
};

export const configurationHistoryLabelHandler = {
  async updateLabel(...[siteId, deviceId, timestamp, name]: [...Place, name: string]) {
    const text = new Blob([name], { type: 'text/plain' });
    const answer = await label.put({ ...at(siteId, deviceId), timestamp }, text);
    configurationHistoryHandler.clearCacheElement(timestamp);
    return answer;
  },
};

interface Restoring {
  label?: string;
  /** Also when the device may not take all of it. */
  isForced?: boolean;
  type?: string;
}

export const configurationHandler = {
  /** The service makes a backup now. */
  forceConfiguration: (siteId: number, deviceId: number, name: string) =>
    current.save({ ...at(siteId, deviceId), label: name }),
  restoreConfiguration: (
    siteId: number,
    deviceId: number,
    timestamp: string,
    { label: name, isForced, type }: Restoring = {},
  ) =>
    restored.post(
      { ...at(siteId, deviceId), timestamp },
      {
        label: name,
        ...(isForced && { force_unsafe: true }),
        ...(type && { configuration_type: type }),
      },
    ),
};
