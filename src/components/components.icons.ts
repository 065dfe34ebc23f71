type ComponentIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ComponentIcons {}
}

export const icons = {
  lock: 'lock',
} as const;
