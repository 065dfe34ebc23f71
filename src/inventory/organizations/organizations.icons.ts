/**
 * Maps the organization icon to building-2 and adds it to Icons.
 */
type OrganizationsIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends OrganizationsIcons {}
}

export const icons = { organization: 'building-2' } as const;
