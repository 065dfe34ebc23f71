/**
 * Adds the icons of the device history to the kit's `Icons` type, each with a file path or a plain
 * name.
 */
type HistoryIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends HistoryIcons {}
}

export const icons = {
  'device-config-1': './configuration.svg',
  'config-change': './changed.svg',
  misalignment: './misaligned.svg',
  'reboot-arrow-up': './up.svg',
  'reboot-arrow-down': './down.svg',
  'ip-conflict-detected': 'split',
  'ip-conflict-resolved': 'merge',
  unknown: 'info',
} as const;
