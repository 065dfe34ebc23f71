type DeviceIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends DeviceIcons {}
}

export const icons = {
  // A star would stand for favourites.
  'important-device': 'flag',
  more: 'ellipsis',
  select: 'list-checks',
} as const;
