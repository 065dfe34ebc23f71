import './siteAlerts.texts';
import type { RootState } from '@/domain/core/store';
import type { TextKey } from '@/platform/texts';
import type { SiteAlertName } from '../profiles/alertProfileHandlers';

interface NetworkEvent {
  name: SiteAlertName;
  label: TextKey;
  /** What an account must be offered to see it. */
  item?: keyof RootState['alerts']['items'];
  /** As analytics calls it. */
  subject?: string;
}

/** What can happen to the network as a whole. */
export const networkEvents: readonly NetworkEvent[] = [
  { name: 'status', label: 'ALERTS.SITE_STATUS', subject: 'CONNECTION' },
  { name: 'new-device', label: 'ALERTS.NEW_DEVICE', subject: 'NEW_DEVICE' },
  {
    name: 'new-security-issue',
    label: 'ALERTS.NEW_SECURITY_ISSUE',
    item: 'tcpOpenPortAlert',
    subject: 'SECURITY',
  },
  {
    name: 'network-performance-decay',
    label: 'ALERTS.SLOW_INTERNET',
    item: 'networkPerformance',
    subject: 'NETWORK_EVENTS',
  },
  { name: 'wan-change', label: 'ALERTS.WAN_CHANGE', item: 'publicIpChangeAlert' },
  { name: 'lan-change', label: 'ALERTS.LAN_CHANGE', item: 'lanConfigurationChangeAlert' },
];
