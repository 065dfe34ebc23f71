/*
 * Holds the English texts of the page, its popups and cards, the VLAN guide included, and makes
 * them known to the application's translation. A component passes a key to translate, with values
 * where the text has gaps. Some keys are handed on untranslated instead: FormPopup, SwitchField
 * and sendWithLoader get the key of the text for a failure. A renamed key therefore has to be
 * followed in those props too, not just in the calls of translate.
 */
import { guidePage } from '@/platform/guidePage';
import { type Dictionary, withTexts } from '@/platform/texts';

/**
 * An interface can't extend a typeof expression directly, so the dictionary's type needs a name
 * first.
 */
type MonitoringTexts = typeof monitoringTexts;
/**
 * Merges the keys into the shared Texts interface. They are derived from the object below, so a
 * new text needs no second entry here, and a key that another dictionary declares with a different
 * type would be a compile error.
 */
declare module '@/platform/texts' {
  interface Texts extends MonitoringTexts {}
}

/**
 * Names in double braces are filled from the values passed along: with the name 'Web shop',
 * '{{name}} is watched from now on' becomes 'Web shop is watched from now on'. Where the wording
 * depends on a value, the entry is a function, as for DISCOVERY_IS, which picks one of two texts
 * by isOn. The satisfies at the end checks the entries and types such parameters while keeping the
 * exact keys, which a plain annotation as Dictionary would lose. The tests find fields, buttons
 * and messages by these words, so a new wording can break them.
 */
export const monitoringTexts = {
  'DEVICE.EXTEND_MONITORING.SUBTITLE':
    'What the collector of this site does not find by itself, and how much it watches.',
  'DEVICE.EXTEND_MONITORING.MANAGE': 'Manage devices',
  'DEVICE.EXTEND_MONITORING.ADD': 'Add',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.TITLE': 'External hosts',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.HINT':
    'On the internet or in another network, watched by address or name.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.NONE':
    'No host yet. Add your web site, a server in the cloud or the address of a branch.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.TITLE': 'Add an external host',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.HOST': 'Address or host name',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.HOST_HINT':
    'Such as 203.0.113.20 or shop.example.com, without http:// and port.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.EXTERNAL_IP_CREATED':
    '{{name}} is watched from now on',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.NOT_CREATED': 'The host was not added',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.LABEL': 'Delete {{name}}',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.REMOVE_ITEM': 'Delete {{item}}?',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.SURE_TO_REMOVE':
    'It is not watched any more, and its history goes with it.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.ACTION_CANT_BE_UNDONE': 'This can’t be undone.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.REMOVING_EXTERNAL_IP': 'Deleting',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.EXTERNAL_IP_REMOVED': 'Deleted',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.NOT_REMOVED': 'The host was not deleted',
  'DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.TITLE': 'Entered by hand',
  'DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.HINT':
    'Devices without a network connection, for a complete list and map.',
  'DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.NONE':
    'None yet. Add what belongs to the network but has no address, such as a passive switch.',
  'DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.CREATE_TITLE': 'Add a device by hand',
  'DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.DEVICE_CREATED': '{{name}} is in the device list now',
  'DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.NOT_CREATED': 'The device was not added',
  'DEVICE.EXTEND_MONITORING.FORM.NAME': 'Name',
  'DEVICE.EXTEND_MONITORING.FORM.TYPE': 'Type',
  'DEVICE.EXTEND_MONITORING.FORM.SEARCH_TYPES': 'Search types',
  'DEVICE.EXTEND_MONITORING.FORM.LOCATION': 'Location',
  'DEVICE.EXTEND_MONITORING.FORM.ZONE': 'Zone',
  'DEVICE.EXTEND_MONITORING.WATCHED.TITLE': 'What is watched now',
  'DEVICE.EXTEND_MONITORING.WATCHED.IGNORED': 'Ignored devices',
  'DEVICE.EXTEND_MONITORING.WATCHED.DISCOVERY': 'New devices',
  'DEVICE.EXTEND_MONITORING.WATCHED.DISCOVERY_IS': ({ isOn }) =>
    isOn ? 'Found by themselves' : 'Not looked for',
  'DEVICE.EXTEND_MONITORING.WATCHED.SENSORS': 'Sensors',
  'DEVICE.EXTEND_MONITORING.WATCHED.SENSORS_READ': 'Read every {{minutes}} min',
  'DEVICE.DEVICE_PING_RTD_SETTINGS.TITLE': 'Delay measurement',
  'DEVICE.DEVICE_PING_RTD_SETTINGS.LABEL': 'Measure all the time how fast devices answer',
  'DEVICE.DEVICE_PING_RTD_SETTINGS.HINT':
    'Without it there are no delay charts and no alerts about slow devices.',
  'DEVICE.DEVICE_PING_RTD_SETTINGS.NOT_OFFERED': 'The collector of this site can’t do this.',
  'DEVICE.DEVICE_PING_RTD_SETTINGS.DO_YOU_WANT_ENABLE_IT':
    'The collector pings every device once a minute. Turn it on?',
  'DEVICE.DEVICE_PING_RTD_SETTINGS.DO_YOU_WANT_DISABLED_IT':
    'Delays are not recorded any more, and nobody is told of slow devices. Turn it off?',
  'DEVICE.SETTINGS.ERROR': 'The setting was not changed',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MENU_LABEL': 'Networks in VLANs',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.CARD_HINT': 'One collector can watch several VLANs.',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.SHOW': 'Show how',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.TITLE':
    'Watch several VLANs with one collector',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.RESTRICTIONS':
    'The switch must be able to tag VLANs. Collectors on Windows and macOS see one network only.',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.SLIDE_1':
    'On the switch, let the port of the collector carry all VLANs that it should watch, tagged.',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.SLIDE_2':
    'On the collector’s own page, add a network interface for each VLAN, with its number.',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.SLIDE_3':
    'After a few minutes the devices of all VLANs are in the list of the site.',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.GUIDE_URL': guidePage(
    'vlan-network-interface-configuration/',
  ),
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.SLIDE_3_FOOTER': 'Nothing there? Write to us:',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.STEP': '{{step}} of {{steps}}',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.BACK': 'Back',
  'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.NEXT': 'Next',
} satisfies Dictionary;

/**
 * Takes more than the keys above: callers also pass it shared ones such as 'YES_REMOVE' and
 * 'YES_ENABLED', which this dictionary doesn't contain.
 */
export const translate = withTexts(monitoringTexts);
