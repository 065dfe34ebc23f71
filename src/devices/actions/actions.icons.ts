/**
 * Merges the icon names of the device actions into `Icons`.
 */
type ActionIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ActionIcons {}
}

export const icons = {
  'auto-wake': 'alarm-clock',
  'main-ip': 'network',
  'offline-rule': 'timer',
  wake: 'sunrise',
} as const;
