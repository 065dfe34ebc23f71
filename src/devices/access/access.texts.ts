/*
 * Holds the words of device access and the translate function that the components of this folder
 * use. The type of the table is merged into the shared Texts interface, so its keys are checked
 * wherever a text key is expected. An entry is added in the table alone; type and function follow
 * from it.
 */
import { guidePage } from '@/platform/guidePage';
import { withTexts } from '@/platform/texts';

/**
 * Taken from the table further down, which is fine for a type, since it needs no value at run
 * time. A renamed key therefore shows up as a type error where the old one is still written out.
 */
type AccessTexts = typeof accessTexts;
declare module '@/platform/texts' {
  // The body stays empty on purpose: extending is what merges the keys into the interface of the
  // platform module.
  interface Texts extends AccessTexts {}
}

/**
 * Most entries are strings whose placeholders carry the names of the values passed to translate:
 * unlocked 2 and total 3 make "2 of 3 unlocked". So a placeholder can be renamed only together
 * with its callers. An entry is a function where the sentence itself depends on a value: without a
 * username the refusal ends after "refused the password". Some keys are put together at run time,
 * such as those under DEVICE.CREDENTIALS.LOCKED, which end in the state of a credential. A search
 * for the full key does not find their use. UNLOCKED has no entry there, because the card drops
 * unlocked credentials beforehand.
 */
export const accessTexts = {
  CONFIGURATION_MANAGEMENT: 'Configuration',
  CUSTOM_DRIVER_MANAGEMENT: 'Scripts',
  DEVICE_MANAGEMENT: 'Device',
  OS_MANAGEMENT: 'System',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PURPOSE_CONFIGURATION_DESCRIPTION':
    'Backups of its configuration',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PURPOSE_CUSTOM_DRIVER_DESCRIPTION':
    'Scripts that read and change this device',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PURPOSE_DEVICE_DESCRIPTION': 'Status, reboot and details',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PURPOSE_OS_MANAGEMENT_DESCRIPTION':
    'Version, memory and disks',

  UNLOCK_NOW: 'Unlock now',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.UNLOCK_DEVICE.HEADING': '{{tabName}} of {{device}}',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.UNLOCK_DEVICE.TITLE': '{{tabName}} is locked',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PASSWORD_PROTECTED_DEVICE':
    'This device asks for a user name and a password.',
  'DEVICE.UNLOCK.OPENS': '{{what}} show here once it is unlocked.',
  'DEVICE.UNLOCK.OPENS_MORE': 'Unlock it to see what the device tells only to its users.',
  'DEVICE.UNLOCK.REFUSED': ({ device, username }: Record<string, unknown>) =>
    username ? `${device} refused the password of ${username}` : `${device} refused the password`,
  'DEVICE.UNLOCK.REFUSED_HINT': 'It may have expired. Enter the new one.',

  'DEVICE.UNLOCK.UNLOCK': 'Unlock',
  'DEVICE.UNLOCK.UNLOCK_TITLE': 'Unlock {{device}}?',
  'DEVICE.UNLOCK.SOME_DEVICE_FEATURES_LOCKED_PASSWORD':
    'Some of its features ask for a user name and a password.',
  'DEVICE.UNLOCK.WIFI_ACCESS_POINT_CONTROLLER_NOTE':
    'Unlocking the controller also shows what its access points know of their radios and clients.',

  'DEVICE.UNLOCK.UNLOCK_PURPOSE': 'Unlock {{purpose}}',
  'DEVICE.UNLOCK.ENTER_USER': 'Enter a user of {{device}} who may sign in there.',
  'DEVICE.UNLOCK.USER_NAME': 'User name',
  'DEVICE.UNLOCK.PASSWORD': 'Password',
  'DEVICE.UNLOCK.NOT_SENT': 'The password could not be sent',
  'DEVICE.UNLOCK.PASSWORD_REFUSED': 'Refused. Enter the new password.',
  'DEVICE.UNLOCK.NO_OUTCOME': 'The device has not answered yet. Look again in a few minutes.',
  'DEVICE.UNLOCK.CHECKING': '{{device}} checks the password. This can take a minute.',
  'DEVICE.UNLOCK.CHECKING_USER': 'Checking {{username}}',
  'DEVICE.UNLOCK.IN_BACKGROUND': 'Continue in the background',
  'DEVICE.UNLOCK.STILL_LOCKED': '{{device}} is still locked',
  'DEVICE.UNLOCK.UNLOCKED': '{{device}} is unlocked',

  'DEVICE.UNLOCK.IMPOSSIBLE': "This device can't be unlocked here",
  'DEVICE.UNLOCK.NO_INTEGRATION':
    'It is opened through an integration that its site does not have.',

  'DEVICE.UNLOCK.DEMO_HINT': 'In your own network you unlock devices here.',
  'DEVICE.UNLOCK.READ_ONLY_POPUP.TITLE': 'The configuration can only be read',
  'DEVICE.UNLOCK.READ_ONLY_POPUP.MESSAGE':
    'This user may read the configuration of the device, but not change it.',
  'DEVICE.UNLOCK.INSUFFICIENT_PRIVILEGES_POPUP.TITLE': 'This user has too few rights',
  'DEVICE.UNLOCK.INSUFFICIENT_PRIVILEGES_POPUP.MESSAGE':
    'The device let the user in, but does not show its configuration. Try a user with more rights.',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.GUIDE_URL': guidePage('device-configuration/'),
  LEARN_MORE: 'Learn more in the',
  'DEVICE.UNLOCK.GENERATE_AUTHORIZATION_LINK': 'Asking for the link',
  'DEVICE.DETAILS.UNLOCK_COPY.TITLE': 'The link is copied',
  'DEVICE.DETAILS.UNLOCK_COPY.OK_BTN': 'OK',
  'DEVICE.UNLOCK.PASSWORD_PROTECTED_TITLE': 'This device is protected by a password',

  'DEVICE.CREDENTIALS.TITLE': 'Credentials',
  'DEVICE.CREDENTIALS.OF': 'Credentials of {{device}}',
  'DEVICE.CREDENTIALS.SHARE': '{{unlocked}} of {{total}} unlocked',
  'DEVICE.CREDENTIALS.LOCKED.MISSING': '{{purpose}}: needs a password',
  'DEVICE.CREDENTIALS.LOCKED.REFUSED': '{{purpose}}: password refused',
  'DEVICE.CREDENTIALS.LOCKED.PENDING': '{{purpose}}: checking the password',
  'DEVICE.CREDENTIALS.UNLOCKED': 'Unlocked',
  'DEVICE.CREDENTIALS.REFUSED': 'Refused',
  'DEVICE.CREDENTIALS.MISSING': 'Not entered',
  'DEVICE.CREDENTIALS.PENDING': 'Checking',
  'DEVICE.CREDENTIALS.REMOVE': 'Remove',
  'DEVICE.CREDENTIALS.REMOVE_FOR': 'Remove the credentials for {{purpose}}',
  'DEVICE.CREDENTIALS.VERIFYING': 'Verifying {{label}} ... {{round}}/{{rounds}}',
  CREDENTIAL_REMOVED: 'The credentials are removed',
  CREDENTIAL_NOT_REMOVED: 'The credentials are still there',
  'CREDENTIAL_MANAGER_MODULE.POPUP.TITLE': 'Remove these credentials?',
  'CREDENTIAL_MANAGER_MODULE.POPUP.SUBTITLE': ({ username, purpose }: Record<string, unknown>) =>
    `${username ? `${username} is signed out. ` : ''}"${purpose}" is locked until somebody enters a password again.`,
  'CREDENTIAL_MANAGER_MODULE.POPUP.OK_TEXT': 'Remove',
  'CREDENTIAL_MANAGER_MODULE.OFFLINE_POPUP.TITLE': 'Nobody can sign in there now',
  'CREDENTIAL_MANAGER_MODULE.OFFLINE_POPUP.SUBTITLE':
    'The device or its site is offline. Unlock it once both are online again.',
};

/**
 * Has to come after the table, because this call reads it while the module loads, and a const
 * cannot be read before its declaration has run. Components import this function and not the one
 * of the platform, which ties using these words to loading them. Keys from elsewhere go through it
 * too: DeviceUnlock asks it for SOMETHING_WENT_WRONG, which the table above does not contain.
 */
export const translate = withTexts(accessTexts);
