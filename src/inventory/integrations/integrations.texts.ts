/*
 * Holds the few texts of the integrations panel and merges their keys into the shared Texts, where
 * the type checker finds them.
 */
import { withTexts } from '@/platform/texts';

type SiteIntegrationsTexts = typeof siteIntegrationsTexts;
declare module '@/platform/texts' {
  interface Texts extends SiteIntegrationsTexts {}
}

export const siteIntegrationsTexts = {
  'SITE_INTEGRATIONS.TITLE': 'Site Integrations',
  'SITE_INTEGRATIONS.UNSORTED': 'Integrations',
  'SITE_INTEGRATIONS.ADD': 'Connect a system',
};

export const translate = withTexts(siteIntegrationsTexts);
