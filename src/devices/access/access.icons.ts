/**
 * Adds the icons of device access to the icon names of the kit, with the type derived from the
 * object itself.
 */
type AccessIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends AccessIcons {}
}

export const icons = {
  unlock: 'lock-open',
  key: 'key-round',
  'purpose-configuration': 'file-cog',
  'purpose-device': 'server',
  'purpose-driver': 'file-terminal',
  'purpose-os': 'monitor-cog',
} as const;
