/*
 * Opens a popup for the name of a backup and stores what is submitted. On submit the stored name
 * is read afresh and compared, then the new one is sent, and last the history held for the session
 * is changed to match. The timestamp identifies the backup throughout, be it the current one or a
 * past one.
 */
import { DeletedMeanwhile } from '@/api/meanwhile';
import { savedAnyway } from '@/api/savedAnyway';
import { changeAnswer } from '@/api/sessionAnswers';
import { openLayer } from '@/kit/layers/openLayer';
import {
  type ConfigurationBackup,
  configurationHistory,
  configurationHistoryHandler,
  configurationHistoryLabelHandler,
} from '@/requests/devices/configurationHandlers';
import type { BackedUpDevice } from './backedUpDevice';
import { translate } from './backups.texts';
import { NamePopup } from './NamePopup';

export function renameBackup(
  { siteId, deviceId }: BackedUpDevice,
  { timestamp, label }: ConfigurationBackup,
): void {
  const history = configurationHistory(siteId, deviceId);
  // Asks the handler instead of the held history, both before the write and to check on it. A
  // missing label reads as an empty string, just as the popup starts with one.
  async function readName(): Promise<string> {
    const { getConfigurationHistory } = configurationHistoryHandler;
    const { current, past } = await getConfigurationHistory(siteId, deviceId);
    const stored = [current, ...past].find((backup) => backup?.timestamp === timestamp);
    if (!stored) throw new DeletedMeanwhile(`There is no backup of ${timestamp} any more`);
    return stored.label ?? '';
  }
  openLayer(NamePopup, {
    name: label ?? '',
    submitText: translate('KIT.SAVE'),
    failed: 'DEVICE.DETAILS.CONFIGURATION_MANAGER.NOT_RENAMED',
    renews: [history],
    async onSubmit(name: string, compare) {
      // Has to come before the write, after which the stored name would be the new one.
      compare(await readName());
      await savedAnyway(
        configurationHistoryLabelHandler.updateLabel(siteId, deviceId, timestamp, name),
        async () => (await readName()) === name,
      );
      const renamed = (backup: ConfigurationBackup) =>
        backup.timestamp === timestamp ? { ...backup, label: name } : backup;
      // Without a current configuration the undefined is kept.
      changeAnswer(history, ({ current, past }) => ({
        current: current && renamed(current),
        past: past.map(renamed),
      }));
    },
  });
}
