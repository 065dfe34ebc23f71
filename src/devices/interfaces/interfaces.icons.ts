/**
 * Maps the port icons' names to glyphs and makes them known to SvgIcon's types.
 */
type InterfaceIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends InterfaceIcons {}
}

export const icons = { 'port-off': 'ban', 'port-power': 'zap' } as const;
