/**
 * Adds the icon names of this feature to the Icons interface.
 */
type SharingIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends SharingIcons {}
}

export const icons = {
  invite: 'user-plus',
} as const;
