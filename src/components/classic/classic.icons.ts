/**
 * Names icons for classic screens and merges their types into the kit's Icons interface.
 */
type ClassicIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ClassicIcons {}
}

export const icons = {
  'logo-full': './logo-full.svg',
  person: 'user-round',
} as const;
