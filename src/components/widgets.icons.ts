/**
 * Maps icon names to drawings and merges them into the Icons of SvgIcon.
 */
type WidgetIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends WidgetIcons {}
}

export const icons = {
  chart: 'chart-line',
  clock: 'clock',
  filter: 'funnel',
  help: 'circle-question-mark',
  plug: 'plug',
  'unknown-border': 'circle-question-mark',
} as const;
