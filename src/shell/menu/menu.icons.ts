/**
 * Gives the menu's icons their drawings and adds their names to those that SvgIcon accepts; the
 * type follows the table, so a new row is enough.
 */
type MenuIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends MenuIcons {}
}

export const icons = {
  'alert-settings': 'bell',
  'brontel-logo': 'monitor-smartphone',
  'inventory-dashboard': 'boxes',
  integrations: 'plug',
  'monitoring-dashboard': 'layout-dashboard',
  setup: 'sliders-horizontal',
  'account-settings': 'circle-user',
} as const;
