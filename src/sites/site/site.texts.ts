type SiteTexts = typeof siteTexts;
declare module '@/platform/texts' {
  interface Texts extends SiteTexts {}
}

export const siteTexts = {
  'SITE.SCREENS': 'Screens of the site',
  'SITE.PATH': 'Path',
  'SITE.BEING_SET_UP': 'Being set up',
  'SITE.OPENING': 'Opening the site',
  'SITE.GONE': 'This site is no longer among yours',
  'SITE.GONE_HINT': 'Its owner has removed it or does not share it with you any more.',
  'SITE.NOT_OPEN': 'This site is not open any more',
  'SITE.NOT_OPEN_HINT': 'Another site was to be opened instead, which did not work.',
  'SITE.OPEN_AGAIN': 'Open it again',
  'SITE.DASHBOARD': 'Dashboard',
  'SITE.DEVICES': 'Devices',
  'SITE.DEVICES_ONLINE': '{{online}} online, {{offline}} offline',
  'SITE.DEVICES_FAILED': 'The devices could not be loaded',
  CONFIGURING_BE_PATIENT:
    'This site is being set up. Its devices appear by themselves within the next minutes.',
  CANT_CONNECT_SERVER: 'The service does not answer',
  PLEASE_TRY_AGAIN: 'You see what it said last. New figures follow as soon as it answers again.',
  AGENT_OFFLINE: 'The site is offline. You see how it was when it was last connected.',
  NETWORK_DELAYS: 'The site answers with delays',
  CONTACT_SUPPORT: 'If it stays like this, write to our support.',
  'DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.BANNER':
    'The site does not look for new devices: its automatic search is switched off.',
};
