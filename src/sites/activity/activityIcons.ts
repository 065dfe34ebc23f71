import type { IconName } from '@/kit/SvgIcon';
import type { LogEntry } from './activityRequests';

/** By the type of an entry, followed by its subtype where there is one. Several lie on one another. */
const iconsMap: Record<string, IconName | readonly IconName[]> = {
  device_note: 'note-stroke',
  click2enter_rdp: 'rdp-stroke',
  click2enter_http: 'web-stroke',
  click2enter_https: 'web-stroke',
  click2enter_ssh: 'ssh-stroke',
  click2enter_tcp: 'ssh-stroke',
  click2enter_terminated_rdp: 'rdp-stroke',
  click2enter_terminated_http: 'web-stroke',
  click2enter_terminated_https: 'web-stroke',
  click2enter_terminated_ssh: 'ssh-stroke',
  click2enter_terminated_tcp: 'ssh-stroke',
  vpn_started: 'vpn',
  vpn_terminated: 'vpn',
  click_limit_reached: 'warning',
  agent_alert_level: 'alerts-tile',
  agent_alert_level_auto_enable: 'alerts-tile',
  rtd_live_scan: 'ping',
  chat_started: 'conversation-chat-text',
  chat_resolved: 'conversation-chat-text',
  chat_operator_joined: 'conversation-chat-text',
  chat_operator_left: 'conversation-chat-text',
  cresnet_node_reboot: 'reboot_01',
  device_reboot: 'rebooting',
  update_firmware: 'cogwheel',
  terminate_application: 'cogwheel',
  device_configuration_restore: ['device-config-1', 'device-config-2'],
  device_custom_driver_execute: 'braces',
  outlet_power_on: 'reboot_01',
  outlet_power_off: 'reboot_01',
  outlet_power_cycle: 'rebooting',
  outlet_network_configuration: 'cogwheel',
  outlet_factory_reset: 'cogwheel',
  factory_reset: 'cogwheel',
  camera_snapshot: 'photo-camera',
  camera_streaming: 'camera',
};

/** None for entries that are new to this application. */
export const iconsOf = ({ type, subtype }: Pick<LogEntry, 'type' | 'subtype'>): IconName[] =>
  [iconsMap[subtype ? `${type}_${subtype}` : type] ?? []].flat();
