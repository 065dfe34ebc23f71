/*
 * Holds the English texts about subnets and exports a `translate` bound to them. The type of the
 * dictionary is merged into the application's Texts interface, so a new key is known to the type
 * checker at once, and a removed one is no longer offered by this dictionary. Most entries are
 * plain strings, some with names in double braces; one is a function of its values. Two are not
 * words but addresses made by guidePage, which components read by key like the rest.
 */
import { guidePage } from '@/platform/guidePage';
import { type Dictionary, withTexts } from '@/platform/texts';

/**
 * Taken from the value, so that each key is written only once. `satisfies Dictionary` checks the
 * entries without widening them; a plain type annotation would lose the single key names.
 */
type SubnetTexts = typeof subnetTexts;
/**
 * The interface is extended, not replaced, so other dictionaries can add theirs. If two declare
 * the same key, its types have to agree.
 */
declare module '@/platform/texts' {
  interface Texts extends SubnetTexts {}
}

/**
 * The names in braces must match what callers pass: SUBNETS_USED gets `count` and `limit`, so 3
 * and 8 read "3 of 8". The function entry gets the same kind of values as an argument: with `left`
 * at 5 it returns "5 more can be added."
 */
export const subnetTexts = {
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.MANAGE': 'Manage subnets',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.MANAGE_SUBNETS':
    'Networks behind a router that the collector of this site watches as well.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.ADD_EXTERNAL_SUBNET': 'Add a subnet',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.ADD': 'Add',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.EDIT': 'Edit {{name}}',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SUBNETS_USED': '{{count}} of {{limit}}',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SUBNETS_CONSUMPTION': ({ left }) =>
    `${left} more can be added.`,
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SUBNETS_CONSUMPTION_REACHED':
    'These are all that the site may have.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SUBNETS_CONSUMPTION_OVER_LIMIT':
    'The site has more than it may have.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.USAGE': 'Subnets in use',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.LIST.TITLE': 'Watched subnets',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.LIST.SUBTITLE':
    'Found by ping, and where you ask for it by open TCP ports too.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.LIST.WARNING':
    'There are more subnets than this site may have. Delete some, or not all are watched.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.DESCRIPTION': 'No subnet yet. Add one when',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.LIST.LINE_1':
    'another floor or building has a network of its own,',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.LIST.LINE_2':
    'telephones, cameras or tills are kept apart from the rest,',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.LIST.LINE_3':
    'a branch is connected by VPN,',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.LIST.LINE_4':
    'or a router stands between the collector and the devices.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.DESCRIPTION_2':
    'The router must let the collector in.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.NAME': 'Name',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADDRESS': 'Network address',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADDRESS_HINT':
    'The first address of the network, such as 10.40.0.0',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.MASK': 'Subnet mask',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADVANCED': 'Look for open TCP ports too',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADVANCED_HINT':
    'Finds devices that do not answer to ping. It takes longer.',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADVANCED_MORE': 'Learn more',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.ADVANCED_SCAN_URL': guidePage(
    'external-subnets/#advanced',
  ),
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.NOT_SAVED': 'The subnet was not saved',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.NOT_REMOVED': 'The subnet was not deleted',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.REMOVE': 'Delete',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.FORM.REMOVE_ROUTED_NETWORK': 'Delete this subnet?',
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SURE_TO_REMOVE_NETWORK':
    '{{name}} is not watched any more, and its devices go from the list of the site.',
  'NETWORK_INTERFACES.ROUTED_NETWORKS.GUIDE_LINK': guidePage('external-subnets/'),
  SCAN_WITH: 'Scanned with',
  PING: 'Ping',
  TCP: 'TCP',
} satisfies Dictionary;

/**
 * Has to come after the dictionary, because a `const` cannot be read before its own line has run.
 * The type above may refer to it earlier, as types do not exist at run time.
 */
export const translate = withTexts(subnetTexts);
