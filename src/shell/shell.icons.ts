/**
 * Names the shell's icons and adds them to SvgIcon's typed set.
 */
type ShellIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ShellIcons {}
}

export const icons = {
  menu: 'menu',
  'menu-logo': './logo.svg',
  'sign-out': 'log-out',
} as const;
