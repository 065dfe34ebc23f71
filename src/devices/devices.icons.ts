type DeviceIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends DeviceIcons {}
}

export const icons = {
  more: 'ellipsis',
  select: 'list-checks',
  'sorted-down': 'arrow-down',
  'sorted-up': 'arrow-up',
} as const;
