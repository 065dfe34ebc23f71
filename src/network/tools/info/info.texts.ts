/*
 * Holds the English texts of the network info, makes a translate from them and adds their keys to
 * the shared Texts interface.
 */
import { withTexts } from '@/platform/texts';

type InfoTexts = typeof infoTexts;
declare module '@/platform/texts' {
  interface Texts extends InfoTexts {}
}

/**
 * NetworkFacts uses the translated names of its rows as React keys, so two rows of one card must
 * not get the same text.
 */
export const infoTexts = {
  'NETWORK_INFO.INTERNET': 'Internet access',
  'NETWORK_INFO.PUBLIC_IP': 'Public IP address',
  'NETWORK_INFO.HOST': 'Host name',
  'NETWORK_INFO.PROVIDER': 'Provider',
  'NETWORK_INFO.NETWORK': 'Network of the provider',
  'NETWORK_INFO.RANGE': 'Address range',
  'NETWORK_INFO.COUNTRY': 'Country',
  'NETWORK_INFO.LOCAL': 'Local network',
  'NETWORK_INFO.GATEWAY': 'Gateway',
  'NETWORK_INFO.DHCP': 'DHCP server',
  'NETWORK_INFO.DNS': 'DNS server',
  'NETWORK_INFO.INTERFACE': 'Interface {{name}}',
  'NETWORK_INFO.JUST_CREATED': 'The collector has not looked at its network yet',
  'NETWORK_INFO.JUST_CREATED_HINT': 'A new site has this a few minutes after its first connection.',
};

export const translate = withTexts(infoTexts);
