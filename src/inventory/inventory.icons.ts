/**
 * Merges the inventory's icon names into the Icons of SvgIcon, with their values kept literal.
 */
type InventoryIcons = typeof icons;
declare module '@/kit/SvgIcon' {
  interface Icons extends InventoryIcons {}
}

export const icons = {
  filter: 'funnel',
  'sites-map': 'map',
  'speed-test': 'gauge',
  'security-scan': 'shield-check',
  'routed-network': 'network',
  vlan: 'git-fork',
} as const;
