/*
 * Holds the words of the catalogue under their keys and makes those keys known to the shared Texts
 * interface. The types are derived from the object, so a key that is added or removed here changes
 * what the compiler knows without a second list to keep up.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

type CatalogueTexts = typeof catalogueTexts;
/**
 * Declaration merging: the keys join the interface that '@/platform/texts' declares. A key that is
 * there already with a different type of value would be a compile error.
 */
declare module '@/platform/texts' {
  interface Texts extends CatalogueTexts {}
}

/**
 * catalogueCards.ts puts two of these keys together from the prefix in its TYPES constant, so
 * searching the code for the full key does not find those uses.
 */
export const catalogueTexts = {
  ALL_SITES: 'Sites with monitoring dashboards',
  ALL_DEVICES: 'Monitored devices',
  SNMP: 'SNMP',
  SCRIPTS: 'Scripts',
  'MONITORING_DASHBOARDS.BUILT_IN_METRICS': 'Built-in',
  'CUSTOM_DRIVERS.SECTION_TITLE': 'Scripts',
  'MONITORING_DASHBOARDS.WIDGETS.TYPE.DEVICE_NETWORK_PERFORMANCE': 'Network performance',
  'MONITORING_DASHBOARDS.WIDGETS.TYPE.OID.TITLE': 'Values of your own',
  'MONITORING_DASHBOARDS.WIDGETS.WIDGET_DESCRIPTION': ({
    deviceCount,
  }: {
    /**
     * ofDevice passes 0 when a sensor tells no count, so the text gets a number from there.
     */
    deviceCount?: unknown;
  }) => counted('device', 'devices', 'No device yet')({ count: deviceCount }),
  'DEVICE.DETAILS.DRIVER.ADD_SCRIPTS_FROM_LIBRARY': 'Scripts from the library',
  'MONITORING_DASHBOARDS.WIDGETS.NO_WIDGETS.TITLE': 'Add the first table',
  'MONITORING_DASHBOARDS.WIDGETS.NO_WIDGETS.SUB_TITLE':
    'Choose what it watches. Columns and devices come next.',
  'MONITORING_DASHBOARDS.WIDGETS.NO_WIDGETS.CUSTOM_DRIVER_TITLE': 'Scripts',
  'MONITORING_DASHBOARDS.WIDGETS.NO_WIDGETS.AUTOMATION_AND_SCRIPTS_SUBTITLE':
    'What your scripts read from devices.',
  'MONITORING_DASHBOARDS.WIDGETS.NO_WIDGETS.NOT_LOADED':
    'What else your sites and devices can tell could not be loaded',
  'MONITORING_DASHBOARDS.WIDGETS.NO_WIDGETS.DONT_HAVE_WIDGETS':
    'This dashboard has no tables yet. Whoever manages your team can add them.',
  'DEVICE.INTERFACES.INTERFACE_DETAIL.NO_NEW_LINK_PROVIDED_POPUP.TITLE': 'No device runs it yet',
  'MONITORING_DASHBOARDS.WIDGETS.NO_WIDGETS.NO_DEVICE_POPUP_TEXT':
    'Add the script to a device first. A table can show what it reads from then on.',
};

export const translate = withTexts(catalogueTexts);
