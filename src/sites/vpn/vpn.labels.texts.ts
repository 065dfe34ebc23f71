/*
 * Holds the title of the page and makes a translate function for it.
 */
import { withTexts } from '@/platform/texts';

type VpnLabels = typeof vpnLabels;
declare module '@/platform/texts' {
  interface Texts extends VpnLabels {}
}

export const vpnLabels = { 'VPN.PAGE': 'Remote access' };

export const translate = withTexts(vpnLabels);
