import './siteAlerts.texts';
import type { PresentationRules } from '@/domain/core/presentationRules';
import type { TextKey } from '@/platform/texts';
import type { SiteAlertName } from '../profiles/alertProfileHandlers';

interface NetworkEvent {
  name: SiteAlertName;
  label: TextKey;
  /** What an account must be offered to see it. */
  rule?: keyof PresentationRules['alerts'];
  /** The name that analytics has for the event. */
  subject?: string;
}

/** What can happen to the network as a whole. */
export const networkEvents: readonly NetworkEvent[] = [
  { name: 'status', label: 'ALERTS.SITE_STATUS', subject: 'CONNECTION' },
  { name: 'new-device', label: 'ALERTS.NEW_DEVICE', subject: 'NEW_DEVICE' },
  {
    name: 'new-security-issue',
    label: 'ALERTS.NEW_SECURITY_ISSUE',
    rule: 'can_see_tcp_open_port_alert',
    subject: 'SECURITY',
  },
  {
    name: 'network-performance-decay',
    label: 'ALERTS.SLOW_INTERNET',
    rule: 'can_see_network_performance',
    subject: 'NETWORK_EVENTS',
  },
  { name: 'wan-change', label: 'ALERTS.WAN_CHANGE', rule: 'can_see_public_ip_change_alert' },
  {
    name: 'lan-change',
    label: 'ALERTS.LAN_CHANGE',
    rule: 'can_see_lan_configuration_change_alert',
  },
];
