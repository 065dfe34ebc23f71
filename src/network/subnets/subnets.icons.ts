/**
 * Adds `gateway` to the icon names that SvgIcon accepts.
 */
type SubnetIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends SubnetIcons {}
}

export const icons = { gateway: 'router' } as const;
