/**
 * Maps the names used for categories of values to the names of the drawings, and merges the former
 * into the Icons interface of SvgIcon by declaration.
 */
type WidgetCategoryIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends WidgetCategoryIcons {}
}

/** What sets of values are about. */
export const icons = {
  braces: 'braces',
  'computer-chip': 'cpu',
  'computer-ram': 'memory-stick',
  'domain-server': 'chart-network',
  'ethernet-port': 'ethernet-port',
  fan: 'fan',
  'firewall-2': 'brick-wall-fire',
  'hw-controller': 'circuit-board',
  'info-2': 'info',
  'network-warning': 'triangle-alert',
  'server-2': 'server',
  storage: 'hard-drive',
} as const;
