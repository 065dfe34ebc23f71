/*
 * Holds the English texts for the ports of a device and the translate function that the components
 * here use. The table is the single source: its type is derived from it and merged into the
 * platform's list of texts, so a key added below is known to the type checker without a second
 * entry. Loading the module also passes the table to withTexts, which is why interfaces.parts
 * imports it without taking a name from it.
 */
import { type Dictionary, withTexts } from '@/platform/texts';

/**
 * Taken from the table further down, which is fine for a type, as it doesn't exist at run time and
 * so needs no order. It keeps the exact keys, because the table is checked with "satisfies" and
 * not given the wider Dictionary type.
 */
type InterfaceTexts = typeof interfaceTexts;
/**
 * Merges the keys into the Texts interface of the platform, so code that is typed by Texts can
 * accept them. The module name has to be the same path as in the import above, or the merge would
 * reach another module. It is an interface and not a type alias because only interfaces can be
 * merged like this.
 */
declare module '@/platform/texts' {
  interface Texts extends InterfaceTexts {}
}

/**
 * Names in double braces are filled from the values passed to translate and have to match them
 * letter by letter: WATTS_OF_ALL with watts 7 and percentage 5 gives "7 W, 5% of the switch". Many
 * keys are put together in the code, such as COLUMN with a column's id or CHART with a series
 * label, so a search for the whole key may find no use although there is one. A new column in
 * portColumns needs its COLUMN text here, and renaming a group means changing the prefix constants
 * in the components too.
 */
export const interfaceTexts = {
  'DEVICE.INTERFACES.TITLE': 'Interfaces',
  'DEVICE.INTERFACES.PORTS': 'Ports',
  'DEVICE.INTERFACES.STACK_MEMBER': 'Switch {{member}} of the stack',
  'DEVICE.INTERFACES.PORT': 'Port {{number}}',
  'DEVICE.INTERFACES.NONE': 'This device reports no ports',
  'DEVICE.INTERFACES.CLOSE': 'Close port {{number}}',
  'DEVICE.INTERFACES.POE': 'Power over Ethernet',
  'DEVICE.INTERFACES.POE_USAGE': '{{consumption}} W of {{budget}} W',
  'DEVICE.INTERFACES.LEGEND.MISSING': 'Its device is offline',
  'DEVICE.INTERFACES.LEGEND.POWER': 'Power on',
  'DEVICE.INTERFACES.LEGEND.UNKNOWN': 'Device not known',
  'DEVICE.INTERFACES.COLUMN.NUMBER': 'Port',
  'DEVICE.INTERFACES.COLUMN.PLUGGED': 'Plugged in',
  'DEVICE.INTERFACES.COLUMN.STATUS': 'Status',
  'DEVICE.INTERFACES.COLUMN.POWER': 'Power',
  'DEVICE.INTERFACES.COLUMN.SPEED': 'Speed',
  'DEVICE.INTERFACES.COLUMN.IN': 'In, Mb/s',
  'DEVICE.INTERFACES.COLUMN.OUT': 'Out, Mb/s',
  'DEVICE.INTERFACES.NOTHING_PLUGGED': 'Nothing plugged in',
  'DEVICE.INTERFACES.NOT_KNOWN': 'Not known',
  'DEVICE.INTERFACES.ONE_OF': 'One of {{count}} devices',
  'DEVICE.INTERFACES.WATTS': '{{watts}} W',
  'DEVICE.INTERFACES.WATTS_OF_ALL': '{{watts}} W, {{percentage}}% of the switch',
  'DEVICE.INTERFACES.POE_ON': 'On',
  'DEVICE.INTERFACES.POE_OFF': 'Off',
  'DEVICE.INTERFACES.POE_IDLE': 'On, nothing drawn',
  'DEVICE.INTERFACES.LINK_SPEED': 'Link speed',
  'DEVICE.INTERFACES.NO_LINK': 'No link',
  'DEVICE.INTERFACES.DOWN_FOR': 'Down for {{span}}',
  'DEVICE.INTERFACES.LAST_SEEN': 'Last seen {{time}}',
  'DEVICE.INTERFACES.DRAWN': 'Linked by hand',
  'DEVICE.INTERFACES.WHICH_ONE': 'Which one is plugged in?',
  'DEVICE.INTERFACES.SEEN': '{{count}} seen',
  'DEVICE.INTERFACES.BEHIND': 'Behind it',
  'DEVICE.INTERFACES.ANOTHER': 'Another device',
  'DEVICE.INTERFACES.CHOOSE': 'Which device is plugged into port {{number}}?',
  'DEVICE.INTERFACES.FIND': 'Find by name or address',
  'DEVICE.INTERFACES.ADD_SWITCH': 'Add an unmanaged switch',
  'DEVICE.INTERFACES.REPLACE': 'Replace',
  'DEVICE.INTERFACES.REMOVE_LINK': 'Remove link',
  'DEVICE.INTERFACES.WORKING': 'Changing the link',

  'DEVICE.INTERFACES.UNMANAGED_SWITCH_POPUP.TITLE': 'Add unmanaged switch',
  'DEVICE.INTERFACES.UNMANAGED_SWITCH_POPUP.SUBTITLE': 'It is linked to port {{number}} at once.',
  'DEVICE.INTERFACES.UNMANAGED_SWITCH_POPUP.NAME': 'Name',
  'DEVICE.INTERFACES.UNMANAGED_HUB_CREATED': 'The switch was added',
  'DEVICE.INTERFACES.UNMANAGED_HUB_NOT_CREATED': 'The switch was not added',

  'DEVICE.INTERFACES.MAP_DEVICE.TITLE': 'Link {{device_name}} to port {{outlet_number}}?',
  'DEVICE.INTERFACES.MAP_DEVICE.SUBTITLE':
    'The network map then shows {{device_name}} at port {{outlet_number}}, as a manual link.',
  'DEVICE.INTERFACES.MAP_DEVICE.CONFIRM_BUTTON': 'Link device',
  'DEVICE.INTERFACES.DEVICE_MAPPED': 'The device was linked',
  'DEVICE.INTERFACES.DEVICE_NOT_MAPPED': 'The device was not linked',

  'DEVICE.INTERFACES.INTERFACE_DETAIL.ADMINISTRATION_STATUS_DOWN': 'Switched off',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.OPERATION_STATUS_UP': 'Up',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.OPERATION_STATUS_DOWN': 'Down',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.MANUAL_LINK_DELETED': 'The link was removed',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.MANUAL_LINK_NOT_DELETED': 'The link is still there',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.HUB_AND_LINK_DELETED': 'The device and its link were removed',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.HUB_NOT_DELETED': 'The device is still there',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.REMOVE_LINK_POPUP.TITLE':
    'Remove {{name}} from port {{number}}?',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.REMOVE_LINK_POPUP.SUBTITLE':
    'The device stays in the list. The port shows again what the network reports.',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.REMOVE_LINK_POPUP.NO_IP_TITLE':
    'Remove {{name}} from port {{number}}?',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.REMOVE_LINK_POPUP.NO_IP_SUBTITLE':
    'It has no address. Without a link it stays in the device list until you delete it.',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.REMOVE_LINK_POPUP.BUTTONS.REMOVE_PLUGGED_DEVICE':
    'Remove link',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.REMOVE_LINK_POPUP.BUTTONS.REMOVE_ONLY': 'Remove link',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.REMOVE_LINK_POPUP.BUTTONS.REMOVE_AND_DELETE':
    'Remove link and device',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.REPLACE_ASSOCIATED_DEVICES_POPUP.TITLE':
    'Replace {{name}} at port {{number}}?',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.REPLACE_ASSOCIATED_DEVICES_POPUP.SUBTITLE':
    'The network reports that it is plugged in there. Nothing changes before you have chosen another device.',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.REPLACE_ASSOCIATED_DEVICES_POPUP.BUTTONS.REPLACE_PLUGGED_DEVICE':
    'Replace',

  'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART.TITLE': 'Traffic of port {{number}}',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART.KIND': 'What the chart shows',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART.PERIOD': 'Period',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART.BANDWIDTH': 'Bandwidth',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART.ERRORS': 'Errors',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART.DISCARDED': 'Discarded',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART.IN': 'In',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART.OUT': 'Out',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART.NO_DATA_AVAILABLE':
    'Nothing was measured in this period',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART.SORRY': 'Sorry',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART.NOT_READ':
    'Something went wrong fetching Consumption history, please try again later.',
} satisfies Dictionary;

/**
 * Runs once, when the module is first loaded. The components here also use it for general keys
 * that aren't in the table above, such as CANCEL and TRY_AGAIN, so it isn't limited to this
 * feature's own texts. Texts of the kit come from a translate function of their own, which
 * addUnmanagedSwitch imports under another name to keep the two apart.
 */
export const translate = withTexts(interfaceTexts);
