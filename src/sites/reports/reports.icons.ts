/**
 * Adds the icons of the reports to those SvgIcon knows.
 */
type ReportIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ReportIcons {}
}

export const icons = {
  changes: 'calendar-sync',
  'send-via-mail': 'send',
} as const;
