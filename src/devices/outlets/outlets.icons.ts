/**
 * Adds the icon name used for outlets to SvgIcon's known icons.
 */
type OutletIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends OutletIcons {}
}

export const icons = { unlink: 'unlink' } as const;
