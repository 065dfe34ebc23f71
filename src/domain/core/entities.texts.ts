/*
 * Holds the English texts for alerts, outlet rights and a few failures, and exports the
 * `translate` that `withTexts` makes from them. The type of the object is also merged into the
 * platform's `Texts`, so one new line in `entityTexts` is enough to make its key known to both.
 */
import { withTexts } from '@/platform/texts';

export const entityTexts = {
  'TEAM_ALERTS.DEVICE': 'Device',
  'TEAM_ALERTS.DEVICE_OFFLINE': 'Device went offline',
  'TEAM_ALERTS.DEVICE_ONLINE': 'Device is back online',
  'TEAM_ALERTS.DEVICE_HEARTBEAT_LOST': 'Device stopped answering',
  'TEAM_ALERTS.DEVICE_SENSOR_TRIGGERED': 'Sensor out of range',
  'TEAM_ALERTS.DEVICE_TCP_SERVICE': 'TCP service up or down',
  'TEAM_ALERTS.DEVICE_CONFIGURATION_CHANGED': 'Configuration changed',
  'TEAM_ALERTS.PERFORMANCE': 'Connection performance',
  'TEAM_ALERTS.DEVICE_ROUND_TRIP_DELAY': 'High round-trip delay',
  'TEAM_ALERTS.DEVICE_PACKET_LOSS': 'Packet loss',
  'TEAM_ALERTS.SITE': 'Site',
  'TEAM_ALERTS.AGENT_OFFLINE': 'Site went offline',
  'TEAM_ALERTS.AGENT_ONLINE': 'Site is back online',
  'TEAM_ALERTS.AGENT_NEW_DEVICE': 'New device on the network',
  'TEAM_ALERTS.AGENT_PUBLIC_IP_CHANGED': 'Public IP address changed',
  'TEAM_ALERTS.AGENT_LAN_CHANGED': 'Network configuration changed',
  'TEAM_ALERTS.AGENT_TCP_PORT_OPEN': 'Open TCP port found',
  'TEAM_ALERTS.AGENT_SPEED_TEST': 'Internet speed below the limit',

  YOU_CANNOT_PERFORM: 'Only the owner of the site can do this',

  'OUTLET.RIGHTS.HOST_LOCKED': 'Only once the device that it belongs to is unlocked',
  'OUTLET.RIGHTS.HOST_OFFLINE': 'The device that it belongs to is offline',
  'OUTLET.RIGHTS.NO_CYCLE': 'It can only be switched off and on',
  'OUTLET.RIGHTS.OFF': 'It is switched off',
  'OUTLET.RIGHTS.READ_ONLY': "It can't be switched from here",
  'OUTLET.RIGHTS.SWITCHING': 'It is being switched',
  'OUTLET.RIGHTS.UNKNOWN': 'Nobody knows whether it is on',

  'ITGLUE.CONFIGURATION_DELETED': 'The configuration was deleted',
  UNABLE_TO_RETRIEVE_DATA: 'Unable to retrieve data',
};

/**
 * Derived from the object, so the list of keys can't drift from the texts. The values are plain
 * strings to the type checker, which lets a wording change without touching any type.
 */
type EntityTexts = typeof entityTexts;

declare module '@/platform/texts' {
  // An interface merges with others of its name, so this adds keys to `Texts` and leaves those of
  // other modules in place.
  interface Texts extends EntityTexts {}
}

export const translate = withTexts(entityTexts);
