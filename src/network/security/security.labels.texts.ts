/*
 * Holds the titles of the security screen and its kinds, apart from the other texts so that the
 * feature's states can use them early.
 */
import { withTexts } from '@/platform/texts';

type SecurityLabels = typeof securityLabels;
declare module '@/platform/texts' {
  interface Texts extends SecurityLabels {}
}

export const securityLabels = {
  'SECURITY.TITLE': 'Security',
  'SECURITY.OPEN_PORTS': 'Open ports',
  'SECURITY.PASSWORDS': 'Default passwords',
  'SECURITY.UPNP': 'UPnP',
  'SECURITY.NEW_DEVICES': 'New devices',
};

export const translate = withTexts(securityLabels);
