import { withTexts } from '@/platform/texts';

type IntegrationTexts = typeof integrationTexts;
declare module '@/platform/texts' {
  interface Texts extends IntegrationTexts {}
}

export const integrationTexts = {
  'INTEGRATIONS.NEW': 'New',
  'INTEGRATIONS.CONNECTED': 'Connected',
};

export const translate = withTexts(integrationTexts);
