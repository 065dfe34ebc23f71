/*
 * Holds the wording for services and port mapping, and adds its keys to the platform's Texts. A
 * count of 1 gets the singular.
 */
import { figure } from '@/platform/figures';
import { withTexts } from '@/platform/texts';

type PortsTexts = typeof portsTexts;
declare module '@/platform/texts' {
  interface Texts extends PortsTexts {}
}

export const portsTexts = {
  'DEVICE.SERVICES.TITLE': 'Services',
  'DEVICE.PORT_MAPPING.TITLE': ({ count }: { count?: unknown }) =>
    count === 1 ? '1 device behind its ports' : `${figure(count)} devices behind its ports`,
};

export const translate = withTexts(portsTexts);
