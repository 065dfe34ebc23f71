/**
 * Maps the icon names of the security screen to symbols and declares them for SvgIcon.
 */
type SecurityIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends SecurityIcons {}
}

export const icons = {
  'default-password': 'key-round',
  'marked-safe': 'shield-check',
  'new-devices': 'radar',
  'open-port': 'door-open',
  upnp: 'waypoints',
} as const;
