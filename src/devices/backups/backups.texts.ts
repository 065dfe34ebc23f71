/*
 * Holds the English texts of the backups, and makes their keys known to the types of the whole
 * app. Most texts are plain strings, some with places in double braces that the caller's values
 * fill; two are functions, since their wording depends on those values. The other modules of the
 * backups get translate from here and name a text by its key. Some modules import this one for no
 * name at all, just to have the keys and texts there.
 */
import { figure } from '@/platform/figures';
import { withTexts } from '@/platform/texts';

/**
 * Derived from the object itself, so a new text is known to the types as soon as it is added
 * below, with no second list to keep in step. The object may come later in the file, because a
 * type isn't evaluated when the module runs.
 */
type BackupTexts = typeof backupTexts;
/**
 * Merges the keys into the Texts interface of the platform, so that code there and elsewhere can
 * check a key without importing from the backups. This exists for the type checker alone and
 * leaves nothing behind at run time. Renaming a key below therefore shows up as a type error
 * wherever the old one is still used as a typed key.
 */
declare module '@/platform/texts' {
  // It has to be an interface, since TypeScript merges interfaces of the same name but not type
  // aliases. The body stays empty because the members come in through extends.
  interface Texts extends BackupTexts {}
}

/**
 * Words the number of commands that a device refused. RefusedCommands passes its list as errors,
 * and translate hands that to the text function of the partial restore, which calls this. A list
 * of two commands gives "The device refused 2 commands." The parameter is unknown because text
 * functions get their values as a record without types, so the check is made here.
 */
const refusedCommands = (errors: unknown): string => {
  // Whatever isn't a list counts as 0. Without this check, a call that leaves out errors would
  // fail on reading the length of undefined instead of giving a sentence.
  const number = Array.isArray(errors) ? errors.length : 0;
  // Covers an empty list and a missing one. It avoids "refused 0 commands", which would contradict
  // a restore that is reported as partial.
  if (number === 0) return 'Some commands had no effect.';
  // One command needs the singular, so it has its own sentence with the number written out in it.
  // Larger numbers go through figure, which does the writing of the number.
  return number === 1
    ? 'The device refused 1 command.'
    : `The device refused ${figure(number)} commands.`;
};

/**
 * A name in double braces has to match the one that the caller passes: with time as 6, the text
 * reads "Backed up every 6 hours." The keys are used as values too, as in backupRights, which
 * returns one as the reason why something can't be done, so a key that is renamed here has to be
 * renamed there. Texts for backing up and for restoring have separate keys even where they say the
 * same, so one can be changed without the other. The parts of the delete question form one
 * sentence and a second one, and have to be changed together.
 */
export const backupTexts = {
  'DEVICE.DETAILS.CONFIGURATION': 'Configuration',
  BACKUP: 'Backup',
  BACKUP_NOW: 'Back up now',
  VIEW: 'View',
  RESTORE: 'Restore',
  DELETE: 'Delete',
  APPLY_NOW: 'Apply now',
  SAVE_NOW: 'Save now',
  FEATURE_NOT_AVAILABLE_IN_DEMO_MODE: 'In your own network this works on your devices.',

  'DEVICE.DETAILS.CONFIGURATION_MANAGER.TITLE': 'Configuration backups',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.AUTOMATIC_BACKUP_EVERY_N_HOURS':
    'Backed up every {{time}} hours.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.LAST_CHECK': 'Last automatic check {{time}}.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.LOCKED_SINCE':
    'The device refuses the password, so no backups are added. Those it has stay.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.CURRENTLY_RUNNING': 'Current',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.NOTHING_YET': 'Nothing is backed up yet',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.CURRENT_UNKNOWN': "The latest backup can't be shown",
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.FIRST_BACKUP_RUNS': 'The first backup is being taken',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.MISALIGNMENT':
    'The running configuration is not saved on the device',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.MISALIGNMENT_HINT':
    'After a restart the device falls back to its startup configuration.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.CONFIGURATION_MISALIGNMENT': 'Compare and fix',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PAST_CONFIGURATIONS': 'Past configurations',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.NO_PAST_CONFIGURATIONS': 'No past configurations yet',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.NO_CONFIGURATIONS_FOUND': 'No configuration matches',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.OLDER': 'Show older backups',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.SEARCH_CONFIGURATION': 'Search name or time',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.NOT_RENEWED':
    'The list could not be loaded again. This is how it was before.',

  'DEVICE.DETAILS.CONFIGURATION_MANAGER.NAME_THIS_CONFIGURATION': 'Name this configuration',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RENAME': 'Rename {{name}}',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.NAME': 'Name',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.NOT_RENAMED': 'The name was not changed',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.EMPTY_LABEL_ERROR':
    'A name is needed to find it again',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.MANUAL_BACKUP_NAME': 'Manual backup',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.FIRST_BACKUP_NAME':
    'First backup after unlocking',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.TITLE': "It can't be backed up now",
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.OFFLINE_AGENT_ERROR':
    'Its site is offline. Try again once it is back.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.OFFLINE_DEVICE_ERROR':
    'The device is offline. Try again once it is back.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKING_UP_CONFIGURATION': 'Backing up the configuration',

  'DEVICE.DETAILS.CONFIGURATION_MANAGER.UPLOAD_CONFIGURATION.ADD_A_CONFIGURATION':
    'Add a configuration file',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.UPLOAD_CONFIGURATION.DROP_CONFIGURATION': 'or drop it here',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.UPLOAD_CONFIGURATION.UPLOADED': 'Configuration added',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.UPLOAD_CONFIGURATION.ERROR_INVALID_FILE':
    'This file holds no configuration.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.UPLOAD_CONFIGURATION.ERROR_UPLOADING_FILE':
    'The file was not added',

  'DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETE_CONFIGURATION_POPUP.TITLE': 'Delete this backup?',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETE_CONFIGURATION_POPUP.SUBTITLE_PART_1': 'The backup',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETE_CONFIGURATION_POPUP.SUBTITLE_PART_2':
    'will be deleted.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETE_CONFIGURATION_POPUP.SUBTITLE_PART_3':
    'This can’t be undone.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETING_CONFIGURATION': 'Deleting the backup',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.CONFIGURATION_DELETED': 'Backup deleted',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.NOT_DELETED': 'The backup was not deleted',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.VIEW': 'View {{name}}',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE': 'Restore {{name}}',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.DOWNLOAD': 'Download {{name}}',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.DELETE': 'Delete {{name}}',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.CANT_DOWNLOAD': 'The configuration could not be saved',

  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.TITLE': 'Compare configurations',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.VIEW_TITLE': 'Configuration',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.RUNNING': 'Running configuration',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.STARTUP': 'Startup configuration',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.CHOOSE': 'Choose another',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.COMPARE': 'Compare with another',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.SAME': 'Both are the same',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.DELETED':
    'Somebody has deleted this backup in the meantime',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.EMPTY': 'This configuration is empty',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.TOO_LONG':
    'This configuration is too long to show here',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.TOO_DIFFERENT':
    'These two are too different to compare here',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.RESTORE': 'Restore \u201c{{name}}\u201d',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.SAVE_RUNNING': 'Save the running one',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.APPLY_STARTUP': 'Apply the startup one',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.SELECT_CONFIGURATION_BACKUP': 'Compare with',

  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_CONFIGURATION_ERROR_POPUP.TITLE':
    "It can't be restored now",
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_CONFIGURATION_ERROR_POPUP.OFFLINE_AGENT_ERROR':
    'The site of the device is offline. Try again once it is back.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_CONFIGURATION_ERROR_POPUP.OFFLINE_DEVICE_ERROR':
    'The device is offline. Try again once it is back.',
  'DEVICE.UNLOCK.READ_ONLY_BANNER_TEXT':
    'This device lets its configuration be read, but not changed: it is backed up, but nothing can be restored.',
  'DEVICE.UNLOCK.READ_ONLY_LEARN_MORE': 'Learn more',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.READ_ONLY.TITLE':
    'This configuration can only be read',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.READ_ONLY.MESSAGE':
    'The user with whom the device was unlocked may not change it.\nUnlock it with another user to restore a backup.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.TITLE': 'Restore this configuration?',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.STARTUP.TITLE':
    'Apply the startup configuration?',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.RUNNING.TITLE':
    'Save the running configuration?',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.MESSAGE': ({
    type,
    hasFailSafe,
  }: Record<string, unknown>) => {
    // This case is decided first, so hasFailSafe has no say in it: saving the running
    // configuration changes what the device starts with, not what it runs now. With type as
    // RUNNING and hasFailSafe true, the text still speaks of the restart. Other types, and a
    // missing one, go on to the texts below.
    if (type === 'RUNNING') return 'From then on the device begins with it after a restart.';
    // The promise that the device goes back by itself is made only when hasFailSafe is set. When
    // it is false or left out, just the first sentence remains, so a caller that forgets it
    // promises too little rather than too much. The warning for devices that can't go back is a
    // text of its own, under MISSING_FAIL_SAFE.
    return hasFailSafe
      ? 'The device takes it at once. If it can no longer be reached afterwards, it goes back to the present one by itself.'
      : 'The device takes it at once.';
  },
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.MISSING_FAIL_SAFE':
    "Devices of this maker can't go back by themselves. If it can no longer be reached afterwards, somebody has to go there.",
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.OK_BUTTON': 'Restore now',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.RESTORING':
    'The device takes the configuration',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.CONFIGURATION_RESTORED':
    'Configuration restored',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_OF': 'Restore of {{label}}',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORED_UNSEEN': 'The device took the configuration',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORED_UNSEEN_HINT':
    'Only the list of its backups could not be loaded, so nobody knows whether it took all of it.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.AUTOROLLBACK_ERROR.TITLE':
    "The device can't go back by itself",
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.AUTOROLLBACK_ERROR.MESSAGE':
    'So nothing was restored. If you restore it all the same and the device can no longer be reached, somebody has to go there.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.AUTOROLLBACK_ERROR.OK_BUTTON': 'Restore all the same',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PARTIAL_RESTORE_POPUP.TITLE': 'Only partly restored',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PARTIAL_RESTORE_POPUP.SUBTITLE': ({
    errors,
  }: Record<string, unknown>) => refusedCommands(errors),
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PARTIAL_RESTORE_POPUP.SHOW_ERRORS': 'Show errors',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PARTIAL_RESTORE_POPUP.VIEW_DIFF': 'View differences',

  'DEVICE.FORCE_BACKUP_FAILED.TITLE': 'The configuration was not backed up',
  'DEVICE.FORCE_BACKUP_FAILED.BAD_CREDENTIALS_POPUP':
    'The device refused the password. Unlock it with the new one.',
  'DEVICE.FORCE_BACKUP_FAILED.NO_SCP_POPUP':
    'The device lets nobody copy files over SCP. Switch it on there.',
  'DEVICE.FORCE_BACKUP_FAILED.INSUFFICIENT_PRIVILEGES_POPUP':
    'The user with whom it was unlocked may not read the configuration.',
  'DEVICE.FORCE_BACKUP_FAILED.UNABLE_RETRIEVE_CONFIG_POPUP':
    'The device did not hand over its configuration. Try again in a few minutes.',
  'DEVICE.RESTORE_CONFIG_FAILED.TITLE': 'The configuration was not restored',
  'DEVICE.RESTORE_CONFIG_FAILED.BAD_CREDENTIALS_POPUP':
    'The device refused the password. Unlock it with the new one.',
  'DEVICE.RESTORE_CONFIG_FAILED.NO_SCP_POPUP':
    'The device lets nobody copy files over SCP. Switch it on there.',
  'DEVICE.RESTORE_CONFIG_FAILED.INSUFFICIENT_PRIVILEGES_POPUP':
    'The user with whom it was unlocked may not change the configuration.',
  'DEVICE.RESTORE_CONFIG_FAILED.UNABLE_UPLOAD_CONFIG_POPUP':
    'The file did not reach the device. Try again in a few minutes.',
  'DEVICE.RESTORE_CONFIG_FAILED.ARCHIVE_DISABLED_POPUP':
    'The device keeps no archive of its configurations. Switch it on there.',
  'DEVICE.RESTORE_CONFIG_FAILED.NOT_VALID_CONFIG_FILE_POPUP':
    'The device does not understand this configuration. It may belong to another one.',
};

/**
 * Stands below the object because a const can't be read before its line has run. Components call
 * it with a key and, where the text needs them, values: the key of the partial restore with a list
 * as errors ends up in refusedCommands, while a key such as BACKUP_NOW needs nothing more.
 */
export const translate = withTexts(backupTexts);
