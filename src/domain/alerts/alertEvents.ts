import '../core/entities.texts';
import type { TextKey } from '@/platform/texts';

interface AlertEvent {
  id: string;
  name: TextKey;
}

export interface AlertEventGroup {
  name: TextKey;
  events: AlertEvent[];
}

/** What a shared alert can watch. The start of a group's key tells where: on devices or on sites. */
const ALERT_EVENTS = {
  device_events: {
    name: 'TEAM_ALERTS.DEVICE',
    events: [
      { id: 'device_offline', name: 'TEAM_ALERTS.DEVICE_OFFLINE' },
      { id: 'device_online', name: 'TEAM_ALERTS.DEVICE_ONLINE' },
      { id: 'device_heartbeat_lost', name: 'TEAM_ALERTS.DEVICE_HEARTBEAT_LOST' },
      { id: 'device_sensor_triggered', name: 'TEAM_ALERTS.DEVICE_SENSOR_TRIGGERED' },
      { id: 'device_tcp_service', name: 'TEAM_ALERTS.DEVICE_TCP_SERVICE' },
      { id: 'device_configuration_changed', name: 'TEAM_ALERTS.DEVICE_CONFIGURATION_CHANGED' },
    ],
  },
  agent_events: {
    name: 'TEAM_ALERTS.SITE',
    events: [
      { id: 'agent_offline', name: 'TEAM_ALERTS.AGENT_OFFLINE' },
      { id: 'agent_online', name: 'TEAM_ALERTS.AGENT_ONLINE' },
      { id: 'agent_new_device', name: 'TEAM_ALERTS.AGENT_NEW_DEVICE' },
      { id: 'agent_public_ip_changed', name: 'TEAM_ALERTS.AGENT_PUBLIC_IP_CHANGED' },
      { id: 'agent_lan_changed', name: 'TEAM_ALERTS.AGENT_LAN_CHANGED' },
      { id: 'agent_tcp_port_open', name: 'TEAM_ALERTS.AGENT_TCP_PORT_OPEN' },
      { id: 'agent_speed_test', name: 'TEAM_ALERTS.AGENT_SPEED_TEST' },
    ],
  },
  device_connection_performance_events: {
    name: 'TEAM_ALERTS.PERFORMANCE',
    events: [
      { id: 'device_round_trip_delay', name: 'TEAM_ALERTS.DEVICE_ROUND_TRIP_DELAY' },
      { id: 'device_packet_loss', name: 'TEAM_ALERTS.DEVICE_PACKET_LOSS' },
    ],
  },
} satisfies Record<string, AlertEventGroup>;

type AlertEventGroups = Partial<Record<keyof typeof ALERT_EVENTS, AlertEventGroup>>;

/** All groups, or those whose key begins with the prefix. Callers copy what they change. */
export function getGroupedEvents(prefix = ''): AlertEventGroups {
  return prefix
    ? Object.fromEntries(Object.entries(ALERT_EVENTS).filter(([key]) => key.startsWith(prefix)))
    : ALERT_EVENTS;
}

/** The events of those groups in one list. */
export const eventsOf = (prefix?: string): AlertEvent[] =>
  Object.values(getGroupedEvents(prefix)).flatMap(({ events }) => events);
