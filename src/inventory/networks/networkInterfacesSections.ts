/*
 * Describes the three kinds of networks as data: their texts, what people may do with them and the
 * page where they are looked after. The panel walks through the list and draws a card from each
 * entry, so the cards need few cases of their own.
 */
import '@/network/subnets/subnets.texts';
import type { IconName } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import { translate } from './networks.texts';

/** What a collector watches, beyond its own network too. */
export type NetworkKind = 'attached_networks' | 'routed_networks' | 'external_hosts';

export interface NetworkSection {
  /**
   * Serves as the key into the loaded networks and as the card's test id. The card also compares
   * it with 'routed_networks' to choose popups over the page.
   */
  id: NetworkKind;
  title: string;
  description: string;
  fullDescription: string;
  /**
   * A key, unlike the translated texts beside it; the popup hands it on to LearnMore as it is.
   */
  guideLink: TextKey;
  /** What a cell says of so many. */
  getCellTitle(howManyNetworks: number): string;
  /** People add and remove some; the others are found. */
  canAdd: boolean;
  canRemove: boolean;
  /**
   * The action appears only if both the label and the icon are set.
   */
  addButtonLabel?: string;
  addButtonIcon?: IconName;
  /** Where people look after them. */
  page(agentId: number): { to: string; params: Record<string, unknown> };
}

/**
 * The order here is the order of the cards. Most texts are translated as this module loads, so
 * their texts files have to be imported before; getCellTitle translates at each call, because it
 * needs the number.
 */
export const networkInterfacesSections: readonly NetworkSection[] = [
  {
    id: 'attached_networks',
    title: translate('NETWORK_INTERFACES.ATTACHED_NETWORKS.TITLE'),
    description: translate('NETWORK_INTERFACES.ATTACHED_NETWORKS.DESCRIPTION'),
    fullDescription: translate('NETWORK_INTERFACES.ATTACHED_NETWORKS.FULL_DESCRIPTION'),
    guideLink: 'NETWORK_INTERFACES.ATTACHED_NETWORKS.GUIDE_LINK',
    getCellTitle: (howManyNetworks) =>
      translate('NETWORK_INTERFACES.ATTACHED_NETWORKS.CELL_TITLE', { howManyNetworks }),
    canAdd: false,
    canRemove: false,
    // Attached networks are shown on a tab of a wider screen, so the tab goes along with the
    // agent.
    page: (agentId) => ({ to: 'app.agent.nettools', params: { agentId, tab: 'info' } }),
  },
  {
    id: 'routed_networks',
    title: translate('NETWORK_INTERFACES.ROUTED_NETWORKS.TITLE'),
    description: translate('NETWORK_INTERFACES.ROUTED_NETWORKS.DESCRIPTION'),
    fullDescription: translate('NETWORK_INTERFACES.ROUTED_NETWORKS.FULL_DESCRIPTION'),
    guideLink: 'NETWORK_INTERFACES.ROUTED_NETWORKS.GUIDE_LINK',
    getCellTitle: (howManyNetworks) =>
      translate('NETWORK_INTERFACES.ROUTED_NETWORKS.CELL_TITLE', { howManyNetworks }),
    canAdd: true,
    canRemove: true,
    addButtonLabel: translate('NETWORK_INTERFACES.ROUTED_NETWORKS.ADD'),
    addButtonIcon: 'plus',
    page: (agentId) => ({ to: 'app.agent.externalSubnet', params: { agentId } }),
  },
  {
    id: 'external_hosts',
    title: translate('NETWORK_INTERFACES.EXTERNAL_HOSTS.TITLE'),
    description: translate('NETWORK_INTERFACES.EXTERNAL_HOSTS.DESCRIPTION'),
    fullDescription: translate('NETWORK_INTERFACES.EXTERNAL_HOSTS.FULL_DESCRIPTION'),
    guideLink: 'NETWORK_INTERFACES.EXTERNAL_HOSTS.GUIDE_LINK',
    getCellTitle: (howManyNetworks) =>
      translate('NETWORK_INTERFACES.EXTERNAL_HOSTS.CELL_TITLE', { howManyNetworks }),
    canAdd: true,
    canRemove: true,
    addButtonLabel: translate('NETWORK_INTERFACES.EXTERNAL_HOSTS.MANAGE'),
    addButtonIcon: 'edit',
    // The "edit" action leads here as well, as the card has no popup for external hosts.
    page: (agentId) => ({ to: 'app.agent.external_ip', params: { agentId } }),
  },
];
