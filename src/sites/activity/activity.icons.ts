/**
 * Gives each icon name used by the activity log its drawing, and adds these names to those that
 * SvgIcon accepts.
 */
type ActivityIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ActivityIcons {}
}

export const icons = {
  'alerts-tile': 'bell',
  cogwheel: 'settings',
  'conversation-chat-text': 'message-circle',
  'device-config-2': './restored.svg',
  'note-stroke': 'sticky-note',
  'photo-camera': 'camera',
  ping: 'activity',
  'rdp-stroke': 'screen-share',
  reboot_01: 'power',
  'ssh-stroke': 'terminal',
  vpn: 'key-round',
  'web-stroke': 'globe',
} as const;
