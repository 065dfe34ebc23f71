/**
 * Merges the names of these icons into the Icons interface of SvgIcon.
 */
type VariableIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends VariableIcons {}
}

export const icons = {
  'alerts-active': 'bell-ring',
  'alerts-add': 'bell-plus',
  'alerts-stroke': 'bell',
  details: 'panel-right-open',
  history: 'chart-line',
} as const;
