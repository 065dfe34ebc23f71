/**
 * Adds the icon names that nodes need to those SvgIcon accepts.
 */
type ControllerIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends ControllerIcons {}
}

export const icons = {
  keypad: 'grid-3x3',
  light: 'lightbulb',
  therm: 'thermometer',
} as const;
