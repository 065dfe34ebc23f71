/*
 * Holds the texts of the first-site screens, adds their keys to the shared Texts type and exports
 * the translate function that reads them.
 */
import { pageOf } from '@/platform/guidePage';
import { settings } from '@/platform/settings';
import { withTexts } from '@/platform/texts';

type FirstSiteTexts = typeof firstSiteTexts;
declare module '@/platform/texts' {
  interface Texts extends FirstSiteTexts {}
}

/**
 * The video's address is a function, so the settings are not read on import.
 */
export const firstSiteTexts = {
  'INSTALL_FIRST_AGENT.VIDEO': 'Watch how it is done',
  'INSTALL_FIRST_AGENT.VIDEO_URL': () => pageOf(settings.WEB_SITE_URL, '/first-site/'),
  NOT_INTERESTED_IN: 'Not interested in networks?',
  DISCOVER_BRONTEL_FOR_BUSINESS: 'Discover Brontel for Business',
};

export const translate = withTexts(firstSiteTexts);
