import { counted } from '@/platform/counted';

type SharedAlertTexts = typeof sharedAlertTexts;
declare module '@/platform/texts' {
  interface Texts extends SharedAlertTexts {}
}

export const sharedAlertTexts = {
  'SHARED_ALERTS.HERE': 'Shared alerts',
  'SHARED_ALERTS.ON_DEVICE': 'Who is told when something happens to this device',
  'SHARED_ALERTS.ON_SITE': 'Who is told when something happens to this site',
  'SHARED_ALERTS.CHOOSE': 'Choose alerts',
  'SHARED_ALERTS.CHOOSE_FOR': 'Shared alerts of {{name}}',
  'SHARED_ALERTS.CHOOSE_FOR_MANY': 'Shared alerts of {{count}} selected',
  'SHARED_ALERTS.ACTIVE': 'On',
  'SHARED_ALERTS.NONE_ACTIVE': 'No shared alert watches here yet',
  'SHARED_ALERTS.OTHERS': 'Add one',
  'SHARED_ALERTS.CHANNELS.EMAIL': counted('e-mail', 'e-mails'),
  'SHARED_ALERTS.CHANNELS.SLACK': counted('Slack room', 'Slack rooms'),
  'SHARED_ALERTS.CHANNELS.MICROSOFT_TEAMS': counted('Teams room', 'Teams rooms'),
  'SHARED_ALERTS.CHANNELS.TELEGRAM': counted('Telegram chat', 'Telegram chats'),
  'SHARED_ALERTS.CHANNELS.WEBHOOK': counted('webhook', 'webhooks'),
  'SHARED_ALERTS.CHANNELS.TICKETING_SYSTEM': '{{count}} {{name}}',
  'SHARED_ALERTS.CLOSES_TICKETS': '· closes tickets',
  'SHARED_ALERTS.REMOVE_ALL': 'Remove all',
  'SHARED_ALERTS.REMOVE': 'Remove {{name}}',
  'SHARED_ALERTS.NOT_REMOVED': 'The shared alert was not removed',
  'SHARED_ALERTS.NOBODY': 'Nobody',
  'SHARED_ALERTS.OFF': '{{name}} (off)',
  'SHARED_ALERTS.SETTINGS': 'Alert settings',
  'SHARED_ALERTS.NO_OTHERS': 'There is no other shared alert',
  'SHARED_ALERTS_MODULE.TILE.NO_MONITORED_EVENTS': 'Nothing to watch here',
  'SHARED_ALERTS_MODULE.TILE.NO_MONITORED_EVENTS_POPUP.DESCRIPTION': ({
    isDevice,
  }: {
    isDevice?: unknown;
  }) =>
    `This alert watches nothing that can happen to a ${isDevice ? 'device' : 'site'}. Its events are:`,
};
