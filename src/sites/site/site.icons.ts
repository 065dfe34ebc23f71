type SiteIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends SiteIcons {}
}

export const icons = {
  devices: 'monitor-smartphone',
} as const;
