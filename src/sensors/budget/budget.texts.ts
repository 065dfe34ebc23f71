/*
 * Holds the wording about the use of sensors, the frequency of readings and the devices that have
 * sensors, and makes a `translate` bound to it. An entry is either a plain string, where names in
 * double braces are placeholders, or a function that builds the text from its values.
 */
import { figure } from '@/platform/figures';
import { type Dictionary, withTexts } from '@/platform/texts';

type BudgetTexts = typeof budgetTexts;
/**
 * Merges the keys into the shared `Texts` interface. As the type is taken from the object itself,
 * a key added or removed below changes the interface with it.
 */
declare module '@/platform/texts' {
  interface Texts extends BudgetTexts {}
}

/**
 * `satisfies` checks the entries without widening them, so the exact keys survive for
 * `BudgetTexts`. In the text about kinds, a count of 0 from scripts is left out: 3, 2 and 0 end
 * after the TCP part, while 3, 2 and 4 go on with the scripts.
 */
export const budgetTexts = {
  'SITE_METRICS_MANAGER.TITLE': 'Sensors',
  'SITE_METRICS_MANAGER.METRICS_CONSUMPTION': 'In use',
  'SITE_METRICS_MANAGER.FULL': 'No sensors left',
  'SITE_METRICS_MANAGER.MANAGE': 'Sensor settings',
  'SITE_METRICS_MANAGER.KINDS': ({ snmp, tcp, customDrivers }) =>
    `${figure(snmp)} SNMP, ${figure(tcp)} TCP${customDrivers ? `, ${figure(customDrivers)} from scripts` : ''}`,
  'SITE_METRICS_MANAGER.ON_DEVICE': 'On this device: {{kinds}}',
  'DEVICE.DETAILS.VIGILS.SENSORS_CONSUMPTION_EXCEEDED': 'This site has no sensors left',
  'DEVICE.DETAILS.VIGILS.CONFIGURE_ADDITIONAL_SENSORS_1': 'To watch something else,',
  'DEVICE.DETAILS.VIGILS.CONFIGURE_ADDITIONAL_SENSORS_2': 'remove what nobody needs:',
  'DEVICE.DETAILS.VIGILS.CONFIGURE_ADDITIONAL_SENSORS_3': 'the',
  'DEVICE.DETAILS.VIGILS.CONFIGURE_ADDITIONAL_SENSORS_4': 'sensor settings',
  'DEVICE.DETAILS.VIGILS.CONFIGURE_ADDITIONAL_SENSORS_5': 'list all devices that have some.',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCY': 'Minutes between readings',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCY_HINT': 'For all sensors of the site.',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCIES_LABEL': '{{minutes}} min',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCY_NOT_CHANGED':
    'The sensors are read as often as before',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCY_UPDATE_BANNER.TITLE': 'More work for the network',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCY_UPDATE_BANNER.DESCRIPTION':
    'The collector asks each device this often. Small devices may answer late then, or not at all.',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.DEVICES': 'Devices with sensors',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.DEVICE': 'Device',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.SNMP': 'SNMP',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.TCP': 'TCP',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.NO_DEVICES': 'No device of this site has a sensor yet.',
} satisfies Dictionary;

export const translate = withTexts(budgetTexts);
