/**
 * Names the icon of snoozed alerts and adds it to Icons.
 */
type SiteAlertIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends SiteAlertIcons {}
}

export const icons = {
  'alert-snoozed': 'alarm-clock',
} as const;
