import type { IconName } from '@/kit/SvgIcon';
import type { LogEntry } from './activityRequests';

/** Icons by the type of an entry, followed by its subtype where there is one. */
const iconsMap: Record<string, IconName> = {
  device_note: 'note',
  click2enter_rdp: 'log-rdp',
  click2enter_http: 'log-web',
  click2enter_https: 'log-web',
  click2enter_ssh: 'terminal',
  click2enter_tcp: 'terminal',
  click2enter_terminated_rdp: 'log-rdp',
  click2enter_terminated_http: 'log-web',
  click2enter_terminated_https: 'log-web',
  click2enter_terminated_ssh: 'terminal',
  click2enter_terminated_tcp: 'terminal',
  vpn_started: 'log-vpn',
  vpn_terminated: 'log-vpn',
  click_limit_reached: 'warning',
  agent_alert_level: 'alerts',
  agent_alert_level_auto_enable: 'alerts',
  rtd_live_scan: 'radio-chart',
  chat_started: 'chat2',
  chat_resolved: 'chat2',
  chat_operator_joined: 'chat2',
  chat_operator_left: 'chat2',
  cresnet_node_reboot: 'alert-reboot',
  device_reboot: 'rebooting',
  update_firmware: 'settings',
  terminate_application: 'settings',
  device_configuration_restore: 'log-restored',
  device_custom_driver_execute: 'log-script',
  outlet_power_on: 'alert-reboot',
  outlet_power_off: 'alert-reboot',
  outlet_power_cycle: 'rebooting',
  outlet_network_configuration: 'settings',
  outlet_factory_reset: 'settings',
  factory_reset: 'settings',
  camera_snapshot: 'log-snapshot',
  camera_streaming: 'log-video',
};

/** Without one for entries that are new to this application. */
export const iconOf = ({ type, subtype }: Pick<LogEntry, 'type' | 'subtype'>) =>
  iconsMap[subtype ? `${type}_${subtype}` : type];
