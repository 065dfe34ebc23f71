type ElementIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ElementIcons {}
}

export const icons = {
  info: 'info',
  play: 'play',
} as const;
