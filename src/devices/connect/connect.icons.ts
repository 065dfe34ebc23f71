/**
 * Names the icons for connections and adds them to the shared Icons type.
 */
type ConnectIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ConnectIcons {}
}

export const icons = {
  rdp: 'monitor',
  web: 'globe',
  ssh: 'square-terminal',
  'click-to-enter': 'square-arrow-out-up-right',
  unreachable: 'unplug',
} as const;
