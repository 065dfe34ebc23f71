/*
 * Holds the English texts of the monitoring tables and makes their keys known to the application's
 * shared text types. Most entries are plain strings, some with placeholders in double braces;
 * others are functions that build the text from the parameters they get. The other modules of the
 * tables look their words up by key through translate.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object below, so a key that is added or renamed there changes the type along with
 * it.
 */
type MonitoringTableTexts = typeof monitoringTableTexts;
/**
 * TypeScript merges this interface with the one of the same name in that module. It adds types
 * only and leaves nothing behind at run time.
 */
declare module '@/platform/texts' {
  interface Texts extends MonitoringTableTexts {}
}

/**
 * Called with { count } by the entry for N_MONITORED_ENTITY below, which picks this one for AGENT
 * and the one for devices for any other entity name.
 */
const sites = counted('site with monitoring dashboards', 'sites with monitoring dashboards');
const devices = counted('monitored device', 'monitored devices');

/**
 * The names in braces are a contract with the callers: the export of the site status passes state
 * and time for "{{state}} since {{time}}". Renaming a placeholder here means renaming it there
 * too. The words for online and offline must also stay different, because the status column
 * filters by the words themselves.
 */
export const monitoringTableTexts = {
  'MONITORING_TABLE.ONLINE': 'Online',
  'MONITORING_TABLE.OFFLINE': 'Offline',
  'MONITORING_TABLE.SINCE': '{{state}} since {{time}}',
  'MONITORING_TABLE.NOT_AVAILABLE': 'Not available',
  'MONITORING_TABLE.NO': 'No',
  'MONITORING_TABLE.SNMP.READ': 'Read',
  'MONITORING_TABLE.SNMP.CHECKING': 'Checking',
  'MONITORING_TABLE.SNMP.NOT_READABLE': 'Not Readable',
  'MONITORING_TABLE.SNMP.NOT_FOUND': 'Not Found',
  'MONITORING_TABLE.FETCHING': 'Fetching the data, up to an hour',
  'MONITORING_TABLE.NO_DATA': 'No data',
  'MONITORING_TABLE.RETRIEVING': 'Retrieving',
  'MONITORING_TABLE.CHECKING': 'Checking',
  'MONITORING_TABLE.ADD': 'Add',
  'MONITORING_TABLE.ADDING': 'Adding',
  'MONITORING_TABLE.SENSOR_NOT_ADDED': 'The sensor was not added',
  'MONITORING_TABLE.AT_LEAST': '{{title}}: at least',
  'MONITORING_TABLE.AT_MOST': '{{title}}: at most',
  'MONITORING_TABLE.FROM': 'From',
  'MONITORING_TABLE.TO': 'To',
  'MONITORING_TABLE.ACCURACY': 'Known for {{accuracy}}% of the time',
  'MONITORING_TABLE.ACCURACY_EXPLAINED':
    '{{device}} at {{site}} was watched for {{accuracy}}% of that time only: the site was offline otherwise, or the device was not known yet. While it was watched, its uptime was {{value}}.',
  'MONITORING_TABLE.NO_ACCURACY_EXPLAINED':
    '{{device}} at {{site}} was not watched in that time: the site was offline, or the device was not known yet. Its uptime is told once there are measurements.',
  'MONITORING_TABLE.RETRIEVING_EXPLAINED':
    '{{device}} at {{site}} was watched for {{accuracy}}% of that time only. Its uptime is being worked out.',
  'MONITORING_DASHBOARDS.BUFFERBLOAT.LABEL': 'Line grade',
  'MONITORING_DASHBOARDS.IP_CONFLICT.LABEL': 'IP conflict',
  'MONITORING_DASHBOARDS.IP_CONFLICT.DETECTED': 'Detected',
  'MONITORING_DASHBOARDS.IP_CONFLICT.NO_CONFLICTS': 'None',
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.N_MONITORED_ENTITY': ({
    entityName,
    entitiesLength: count,
  }: Record<string, unknown>) => (entityName === 'AGENT' ? sites : devices)({ count }),
  LAST_UPDATE: 'Last update',
  'MONITORING_TABLE.MORE_THAN': 'More than {{monitored}}',
  'MONITORING_TABLE.LAST_UPDATE': counted('minute ago', 'minutes ago'),
  'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.LESS_THAN_1_MINUTE_AGO': 'less than 1 minute ago',
  'MONITORING_TABLE.NOT_RENEWED': 'can’t be renewed now',
  'MONITORING_TABLE.ORDER_NOT_SAVED': 'The order was not stored',
  'MONITORING_TABLE.COLUMNS_NOT_SAVED': 'The columns were not stored',
  'MONITORING_TABLE.FILTERS': 'Filters',
  'MONITORING_TABLE.MENU': 'Menu of “{{name}}”',
  'MONITORING_TABLE.REMOVE_DEVICES': 'Remove devices',
  'MONITORING_TABLE.KEEP_DEVICES': 'Stop removing devices',
  'MONITORING_TABLE.REMOVE_FROM_TABLE': 'Remove from table',
  'MONITORING_TABLE.NOT_REMOVED': 'The devices are still in the table',
  'MONITORING_TABLE.RENAME': 'Rename',
  'MONITORING_TABLE.NEW_NAME': 'New Name',
  'MONITORING_TABLE.NOT_RENAMED': 'The table was not renamed',
  'MONITORING_TABLE.OPEN_IN_WINDOW': 'Open in a window of its own',
  'MONITORING_TABLE.DOWNLOAD': 'Download as CSV',
  'MONITORING_TABLE.DELETE': 'Delete table',
  'MONITORING_TABLE.CONFIRM_DELETE':
    '“{{name}}” goes from this dashboard. The devices and their sensors stay.',
  'MONITORING_TABLE.DELETING': 'Deleting',
  'MONITORING_TABLE.NOT_DELETED': 'The table was not deleted',
  'MONITORING_TABLE.NO_COLUMNS': 'This table has no columns',
  'MONITORING_TABLE.UNFINISHED': 'Its creation was interrupted. Delete it and create it anew.',
  'MONITORING_TABLE.NO_ROWS': 'Nothing to show',
  'MONITORING_TABLE.NO_ROWS_HINT':
    'What this table watches is gone, or the collectors there are too old for it.',
  'MONITORING_DASHBOARDS.WIDGETS.DETACHED': '“{{table}}” is open in its own window',
  'MONITORING_DASHBOARDS.WIDGETS.ATTACH': 'Bring it back',
};

/**
 * Some modules call this while they are being loaded, for labels and filter choices, so those
 * words are settled then and are not looked up again at each rendering. A module that needs such
 * texts that early has to import this one.
 */
export const translate = withTexts(monitoringTableTexts);
