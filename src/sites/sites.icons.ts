/**
 * Pairs icon names with others and merges their exact types into Icons.
 */
type SiteIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends SiteIcons {}
}

export const icons = {
  'fit-map': 'maximize',
  'no-network': 'cloud-off',
  'site-offline': 'wifi-off',
  'zoom-in': 'plus',
  'zoom-out': 'minus',
} as const;
