/*
 * Puts the questions that come before a restore and turns the answer of each popup into a boolean.
 * isSureToRestore takes its title and button from the configuration type, and its body from the
 * name of the backup and the notes for the vendor. isSureWithoutWayBack stands apart from it, with
 * fixed texts and a link to the guide. Nothing is sent to the device here, so the caller has to
 * wait for the answer and act on it.
 */
import { tvxPopup } from '@/kit/layers/tvxPopup';
import type {
  ConfigurationBackup,
  ConfigurationType,
} from '@/requests/devices/configurationHandlers';
import { type BackedUpDevice, timeOf } from './backedUpDevice';
import { translate } from './backups.texts';
import { guideLink } from './guideLink';
import './restoreQuestion.css';

type NoteKey =
  | 'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.MESSAGE'
  | 'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.MISSING_FAIL_SAFE';

/** What the maker of a device makes of a configuration with which nobody reaches it any more. */
export function makerNotes(vendor: string): NoteKey[] {
  // A case-sensitive search for the full name with its punctuation: a shortened spelling of the
  // vendor does not match and gets the ordinary MESSAGE note.
  const isAlwaysUnsafe = vendor.includes('WatchGuard Technologies, Inc.');
  const notes: NoteKey[] = [];
  if (!isAlwaysUnsafe) notes.push('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.MESSAGE');
  // The list holds one or two notes and is never empty: the first vendor gets MISSING_FAIL_SAFE
  // alone, the second gets MESSAGE and then MISSING_FAIL_SAFE, others get MESSAGE alone.
  // isSureToRestore derives hasFailSafe from the length, so another note here would also change
  // that text parameter.
  if (isAlwaysUnsafe || vendor.includes('Luxul')) {
    notes.push('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.MISSING_FAIL_SAFE');
  }
  return notes;
}

/**
 * Spread into the options of the popup, so the keys have to be named as tvxPopup.confirm expects
 * them.
 */
const words = (type: ConfigurationType | undefined) => {
  if (type === 'STARTUP') {
    return {
      title: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.STARTUP.TITLE'),
      okText: translate('APPLY_NOW'),
    };
  }
  if (type === 'RUNNING') {
    return {
      title: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.RUNNING.TITLE'),
      okText: translate('SAVE_NOW'),
    };
  }
  // Reached without a type, when a backup from the list is restored as it is.
  return {
    title: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.TITLE'),
    okText: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.OK_BUTTON'),
  };
};

/** Whether somebody really wants the device to go by a backup from now on. */
export async function isSureToRestore(
  device: BackedUpDevice,
  backup: ConfigurationBackup,
  type: ConfigurationType | undefined,
): Promise<boolean> {
  // Notes are left out only if both hold: a type is given and the device is a former one. A former
  // device without a type still gets them.
  const notes = type && device.isFormer ? [] : makerNotes(device.vendor);
  // Appears only without a type: in brackets after the label, or alone if the backup has no label.
  const time = timeOf(backup, device);
  const isSure = await tvxPopup.confirm({
    popupId: 'tvx-restore-config-confirm-popup',
    iconClass: 'restore',
    ...words(type),
    contentTemplate: (
      <div data-testid="restore-configuration-popup" className="tvx-restore-question">
        {!type && (
          <b data-testid="restore-config-name">
            {backup.label && `${backup.label} `}
            <span>{backup.label ? `(${time})` : time}</span>
          </b>
        )}
        {notes.map((note) => (
          <p key={note}>{translate(note, { type, hasFailSafe: notes.length === 1 })}</p>
        ))}
      </div>
    ),
  });
  // Anything but a plain true, such as undefined, counts as a no.
  return isSure === true;
}

/** For a device that can't go back by itself to what it had, should nobody reach it any more. */
export async function isSureWithoutWayBack(): Promise<boolean> {
  // Takes neither device nor backup, so the caller has to find out beforehand whether this
  // question applies.
  const isSure = await tvxPopup.confirm({
    popupId: 'tvx-autorollback-error-popup',
    iconClass: 'notice2',
    title: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.AUTOROLLBACK_ERROR.TITLE'),
    subTitle: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.AUTOROLLBACK_ERROR.MESSAGE'),
    okText: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.AUTOROLLBACK_ERROR.OK_BUTTON'),
    userGuideLink: guideLink(),
  });
  return isSure === true;
}
