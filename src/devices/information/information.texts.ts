/*
 * Holds the texts of the information sections, the portal's address among them, and the translate
 * function that their components share.
 */
import { withTexts } from '@/platform/texts';

type InformationTexts = typeof informationTexts;
declare module '@/platform/texts' {
  interface Texts extends InformationTexts {}
}

export const informationTexts = {
  SYSTEM: 'System',
  'OS_INFO.NAME': 'Name',
  'OS_INFO.VERSION': 'Version',
  'OS_INFO.BUILD': 'Build',
  'OS_INFO.FIRMWARE': 'Firmware',
  // A function instead of a pattern, because the field's name goes into the middle of a sentence:
  // "Serial number" becomes "Edit serial number".
  EDIT_FIELD: ({ field }: Record<string, unknown>) => `Edit ${String(field).toLowerCase()}`,
  ADD_FIELD: ({ field }: Record<string, unknown>) => `Add a ${String(field).toLowerCase()}`,
  DISCOVERED_AUTOMATICALLY: 'Discovered automatically',
  'DEVICE.DETAILS.MAKER_SUPPORT': 'Support',
  'DEVICE.DETAILS.MAKER_SUPPORT_OFFERED': 'Offered by {{maker}}',
  'DEVICE.DETAILS.NETGEAR.DESCRIPTION': 'Manage this device in the NETGEAR portal',
  'DEVICE.DETAILS.NETGEAR.PORTAL_LINK': 'https://insight.netgear.com/',
};

export const translate = withTexts(informationTexts);
