/**
 * Maps the icon `live-ping` to 'activity' and adds it to `Icons`.
 */
type LivePingIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends LivePingIcons {}
}

export const icons = { 'live-ping': 'activity' } as const;
