/**
 * Merges the names of the chat's icons into `Icons` of SvgIcon.
 */
type ChatIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ChatIcons {}
}

export const icons = { send: 'send' } as const;
