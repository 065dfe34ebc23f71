/**
 * Maps icon names to literal strings and merges them into the kit's `Icons` interface.
 */
type ComponentIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ComponentIcons {}
}

export const icons = {
  chart: 'chart-line',
  clock: 'clock',
  filter: 'funnel',
  help: 'circle-question-mark',
  lock: 'lock',
  plug: 'plug',
  'unknown-border': 'circle-question-mark',
} as const;
