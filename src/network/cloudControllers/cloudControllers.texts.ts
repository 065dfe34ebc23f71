/*
 * Holds the wording of the cloud controller pages, popups and connection steps, and gives out the
 * function that turns a key into words. The table is the one source: its type is derived from it
 * and merged into the shared Texts interface, so a new entry needs no second list. Loading the
 * module has an effect of its own, because withTexts is called as it is read. That is why
 * externalServices can import it without taking a name from it, and pass keys around instead of
 * words.
 */
import { guidePage } from '@/platform/guidePage';
import { type Dictionary, withTexts } from '@/platform/texts';

/**
 * May stand above the constant, since typeof in a type is resolved by the compiler and reads
 * nothing at run time. The table ends in satisfies, which checks its shape but keeps its exact
 * keys; an annotation with Dictionary would widen them, and this type would no longer know which
 * keys exist.
 */
type ControllerTexts = typeof controllerTexts;
/**
 * Declaration merging: the interface of the same name in the platform module gains the keys of
 * this table, and the body stays empty because they come through extends. Where a key is checked
 * against Texts, renaming it here makes the old spelling a compile error.
 */
declare module '@/platform/texts' {
  interface Texts extends ControllerTexts {}
}

/**
 * An entry is a string, with marks such as {{serviceName}} for the values given to translate, or a
 * function where the wording itself depends on them. CARD_HINT gives "1 of 3 can't be reached" for
 * failing 1 and connected 3, "Connected" for 0 and 3, and the names of the makers for 0 and 0.
 * ADD_NETWORKS and ADD_SITES treat only 1 as singular, so 0 gives "Add 0 networks". The names of
 * the values must match what callers pass. The two guide addresses are computed once, when the
 * module loads.
 */
export const controllerTexts = {
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SUBTITLE':
    'Controllers that know more devices than the collector can find by itself.',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.LIST_HEADING': 'Services',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.MANAGE': 'Manage connections',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CARD_HINT': ({ failing, connected }) =>
    failing
      ? `${failing} of ${connected} can't be reached`
      : connected
        ? 'Connected'
        : 'Cisco Meraki, Ubiquiti UniFi',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CISCO_MERAKI_CLOUD': 'Cisco Meraki Cloud',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.UBIQUITI_UNIFI_CONTROLLER':
    'Ubiquiti UniFi Controller',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.LEARN_MORE_MERAKI_URL':
    guidePage('cisco-meraki/'),
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.LEARN_MORE_UNIFI_URL':
    guidePage('ubiquiti-unifi/'),
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.GET_MORE':
    'Shows the devices that {{serviceName}} manages, beside those that the collector finds.',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CONNECT_ACCOUNT_MERAKI': 'Connect an account',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CONNECT_ACCOUNT_UNIFI':
    'Connect a controller',
  CONNECTED: 'Connected',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NO_CONNECTION': 'No connection',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CONNECTION_FAILED_MESSAGE_UNAUTHENTICATED': ({
    serviceName,
    controllerName,
  }) =>
    `${controllerName || serviceName} does not accept the stored login any more. Disconnect it and connect it again.`,
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CONNECTION_FAILED_MESSAGE_DISABLED': ({
    serviceName,
    controllerName,
  }) =>
    `${controllerName || serviceName} did not answer several times, so it is not asked any more.`,
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NOT_RETRIED':
    'The connection could not be tried again',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.DISCONNECT': 'Disconnect',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.DISCONNECT_LABEL': 'Disconnect {{name}}',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NOT_DISCONNECTED': 'It is still connected',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.DISCONNECT_POPUP.TITLE_QUESTION':
    'Disconnect {{serviceName}}?',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.DISCONNECT_POPUP.DESCRIPTION':
    'Devices that only {{serviceName}} knows go from the list of the site.',
  YES_DISCONNECT_IT: 'Yes, disconnect',
  SERVICE_DISCONNECTED: 'Disconnected',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.DISCONNECT_POPUP.SUCCESS':
    '{{serviceName}} is not asked for devices any more.',
  ORGANIZATIONS: 'Organization',
  NETWORKS: 'Networks',
  SITES: 'Sites',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.STEP': 'Step {{step}} of {{steps}}',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NOT_CONNECTED': 'The connection was not made',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.API_KEY': 'API key',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.API_KEY_HINT':
    'Made in the Meraki dashboard, on the page of your profile.',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.API_KEY_STORED':
    'A key was given before. Leave this empty to go on with it.',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SELECT_ORGANIZATION':
    'Choose the organization',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.FILTER_ORGANIZATION': 'Search organizations',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NO_ORGANIZATION_TITLE': 'There is no network',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NO_ORGANIZATION_MESSAGE':
    'This organization has no network that the key may see. Choose another one.',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CONNECT_POPUP.UNKNOWN_ERROR':
    'The networks could not be read',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SELECT_NETWORKS.TITLE':
    'Choose the networks of this site',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SELECT_NETWORKS.SUBTITLE': '{{name}}',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.FILTER_NETWORKS': 'Search networks',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.ADD_NETWORKS': ({ amount }) =>
    amount === 1 ? 'Add 1 network' : `Add ${amount} networks`,
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.ADDRESS': 'Address of the controller',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.ADDRESS_HINT':
    'Such as 192.168.1.5:8443, on the network of the site.',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.WRONG_ADDRESS':
    'Enter the address of the controller itself, such as 192.168.1.5:8443',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.USER': 'User name',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.PASSWORD': 'Password',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.USER_HINT':
    'A local user of the controller, who may only read.',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SELECT_SITES.TITLE':
    'Choose what belongs to this site',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SELECT_SITES.SUBTITLE': '{{name}}',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.FILTER_SITES': 'Search sites',
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.ADD_SITES': ({ amount }) =>
    amount === 1 ? 'Add 1 site' : `Add ${amount} sites`,
} satisfies Dictionary;

/**
 * Has to stay below the table: a const can't be read before its line has run, unlike the type
 * above.
 */
export const translate = withTexts(controllerTexts);
