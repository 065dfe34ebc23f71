/*
 * Holds the texts of the system tab by key and makes them known to the rest. The module
 * declaration adds the keys to the shared Texts type, while translate, made from the same table,
 * is what the components call. The table is also exported for the manifest of the services.
 */
import { guidePage } from '@/platform/guidePage';
import { withTexts } from '@/platform/texts';

/**
 * Derived from the table, so there is no second list of keys to keep up. The alias is needed
 * because an interface can extend a named type, but not a typeof expression.
 */
type SystemTexts = typeof systemTexts;
/**
 * Merges into the interface of '@/platform/texts'. This holds for the whole program, not just for
 * the code that imports translate.
 */
declare module '@/platform/texts' {
  interface Texts extends SystemTexts {}
}

/**
 * A key that is renamed here must be renamed where it is used, column titles included. The values
 * are typed as plain strings, so a wording can change without touching a type, but tests look for
 * some of them, such as 'Reading the system' and 'Power state'. Key and wording may differ: GUEST
 * reads 'OS', and PHYSICAL_ID reads 'Physical disk'.
 */
export const systemTexts = {
  'DEVICE.DETAILS.SYSTEM': 'System',
  'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.SECTION_TITLE': 'Operating system',
  'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.NAME': 'Name',
  'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.VERSION': 'Version',
  'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.BUILD_NUMBER': 'Build number',
  'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.ARCHITECTURE': 'Architecture',
  'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.VENDOR': 'Vendor',
  'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.MEMORY': 'Memory',
  'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.PHYSICAL_MEMORY': 'Physical memory',
  'DEVICE.DETAILS.OPERATING_SYSTEM_INFORMATION.MEMORY_USED': 'Memory used',

  'OS_INFORMATION.PHYSICAL_DISK': 'Physical disks',
  'OS_INFORMATION.LOGICAL_DISK': 'Logical disks',
  'OS_INFORMATION.VIRTUAL_MACHINES': 'Virtual machines',
  'OS_INFORMATION.SENSORS': 'Sensors',
  'OS_INFORMATION.RETRIEVING_INFO': 'Reading the system',
  'OS_INFORMATION.OPERATION_LAST_FEW_MINUTES': 'This takes a few minutes after unlocking.',
  'OS_INFORMATION.NO_DATA': 'The system reports nothing about this',
  'OS_INFORMATION.GUIDE_LINK': guidePage('devices/operating-system/'),

  'OS_INFORMATION.ID': 'ID',
  'OS_INFORMATION.MODEL': 'Model',
  'OS_INFORMATION.NAME': 'Name',
  'OS_INFORMATION.STATUS': 'Status',
  'OS_INFORMATION.SIZE': 'Size',
  'OS_INFORMATION.TYPE': 'Type',
  'OS_INFORMATION.MEDIA_TYPE': 'Media type',
  'OS_INFORMATION.VENDOR': 'Vendor',
  'OS_INFORMATION.SERIAL_NUMBER': 'Serial number',
  'OS_INFORMATION.FIRMWARE': 'Firmware',
  'OS_INFORMATION.PARTITIONS': 'Partitions',
  'OS_INFORMATION.INTERNAL': 'Internal',
  'OS_INFORMATION.PROTOCOL': 'Protocol',
  'OS_INFORMATION.REMOVABLE': 'Removable',
  'OS_INFORMATION.USAGE': 'Usage',
  'OS_INFORMATION.FREE_SPACE': 'Free space',
  'OS_INFORMATION.WRITABLE': 'Writable',
  'OS_INFORMATION.PHYSICAL_ID': 'Physical disk',
  'OS_INFORMATION.PHYSICAL_IDS': 'Physical disks',
  'OS_INFORMATION.MOUNT_POINT': 'Mount point',
  'OS_INFORMATION.MOUNTED': 'Mounted',
  'OS_INFORMATION.FILE_SYSTEM': 'File system',
  'OS_INFORMATION.BITLOCKER': 'BitLocker status',
  'OS_INFORMATION.VALUE': 'Value',
  'OS_INFORMATION.POWER_STATE': 'Power state',
  'OS_INFORMATION.GUEST': 'OS',
  'OS_INFORMATION.MEMORY_SIZE': 'Memory size',
  'OS_INFORMATION.PROCESSORS': 'Processors',
  'OS_INFORMATION.NETWORK_ADAPTERS': 'Virtual Network Adapters',
  'OS_INFORMATION.VIRTUAL_DISKS': 'Virtual Disks',
  'OS_INFORMATION.HOST_NAME': 'Hostname',
  'OS_INFORMATION.IP_ADDRESS': 'IP address',
  'OS_INFORMATION.PATH': 'Path',
  'OS_INFORMATION.INSTANCE_UUID': 'Instance UUID',
  'OS_INFORMATION.UUID': 'UUID',
  'OS_INFORMATION.BOOT_TIME': 'Boot time',
  'OS_INFORMATION.SUSPEND_TIME': 'Suspend time',
  'OS_INFORMATION.OVERALL_STATUS': 'Overall status',
  'OS_INFORMATION.VERSION': 'Version',
};

/**
 * Must stay below systemTexts, since a const can not be read before its own line has run.
 */
export const translate = withTexts(systemTexts);
