/*
 * Holds the wording of the networks part and registers its keys with the shared `Texts` interface,
 * so that the type checker knows them. Plain strings carry `{{...}}` placeholders, one entry is a
 * function because its wording depends on a value, and the guide links are computed by `guidePage`
 * once, when the module loads. `translate` is bound to this dictionary; `entriesOf` uses it to
 * build the badge titles.
 */
import { guidePage } from '@/platform/guidePage';
import { type Dictionary, withTexts } from '@/platform/texts';

type NetworksTexts = typeof networksTexts;
/**
 * Merges the keys into the interface of the other module. It has an effect on types only, so
 * nothing of it is left at run time.
 */
declare module '@/platform/texts' {
  interface Texts extends NetworksTexts {}
}

export const networksTexts = {
  'NETWORK_INTERFACES.TITLE': 'Watched networks',
  'NETWORK_INTERFACES.ABOUT': 'What are these: {{title}}',
  'NETWORK_INTERFACES.ROUTED_NETWORKS.ADD': 'Add a routed network',
  'NETWORK_INTERFACES.EXTERNAL_HOSTS.MANAGE': 'Manage external hosts',
  'AGENT.NETWORK_MONITORING_ISSUE.MONITORED_ON_LIMITED_IP_ADDRESS_RANGE':
    'Its first addresses are watched, not all',
  SEE_ALL: 'Show all',
  'NETWORK_INTERFACES.ATTACHED_NETWORKS.TITLE': 'Attached networks',
  'NETWORK_INTERFACES.ATTACHED_NETWORKS.DESCRIPTION': 'The collector stands in them.',
  'NETWORK_INTERFACES.ATTACHED_NETWORKS.FULL_DESCRIPTION':
    'The collector finds and watches every device in the networks that it is attached to. For another one, give it a network card or a VLAN there.',
  'NETWORK_INTERFACES.ATTACHED_NETWORKS.GUIDE_LINK': guidePage('networks/'),
  'NETWORK_INTERFACES.ATTACHED_NETWORKS.CELL_TITLE': '{{howManyNetworks}} attached',
  'NETWORK_INTERFACES.ATTACHED_NETWORKS.BADGE_TITLE': ({ address, netmask, name, allowed }) =>
    `${name}: ${address}/${netmask}${allowed === false ? ', not watched' : ''}`,
  'NETWORK_INTERFACES.ROUTED_NETWORKS.TITLE': 'Routed networks',
  'NETWORK_INTERFACES.ROUTED_NETWORKS.DESCRIPTION': 'They are reached through a router.',
  'NETWORK_INTERFACES.ROUTED_NETWORKS.FULL_DESCRIPTION':
    'Networks behind a router that lets the collector through. It finds their devices by ping, and where you ask for it by open TCP ports too.',
  'NETWORK_INTERFACES.ROUTED_NETWORKS.CELL_TITLE': '{{howManyNetworks}} routed',
  'NETWORK_INTERFACES.ROUTED_NETWORKS.BADGE_TITLE': '{{name}}: {{address}}/{{netmask}}',
  'NETWORK_INTERFACES.EXTERNAL_HOSTS.TITLE': 'External hosts',
  'NETWORK_INTERFACES.EXTERNAL_HOSTS.DESCRIPTION': 'Single devices anywhere else.',
  'NETWORK_INTERFACES.EXTERNAL_HOSTS.FULL_DESCRIPTION':
    'Hosts outside the networks of the site, such as a website or a server in the cloud, that the collector watches by their address.',
  'NETWORK_INTERFACES.EXTERNAL_HOSTS.GUIDE_LINK': guidePage('external-hosts/'),
  'NETWORK_INTERFACES.EXTERNAL_HOSTS.CELL_TITLE': '{{howManyNetworks}} external',
  'NETWORK_INTERFACES.EXTERNAL_HOSTS.BADGE_TITLE': '{{name}}: {{primary_ip_address}}',
} satisfies Dictionary;

export const translate = withTexts(networksTexts);
