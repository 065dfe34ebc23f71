/*
 * Holds the texts of the map's own controls, hints, legend and details, and builds from them the
 * translate function that the search and the view buttons use. The type of the object is merged
 * into the shared Texts interface, which makes its keys known to the compiler.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

/**
 * Derived from the object itself, so a key that is added, renamed or removed below changes the
 * interface with it, and a use of the old key no longer compiles where keys are checked, as in the
 * table of ViewTools.
 */
type MapTexts = typeof mapTexts;
declare module '@/platform/texts' {
  interface Texts extends MapTexts {}
}

/**
 * A name in double braces stands for a value that the caller passes under the same name:
 * SearchMatches gives { count } for MATCHES, so 3 matches read "3 found". Renaming a placeholder
 * means changing its callers too. NO_MATCH and HIDDEN_MATCH both belong to a count of 0; the
 * second is chosen when devices match but the map leaves them out.
 */
export const mapTexts = {
  'NETWORK_TOPOLOGY.SEARCH': 'Search devices',
  'NETWORK_TOPOLOGY.NO_MATCH': 'No device matches',
  'NETWORK_TOPOLOGY.HIDDEN_MATCH': 'Only devices not up to date match',
  'NETWORK_TOPOLOGY.MATCHES': '{{count}} found',
  'NETWORK_TOPOLOGY.NEXT_MATCH': 'Go to the next one',
  'NETWORK_TOPOLOGY.NO_DEVICES': 'No devices yet',
  'NETWORK_TOPOLOGY.NO_DEVICES_HINT': 'The map shows them as soon as the collector has found some.',
  'NETWORK_TOPOLOGY.NOT_DRAWN': 'The map could not be drawn',
  'NETWORK_TOPOLOGY.NOT_DRAWN_HINT': 'The devices are still in the list.',
  'NETWORK_TOPOLOGY.ZOOM_IN': 'Zoom in',
  'NETWORK_TOPOLOGY.ZOOM_OUT': 'Zoom out',
  'NETWORK_TOPOLOGY.FIT': 'Show the whole map',
  'NETWORK_TOPOLOGY.SHOW': 'Show',
  'NETWORK_TOPOLOGY.FOLD': 'Fold end devices',
  'NETWORK_TOPOLOGY.MARK_IMPORTANT': 'Mark important devices',
  'NETWORK_TOPOLOGY.MARK_ALERTED': 'Mark devices with alerts',
  'NETWORK_TOPOLOGY.NOT_UPDATED': 'Devices not up to date',
  'NETWORK_TOPOLOGY.LEGEND.DIRECT_LINK': 'Direct link',
  'NETWORK_TOPOLOGY.LEGEND.MANUAL_LINK': 'Manual link',
  'NETWORK_TOPOLOGY.LEGEND.WIFI_LINK': 'Wi-Fi link',
  'NETWORK_TOPOLOGY.LEGEND.NOT_UPDATED_LINK': 'Not updated',
  'NETWORK_TOPOLOGY.LAST_SEEN_ON': 'Last seen on',
  'NETWORK_TOPOLOGY.ALL_OFFLINE': 'All offline',
  'NETWORK_TOPOLOGY.OFFLINE': 'Offline',
  'NETWORK_TOPOLOGY.IMPORTANT': 'Important',
  'NETWORK_TOPOLOGY.ALERTED': 'Has alerts',
  'NETWORK_TOPOLOGY.LOCKED': 'Needs credentials',
  'NETWORK_TOPOLOGY.POWER': 'Can be rebooted from here',
  'NETWORK_TOPOLOGY.STATUS_CHANGES': counted('status change lately', 'status changes lately'),
  'NETWORK_TOPOLOGY.NO_SPEED_TEST': 'No speed test result available',
  'NETWORK_TOPOLOGY.SPEED': 'Last speed test',
  'NETWORK_TOPOLOGY.DOWN': 'Down',
  'NETWORK_TOPOLOGY.UP': 'Up',
  'NETWORK_TOPOLOGY.FROM': 'From',
  'NETWORK_TOPOLOGY.TO': 'To',
  'NETWORK_TOPOLOGY.PORT': 'port {{name}}',
  'NETWORK_TOPOLOGY.PORT_SPEED': 'Speed',
  'NETWORK_TOPOLOGY.TRAFFIC': 'Traffic',
  'NETWORK_TOPOLOGY.IN_AND_OUT': 'In {{in}}, out {{out}}',
  'NETWORK_TOPOLOGY.PORT_UNKNOWN': 'Neither end reports which port it is.',
  'NETWORK_TOPOLOGY.LINK_UP': 'Up',
  'NETWORK_TOPOLOGY.LINK_DOWN': 'Down',
  'NETWORK_TOPOLOGY.LINK_GONE': 'This link is no longer there',
  'NETWORK_TOPOLOGY.GROUP_LINK': 'Several links',
  'NETWORK_TOPOLOGY.GROUP_LINK_HINT':
    'Press the group to see its devices, each with a link of its own.',
};

/**
 * Built from this object alone; the title and the export texts have translate functions of their
 * own, so the import path decides which one a component gets.
 */
export const translate = withTexts(mapTexts);
