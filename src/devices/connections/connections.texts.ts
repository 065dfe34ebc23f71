import { withTexts } from '@/platform/texts';

type ConnectionTexts = typeof connectionTexts;
declare module '@/platform/texts' {
  interface Texts extends ConnectionTexts {}
}

export const connectionTexts = {
  'DEVICE.DETAILS.CONNECTED_TO': 'Connected to',
  'DEVICE.DETAILS.POWERED_BY': 'Powered by',
  'DEVICE.DETAILS.CONTROLLED_BY': 'Controlled by',
  'DEVICE.DETAILS.HOST_OFFLINE': 'Offline',
  'DEVICE.DETAILS.PORT_OFF': 'Switched off',
  'DEVICE.DETAILS.CHANNEL': '{{band}}, channel {{channel}}',
  'DEVICE.DETAILS.CONSUMPTION': '{{watts}} W',
  'DEVICE.POE.TITLE': 'Power over Ethernet',
  'DEVICE.POE.PERCENTAGE': '{{percentage}}%',
  'DEVICE.POE.USAGE': '{{consumption}} of {{budget}} W',
  'DEVICE.POE.EXCEEDED': 'Nothing is left: ports may switch off.',
};

export const translate = withTexts(connectionTexts);
