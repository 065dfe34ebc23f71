import { withTexts } from '@/platform/texts';

type ChannelTexts = typeof channelTexts;
declare module '@/platform/texts' {
  interface Texts extends ChannelTexts {}
}

export const channelTexts = {
  'CHANNELS.YOU': 'You',
  'CHANNELS.TELEGRAM': 'Telegram',
  'CHANNELS.OTHER_TICKET_SYSTEMS': 'Ticket systems',
  'CHANNELS.SHOW_TICKET_SYSTEMS': 'Show them',
  'CHANNELS.HIDE_TICKET_SYSTEMS': 'Hide them',
  'CHANNELS.SEARCH': 'Search names and addresses',
  'CHANNELS.REMOVE': 'Leave out {{name}}',
  'MONITORING_PROFILES.CONTACT_CHANNELS.SEARCH': 'Search channels',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.TITLE': 'Contact channels',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.MOBILE_TITLE': 'Channels',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.TITLE': 'Where alerts are sent',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.DESCRIPTION_1':
    'A shared alert reaches the channels that are chosen for it.',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.DESCRIPTION_2': 'You can add',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.EMAILS': 'e-mail addresses,',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.MESSAGING': 'messengers, ticket systems',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.AND': 'and',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.WEBHOOKS': 'webhooks',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.CONFIGURED': 'Set up',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.NOT_CONFIGURED': 'Not set up yet',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.COUNT': '{{count}} of {{limit}} channels',
  'ALERTS_SETTINGS.CONTACT_CHANNELS.DELETE': 'Delete {{name}}',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.NOT_ADDED': 'The channel was not added',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.NOT_DELETED': 'The channel was not deleted',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.NAME_TOO_LONG': 'Use at most 255 characters',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ENDPOINT_ALREADY_EXISTS': 'You have this channel already',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ADD_TELEGRAM.CHAT_ID': 'Chat ID',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DONT_FORGET_TO_LINK': 'The channel is there',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.NEW_CHANNEL_CREATED_BUT_NEEDS_LINKING':
    'Nothing is sent to it yet: choose it in a shared alert.',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.TITLE':
    'Delete this {{channelName}}?',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.DO_YOU_WANT_DELETE_ENDPOINT':
    'No alerts will be sent to {{endpoint}} any more.',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.TURNS_OFF':
    'Shared alerts that reach nobody else are turned off: {{names}}.',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.SILENT_CONDITIONS':
    'Conditions on values that tell nobody else then tell nobody.',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.REMOVING_ENDPOINT':
    'Deleting the channel',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.ENDPOINT_REMOVED': 'Channel deleted',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.LIMIT_REACHED_POPUP.TITLE': 'No room for another channel',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.LIMIT_REACHED_POPUP.SUBTITLE':
    'You have {{limit}} channels, the most there can be. Delete one that nobody needs any more.',
  'SHARED_ALERTS_MODULE.SHARED_ALERT_DISABLED': 'A shared alert was switched off',
  'SHARED_ALERTS_MODULE.THE_SHARED_ALERT_IS_DISABLED':
    '“{{name}}” had no other channel. Choose one for it, and switch it on again.',
};

export const translate = withTexts(channelTexts);
