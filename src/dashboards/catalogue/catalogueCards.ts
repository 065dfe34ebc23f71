/*
 * Turns the sensors that the service supports into cards, as plain data without press handlers.
 * builtInCards takes the sensors of sites and the typed ones of devices, and scriptCards takes
 * those of type CUSTOM_DRIVER. Both end with a card that comes from no sensor, so neither list is
 * ever empty.
 */
import type { ComponentProps } from 'react';
import { getIconByCategory } from '@/components/getIconByCategory';
import type { WidgetCards } from '@/components/WidgetCards';
import type { SupportedSensor } from '@/requests/dashboards/supportedSensors';
import { kindOfSensor, plainKind, type TableKind } from '../create/tableKind';
import { translate } from './catalogue.texts';

type Card = ComponentProps<typeof WidgetCards>['widgetsList'][number];

/**
 * onClick is left out because a card only says by its kind what it leads to; whoever shows it adds
 * the press.
 */
export interface CatalogueCard extends Omit<Card, 'onClick'> {
  /**
   * The id of the sensor, or a fixed word for the cards that are made without one.
   */
  id: string;
  /** Searched, and not shown. */
  columnsDescription?: string | undefined;
  /** What a press on it leads to; without it the scripts of the library. */
  kind?: TableKind;
  /** No device runs this script, so a table of it would stay empty. */
  isUnused?: boolean;
}

/**
 * Looked up by the type of a sensor. A type that is not listed gives undefined, which leaves the
 * card without a tag.
 */
const PROTOCOLS: Record<string, string> = {
  CUSTOM_DRIVER: 'SCRIPTS',
  OVERLAY: 'SNMP',
  OS_INFO: 'SSH / WINRM',
};

const TYPES = 'MONITORING_DASHBOARDS.WIDGETS.TYPE';

const ofSite = (sensor: SupportedSensor): CatalogueCard => ({
  id: sensor.sensorId,
  title: sensor.displayName,
  tagDescription: translate('ALL_SITES'),
  icon: { iconName: getIconByCategory(sensor.category) },
  kind: kindOfSensor(sensor),
});

/**
 * A missing count is treated as 0. Only scripts can be unused: a CUSTOM_DRIVER sensor with no
 * count or 0 is, an OVERLAY sensor with 0 is not.
 */
const ofDevice = (sensor: SupportedSensor): CatalogueCard => ({
  id: sensor.sensorId,
  title: sensor.displayName,
  description: sensor.subTitle,
  tagDescription: translate('MONITORING_DASHBOARDS.WIDGETS.WIDGET_DESCRIPTION', {
    deviceCount: sensor.supportedDeviceCount ?? 0,
  }),
  tag: PROTOCOLS[sensor.type ?? ''],
  icon: { iconName: getIconByCategory(sensor.category) },
  columnsDescription: sensor.description,
  kind: kindOfSensor(sensor),
  isUnused: sensor.type === 'CUSTOM_DRIVER' && !sensor.supportedDeviceCount,
});

/** What tables can be made of, in the order in which the service tells it. */
export function builtInCards(sensors: readonly SupportedSensor[]): CatalogueCard[] {
  // Sensors of devices without a type are dropped here and in scriptCards too, so they appear
  // nowhere. Those of sites are picked by entityName alone and need no type.
  const ofDevices = sensors.filter(
    ({ entityName, type }) => entityName !== 'AGENT' && type && type !== 'CUSTOM_DRIVER',
  );
  const performance = translate(`${TYPES}.DEVICE_NETWORK_PERFORMANCE`);
  const ownValues = translate(`${TYPES}.OID.TITLE`);
  // With one sensor A of sites and an OVERLAY sensor B the result is A, Network performance, B,
  // Values of your own.
  return [
    ...sensors.filter(({ entityName }) => entityName === 'AGENT').map(ofSite),
    {
      id: 'DEVICE_NETWORK_PERFORMANCE',
      title: performance,
      tagDescription: translate('ALL_DEVICES'),
      icon: { iconName: 'domain-server' },
      kind: plainKind('DEVICE_NETWORK_PERFORMANCE', performance),
    },
    ...ofDevices.map(ofDevice),
    {
      id: 'CUSTOM_OID',
      title: ownValues,
      tag: translate('SNMP'),
      button: { iconName: 'plus' },
      kind: plainKind('CUSTOM_OID', ownValues),
    },
  ];
}

/**
 * The last card has no kind, which is what marks it as the way to the library.
 */
export const scriptCards = (sensors: readonly SupportedSensor[]): CatalogueCard[] => [
  ...sensors
    .filter(({ entityName, type }) => entityName !== 'AGENT' && type === 'CUSTOM_DRIVER')
    .map(ofDevice),
  {
    id: 'SCRIPT_LIBRARY',
    title: translate('DEVICE.DETAILS.DRIVER.ADD_SCRIPTS_FROM_LIBRARY'),
    tag: translate('SCRIPTS').toUpperCase(),
    button: { iconName: 'plus' },
  },
];
