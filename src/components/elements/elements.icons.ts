/**
 * Maps icon names of elements to kit icons and types them.
 */
type ElementIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ElementIcons {}
}

export const icons = {
  'help-question-mark': 'circle-question-mark',
  info: 'info',
  play: 'play',
} as const;
