import { withTexts } from '@/platform/texts';

type NetworkProblemTexts = typeof networkProblemTexts;
declare module '@/platform/texts' {
  interface Texts extends NetworkProblemTexts {}
}

export const networkProblemTexts = {
  'KIT.WRONG_IP_ADDRESS': 'Enter an address such as 192.168.1.20',
  'KIT.WRONG_HOST': 'Enter an address or a host name, such as printer.office.example',
  'KIT.WRONG_PORT': 'Enter a number from 1 to 65535',
  'KIT.WRONG_SUBNET_MASK': 'Enter a mask such as 255.255.255.0',
};

export const translate = withTexts(networkProblemTexts);
