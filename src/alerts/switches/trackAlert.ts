/*
 * Reports a switched alert to analytics, with the page taken from the router's current state.
 */
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import type { ContactType } from '@/requests/devices/deviceTcpServices';

const pages: Record<string, string> = {
  'app.agent.alerts': 'Alerts Settings',
  'app.agent.detail': 'Device Details',
  'app.agent.nettools': 'Network Performance',
};

/** Which alert was switched, by which way of telling, and where. */
export function trackAlert(event: string, medium: ContactType, more: object = {}): void {
  const { name = '' } = inject('router').globals.current;
  // A state without an entry in pages is sent as an empty page. What is in more comes last and can
  // replace either field.
  track(event, {
    current_page: pages[name] ?? '',
    channel: medium === 'email' ? 'Email' : 'Notification',
    ...more,
  });
}
