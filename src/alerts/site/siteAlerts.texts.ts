/*
 * Holds the English texts for the alerts of a site: the switch and its snooze, the network events,
 * the list of devices and the speed limits. The object is the single source: its type widens the
 * shared Texts interface, and withTexts makes from it the translate function that the components
 * of this folder import.
 */
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so a key that is added or renamed there needs no second entry
 * here.
 */
type SiteAlertTexts = typeof siteAlertTexts;
/**
 * Merges into the interface of the texts module, which lets keys such as ALERTS.WAN_CHANGE pass as
 * a TextKey in networkEvents.
 */
declare module '@/platform/texts' {
  interface Texts extends SiteAlertTexts {}
}

/**
 * Words in double braces are filled in by the caller under exactly that name: SNOOZE_SET needs
 * datetime, SHARED_OF needs name and shared. Rename one here and its callers must follow. Some
 * keys have a space in them, as in "AGENT ALERTS_TOGGLE_BANNER"; it is part of the key.
 */
export const siteAlertTexts = {
  'ALERTS.OF_SITE': 'Alerts of this site',
  'ALERTS.NOBODY_TOLD': 'Nobody is told of problems until you switch them on',
  'ALERTS.NOT_SWITCHED': 'The alerts of the site were not changed',
  'AGENT_ALERT_SNOOZE_POPUP.ENABLED': 'On',
  'AGENT_ALERT_SNOOZE_POPUP.SNOOZED': 'Snoozed',
  'AGENT_ALERT_SNOOZE_POPUP.DISABLED': 'Off',
  'AGENT ALERTS_TOGGLE_BANNER.DISABLE_OR_SNOOZE': 'Snooze or turn them off',
  'AGENT ALERTS_TOGGLE_BANNER.AUTOMATIC_OR_REACTIVATE':
    'On again at {{time}}, or as soon as you switch them on',
  'AGENT_ALERT_TOGGLE_POPUP.AGENT_ALERT_CONTROL': 'Alerts of this site',
  'AGENT_ALERT_TOGGLE_POPUP.ENABLE': 'Turn them on? People are told of problems from now on.',
  'AGENT_ALERT_TOGGLE_POPUP.DISABLE':
    'Turn them off? Nobody is told of problems then. A snooze ends by itself.',
  'AGENT_ALERT_TOGGLE_POPUP.SNOOZE': 'Snooze',
  'AGENT_ALERT_TOGGLE_POPUP.EDIT_SNOOZE': 'Change the snooze',
  'AGENT_ALERT_SNOOZE_POPUP.SNOOZE_SET':
    'They are snoozed until {{datetime}}. Turn them on already now?',
  'AGENT_ALERT_SNOOZE_POPUP.TITLE': 'Snooze alerts',
  'AGENT_ALERT_SNOOZE_POPUP.SUBTITLE': 'How long nobody is told',
  'AGENT_ALERT_SNOOZE_POPUP.SNOOZE_ALERTS': 'Snooze alerts',
  'ALERTS.SNOOZE_UNTIL': 'Until a time',
  'ALERTS.SNOOZE_FOR': 'For a while',
  'ALERTS.TIME': 'Time',
  'ALERTS.DAYS': 'Days',
  'ALERTS.HOURS': 'Hours',
  'ALERTS.ON_SITE_CLOCK': "On the site's own clock ({{zone}})",
  'ALERTS.TIME_HAS_PASSED': 'This time has passed',
  'ALERTS.SNOOZE_OF_NOTHING': 'Choose an hour at least',
  'ALERTS.WHOLE_NUMBER': 'A whole number up to {{most}}',
  'ALERTS.CHOOSE_LATER': 'Choose a time that is still to come.',
  'ALERTS.NOBODY_TOLD_UNTIL': 'Nobody is told until {{time}}',
  'ALERTS.BACK_ON_IN': 'Alerts are back on in {{span}}',
  'ALERTS.NOT_SNOOZED': 'The alerts were not snoozed',
  'ALERTS.NETWORK': 'Network',
  'ALERTS.DEVICES': 'Devices',
  'ALERTS.ABOUT': 'Alerts about',
  'ALERTS.OF_DEVICES': 'Alerts of the devices',
  'ALERTS.DEVICE': 'Device',
  'ALERTS.PROFILE_OF': 'What you are told of {{name}}',
  'ALERTS.OWN_RULES': 'Own rules',
  'ALERTS.OWN_RULES_FOR': 'Own rules for {{name}}',
  'ALERTS.SHARED': 'Shared alerts',
  'ALERTS.CHOOSE_SHARED': 'Choose',
  'ALERTS.ADD_SHARED': 'Add shared alerts',
  'ALERTS.SHARED_OF': 'Shared alerts of {{name}}: {{shared}}',
  'ALERTS.SITE_OFF': 'The alerts of this site are off',
  'ALERTS.SITE_SNOOZED': 'Alerts are snoozed for {{left}} more',
  'ALERTS.SITE_OFF_HINT': 'Nobody is told of problems',
  'ALERTS.SITE_SNOOZED_HINT': 'until {{time}}',
  'ALERTS.GO_TO_SWITCH': 'Alerts of this site',
  'ALERTS.SITE_STATUS': 'Site goes offline or is back',
  'ALERTS.NEW_DEVICE': 'New device on the network',
  'ALERTS.NEW_SECURITY_ISSUE': 'New security issue',
  'ALERTS.SLOW_INTERNET': 'Internet slower than your limits',
  'ALERTS.WAN_CHANGE': 'Public IP address changes',
  'ALERTS.LAN_CHANGE': 'Network configuration changes',
  'ALERTS.SLOW_BELOW': 'Slow internet',
  'ALERTS.SLOW_BELOW_HINT': 'A speed test below one of these counts as slow.',
  'ALERTS.DOWNLOAD': 'Download',
  'ALERTS.UPLOAD': 'Upload',
  'ALERTS.SET_LIMIT': 'Set a limit',
  'ALERTS.NO_SPEED': 'Enter a speed in Mb/s',
  'ALERTS.LIMIT_NOT_SAVED': 'The limit was not saved',
};

/**
 * Import translate from here rather than from the texts platform, so that these texts come along
 * with it.
 */
export const translate = withTexts(siteAlertTexts);
