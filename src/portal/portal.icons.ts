/**
 * Adds this folder's icon names to those that `SvgIcon` accepts.
 */
type PortalIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends PortalIcons {}
}

export const icons = { clipboard: 'clipboard' } as const;
