/*
 * Keeps the wording of the device table, its popups and its side panels in one flat object, and
 * binds a lookup function to it. The keys of that object also flow into the shared Texts
 * interface, so the wording and its types come from a single place. Callers pass a key, plus the
 * values for its placeholders where the text has some. Some of them, such as the integration panel
 * types, put the key together from an id, so ids and key parts have to stay equal.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

/**
 * Derived from the object itself, so a text that is added or removed below changes the type with
 * it. Using the constant before its declaration is fine here, because typeof in a type position is
 * gone at run time.
 */
type DeviceTableTexts = typeof deviceTableTexts;
/**
 * This merges into the existing module instead of replacing it, which works only because the
 * imports above make this a module too.
 */
declare module '@/platform/texts' {
  // It has to be an interface, since a type alias cannot merge with a declaration of the same
  // name. The body stays empty because all members come from the extended type.
  interface Texts extends DeviceTableTexts {}
}

/**
 * Keys ending in DESCRIPTION and WORKS_WITH under INTEGRATION_PANEL are built from the integration
 * id, so a search for the whole key finds no caller; a new integration needs both. The sensor_
 * parts under SENSORS_PANEL are spelled like the ids in availableSensors. A placeholder must match
 * the name that the caller passes: {{service}} is filled from { service }. The values are typed as
 * plain strings, so renaming a placeholder here does not show up as a type error through this
 * object.
 */
export const deviceTableTexts = {
  'INVENTORY_DASHBOARD.DEVICES.SEARCH': 'Search devices',
  'INVENTORY_DASHBOARD.DEVICES.NONE': 'No devices yet',
  'INVENTORY_DASHBOARD.DEVICES.NONE_HINT': 'They come by themselves once a site has a collector.',
  'INVENTORY_DASHBOARD.DEVICES.SELECTED': counted('device selected', 'devices selected'),
  'INVENTORY_DASHBOARD.DEVICES.HEADER.TOTAL': 'Devices',
  'INVENTORY_DASHBOARD.DEVICES.HEADER.ONLINE': 'Online',
  'INVENTORY_DASHBOARD.DEVICES.HEADER.IMPORTANT': 'Important',
  'INVENTORY_DASHBOARD.DEVICES.HEADER.IMPORTANT_OFFLINE': 'Important offline',
  'INVENTORY_DASHBOARD.DEVICES.HEADER.WITH_SENSORS': 'With sensors',
  'INVENTORY_DASHBOARD.DEVICES.HEADER.WITH_ALERTS': 'With alerts',
  'INVENTORY_DASHBOARD.DEVICES.HEADER.TO_UNLOCK': 'To unlock',

  'INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.N_OVERLAY': counted('set', 'sets'),
  'INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.N_SNMP': '{{count}} SNMP',
  'INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.N_TCP': '{{count}} TCP',
  'INVENTORY_DASHBOARD.DEVICES.SENSORS_CELL.N_CUSTOM_DRIVER': counted('script', 'scripts'),
  'INVENTORY_DASHBOARD.DEVICES.DUMMY_DEVICE_POPUP.TITLE': 'Entered by hand',
  'INVENTORY_DASHBOARD.DEVICES.DUMMY_DEVICE_POPUP.MESSAGE':
    'Nothing on the network answers for this device, so it has neither a status nor sensors, alerts or tags.',
  'MULTIPLE_IP_POPUP.TITLE': 'Addresses of {{name}}',
  'MULTIPLE_IP_POPUP.MAIN': 'Main address',
  'MULTIPLE_IP_POPUP.OTHER': 'Others',

  'SENSORS_PANEL.TITLE': 'Sensors',
  'SENSORS_PANEL.WORKS_WITH': 'Works with {{worksWith}}.',
  'SENSORS_PANEL.NONE': 'None yet',
  'SENSORS_PANEL.ADD': 'Add',
  'SENSORS_PANEL.SEE_ALL': 'See all',
  'SENSORS_PANEL.REMOVE_TITLE': 'Remove “{{name}}”?',
  'SENSORS_PANEL.REMOVE_HINT': 'Its history goes with it, and so do its alerts.',
  'SENSORS_PANEL.REMOVE': 'Remove',
  'SENSORS_PANEL.NOT_REMOVED': 'The sensor was not removed',
  'SENSORS_PANEL.sensor_overlay.DESCRIPTION': 'Everything that matters about such a device.',
  'SENSORS_PANEL.sensor_overlay.WORKS_WITH': 'SNMP',
  'SENSORS_PANEL.sensor_snmp.DESCRIPTION': 'Values that you have chosen one by one.',
  'SENSORS_PANEL.sensor_snmp.WORKS_WITH': 'SNMP',
  'SENSORS_PANEL.sensor_tcp.DESCRIPTION': 'Whether a service answers on its port.',
  'SENSORS_PANEL.sensor_tcp.WORKS_WITH': 'any TCP service',
  'SENSORS_PANEL.sensor_custom_driver.DESCRIPTION': 'What your own scripts read.',
  'SENSORS_PANEL.sensor_custom_driver.WORKS_WITH': 'HTTP, SSH, Telnet and SNMP',
  'SENSORS_PANEL.CUSTOM_DRIVERS.COLLABORATED_AGENT.ADD.TITLE': 'Only the owner adds scripts here',
  'SENSORS_PANEL.CUSTOM_DRIVERS.COLLABORATED_AGENT.REMOVE.TITLE':
    'Only the owner removes scripts here',
  'SENSORS_PANEL.CUSTOM_DRIVERS.COLLABORATED_AGENT.DESCRIPTION':
    'The site of this device is shared with you.',

  'DEVICE_ACTIONS.TITLE': 'Actions',
  'DEVICE_ACTIONS.OPEN_DEVICE': 'Open the device',
  'DEVICE_ACTIONS.PERFORMANCE': 'Performance',
  'DEVICE_ACTIONS.CONNECT': 'Connect',
  'DEVICE_ACTIONS.CONNECT_HINT': 'Opens the device through the collector.',
  'DEVICE_ACTIONS.POWER': 'Power',
  'DEVICE_ACTIONS.NO_POWER': 'Nothing that this device is plugged into can switch its power.',

  'INTEGRATION_PANEL.TITLE': 'Integrations',
  'INTEGRATION_PANEL.LOCKED': 'Locked',
  'INTEGRATION_PANEL.WORKS_WITH': 'Works with {{worksWith}}.',
  'INTEGRATION_PANEL.SNMP_MANAGEMENT.DESCRIPTION': 'Reads values from the device.',
  'INTEGRATION_PANEL.SNMP_MANAGEMENT.WORKS_WITH': 'SNMP versions 1, 2c and 3',
  'INTEGRATION_PANEL.SNMP_MANAGEMENT.ACTIONS.ADD_OVERLAY': 'Add ready-made sensors',
  'INTEGRATION_PANEL.SNMP_MANAGEMENT.ACTIONS.ADD_OID': 'Add a single value',
  'INTEGRATION_PANEL.OS_MONITORING.DESCRIPTION': 'Reports its disks, memory and services.',
  'INTEGRATION_PANEL.OS_MONITORING.WORKS_WITH': 'WinRM or SSH',
  'INTEGRATION_PANEL.OS_MONITORING.ACTIONS.VIEW_DATA': 'See what it reports',
  'INTEGRATION_PANEL.CONFIGURATION_MANAGEMENT.DESCRIPTION':
    'Saves the configuration and restores it.',
  'INTEGRATION_PANEL.CONFIGURATION_MANAGEMENT.WORKS_WITH': 'SSH or Telnet',
  'INTEGRATION_PANEL.CONFIGURATION_MANAGEMENT.ACTIONS.BACKUP_CONFIGURATION':
    'Back up the configuration',
  'INTEGRATION_PANEL.CONFIGURATION_MANAGEMENT.ACTIONS.RESTORE_CONFIGURATION': 'Restore a backup',
  'INTEGRATION_PANEL.ONVIF_CAMERA.DESCRIPTION': 'Shows what the camera sees.',
  'INTEGRATION_PANEL.ONVIF_CAMERA.WORKS_WITH': 'ONVIF',
  'INTEGRATION_PANEL.ONVIF_CAMERA.ACTIONS.TAKE_SNAPSHOT': 'Take a picture',
  'INTEGRATION_PANEL.ONVIF_CAMERA.ACTIONS.VIEW_LIVE': 'Watch live',
  'INTEGRATION_PANEL.DEVICE_MANAGEMENT.DESCRIPTION': 'Restarts and controls the device.',
  'INTEGRATION_PANEL.DEVICE_MANAGEMENT.WORKS_WITH': 'the login of the device',
  'INTEGRATION_PANEL.BUTTON.MANAGE.AUTHENTICATION': 'Change the credentials',
  'INTEGRATION_PANEL.BUTTON.MANAGE.SERVICE': 'Change the credentials for {{service}}',
  'INTEGRATION_PANEL.BUTTON.UNLOCK.AUTHENTICATION': 'Enter credentials',
  'INTEGRATION_PANEL.BUTTON.UNLOCK.SERVICE': 'Enter credentials for {{service}}',
};

/**
 * integrationPanelTypes calls this while its module loads and keeps the resulting strings, so it
 * must be ready by then and those strings are looked up once. Texts fetched inside functions, as
 * in tellDummy, are looked up at each call.
 */
export const translate = withTexts(deviceTableTexts);
