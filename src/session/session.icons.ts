/**
 * Merges the names of the icons below into the interface of SvgIcon, so that the compiler knows
 * them.
 */
type SessionIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends SessionIcons {}
}

export const icons = {
  'welcome-internet': 'globe',
  'welcome-router': 'router',
  'welcome-switch': 'network',
  'welcome-access-point': 'wifi',
  'welcome-server': 'server',
  'welcome-camera': 'cctv',
  'welcome-printer': 'printer',
} as const;
