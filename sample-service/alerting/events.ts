/** What a shared alert can watch. */
export const EVENTS = [
  'device_offline',
  'device_online',
  'device_heartbeat_lost',
  'device_sensor_triggered',
  'device_tcp_service',
  'device_configuration_changed',
  'device_round_trip_delay',
  'device_packet_loss',
  'agent_offline',
  'agent_online',
  'agent_new_device',
  'agent_public_ip_changed',
  'agent_lan_changed',
  'agent_tcp_port_open',
  'agent_speed_test',
];
