import { changeAnswer } from '@/api/sessionAnswers';
import { openLayer } from '@/kit/layers/openLayer';
import {
  type ConfigurationBackup,
  configurationHistory,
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
  openLayer(NamePopup, {
    name: label ?? '',
    submitText: translate('KIT.SAVE'),
    failed: 'DEVICE.DETAILS.CONFIGURATION_MANAGER.NOT_RENAMED',
    renews: [history],
    async onSubmit(name: string) {
      await configurationHistoryLabelHandler.updateLabel(siteId, deviceId, timestamp, name);
      const renamed = (backup: ConfigurationBackup) =>
        backup.timestamp === timestamp ? { ...backup, label: name } : backup;
      changeAnswer(history, ({ current, past }) => ({
        current: current && renamed(current),
        past: past.map(renamed),
      }));
    },
  });
}
