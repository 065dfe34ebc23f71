/*
 * Holds the English texts of the banners and of the sensor popup, and makes the function that
 * looks them up. The type of the table is merged into the shared Texts interface, so its keys are
 * known to the compiler wherever texts are typed by it. A new text needs an entry in the table and
 * nothing else.
 */
import { withTexts } from '@/platform/texts';

type BannerTexts = typeof bannerTexts;
/**
 * An interface can extend a type taken from a value, which spares a second list of the keys.
 */
declare module '@/platform/texts' {
  interface Texts extends BannerTexts {}
}

/**
 * Names in double braces are filled from the values given to translate and must match their keys.
 * VigilsErrorBar passes count, limit and frequency to either subtitle, and each uses two of them:
 * 51 sensors with a limit of 50 read "It has 51, and 50 are allowed."
 */
export const bannerTexts = {
  'BANNER.CONTACT_SUPPORT': 'Write to our support',
  'ELECTRON.NEW_SOFTWARE_VERSION': 'A new version is ready',
  'ELECTRON.NEW_SOFTWARE_VERSION_MESSAGE': 'The application restarts to install it.',
  'ELECTRON.REBOOT_NOW': 'Restart now',
  'ELECTRON.REMIND_ME_LATER': 'Later',
  'ELECTRON.UPDATING_FAILED': 'The new version was not installed',
  'ELECTRON.UPDATING_FAILED_MESSAGE': 'You can go on with this one.',
  'ELECTRON.UPDATE_DONE': 'The new version is installed',
  'ELECTRON.UPDATE_DONE_MESSAGE': 'You are using it already.',
  'DEVICE.DETAILS.WYRESTORM.BANNER.TITLE': 'The ports may have changed',
  'DEVICE.DETAILS.WYRESTORM.BANNER.MESSAGE':
    'This device has not reported its ports lately. You see what it reported last.',
  'SENSOR_LIMIT.MORE': 'What can I do?',
  'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.LIMIT_REACHED': 'All sensors of this site are in use',
  'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.LIMIT_REACHED_SUBTITLE':
    'It has {{count}}, each read every {{frequency}} minutes.',
  'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.LIMIT_REACHED_POPUP.TITLE': 'No sensors left',
  'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.LIMIT_REACHED_POPUP.MESSAGE':
    'This site has as many sensors as it may have.',
  'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.LIMIT_REACHED_POPUP.CONTENT':
    'Remove one that you no longer need, then you can add another.',
  'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ERROR.MANAGE_VIGILS': 'Sensor settings',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.LIMIT_EXCEEDED.ERROR':
    'This site has more sensors than it may have',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.LIMIT_EXCEEDED.ERROR_SUBTITLE':
    'It has {{count}}, and {{limit}} are allowed.',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.LIMIT_EXCEEDED.POPUP.TITLE': 'Too many sensors',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.LIMIT_EXCEEDED.POPUP.SUBTITLE':
    'Remove those that you no longer need until the site is within its limit again.',
};

/**
 * Not limited to this table: openVigilsLimitPopup also asks it for OK_GOT_IT, which is not defined
 * here.
 */
export const translate = withTexts(bannerTexts);
