/*
 * Adds the page's menu label to the application's texts, apart from the larger set in
 * integrations.texts.
 */
import { withTexts } from '@/platform/texts';

type IntegrationsLabels = typeof integrationsLabels;
declare module '@/platform/texts' {
  interface Texts extends IntegrationsLabels {}
}

export const integrationsLabels = {
  'SIDEMENU.SETUP.SERVICES_DRIVERS': 'Integrations',
};

export const translate = withTexts(integrationsLabels);
