/*
 * Deletes one backup of a device once the user has confirmed it, and takes it out of the history
 * held for the session. Question, request and change of the history run in this order, and a no or
 * a failure stops what would follow. sendWithLoader gets the texts for progress, success and
 * failure, along with the history to renew.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { changeAnswer } from '@/api/sessionAnswers';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import {
  type ConfigurationBackup,
  configurationHistory,
  configurationHistoryHandler,
} from '@/requests/devices/configurationHandlers';
import { sendWithLoader } from '../actions/sendWithLoader';
import { type BackedUpDevice, exactTimeOf, nameOf } from './backedUpDevice';
import { translate } from './backups.texts';

/** Asks first: nobody can bring it back. */
export async function deleteBackup(
  device: BackedUpDevice,
  backup: ConfigurationBackup,
): Promise<void> {
  const { siteId, deviceId } = device;
  const { timestamp } = backup;
  // The question gives the exact time beside the name, which tells apart backups that are named
  // alike.
  const isSure = await tvxPopup.confirm({
    type: 'negative',
    iconClass: 'delete',
    title: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETE_CONFIGURATION_POPUP.TITLE'),
    subTitle: (
      <span data-testid="delete-configuration-popup">
        {translate(
          'DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETE_CONFIGURATION_POPUP.SUBTITLE_PART_1',
        )}
        <br />
        <b>{nameOf(backup)}</b> <b>({exactTimeOf(backup, device)})</b>{' '}
        {translate(
          'DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETE_CONFIGURATION_POPUP.SUBTITLE_PART_2',
        )}
        <br />
        <b>
          {translate(
            'DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETE_CONFIGURATION_POPUP.SUBTITLE_PART_3',
          )}
        </b>
      </span>
    ),
    okText: translate('DELETE'),
    okType: 'tvx-destructive',
  });
  // Whatever isn't a clear yes ends here, before anything is sent.
  if (!isSure) return;

  const history = configurationHistory(siteId, deviceId);
  await sendWithLoader(
    async () => {
      // Awaited before the history changes: if this throws, the backup stays in the list.
      await goneAnyway(
        configurationHistoryHandler.deleteConfiguration(siteId, deviceId, timestamp),
      );
      // Builds a new list instead of altering the held one, and passes `current` on as it is.
      changeAnswer(history, ({ current, past }) => ({
        current,
        past: past.filter((one) => one.timestamp !== timestamp),
      }));
    },
    {
      loading: 'DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETING_CONFIGURATION',
      done: 'DEVICE.DETAILS.CONFIGURATION_MANAGER.CONFIGURATION_DELETED',
      failed: 'DEVICE.DETAILS.CONFIGURATION_MANAGER.NOT_DELETED',
      renews: [history],
    },
  );
}
