/**
 * Makes the icon names of the dashboards known to `SvgIcon`'s types.
 */
type DashboardIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends DashboardIcons {}
}

export const icons = {
  grip: 'grip-vertical',
  'own-window': 'picture-in-picture-2',
  'table-menu': 'ellipsis',
} as const;
