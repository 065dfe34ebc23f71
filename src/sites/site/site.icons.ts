/**
 * Gives the icon names used around a site their drawings, and adds these names to the `Icons` type
 * of `SvgIcon`.
 */
type SiteIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends SiteIcons {}
}

/**
 * `as const` keeps the values as literal types instead of plain strings.
 */
export const icons = {
  alerts: 'bell',
  'alerts-off': 'bell-off',
  cresnet: 'cable',
  customer: 'building-2',
  devices: 'monitor-smartphone',
  'manufacturer-support': 'headset',
  network: 'network',
  projects: 'clipboard-list',
  'remote-access': 'key-round',
  security: 'shield-check',
  'security-issues': 'shield-alert',
  zigbee: 'radio',
} as const;
