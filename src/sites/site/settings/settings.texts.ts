/*
 * Holds the words of the settings screen and of its card for the local web page, and adds their
 * keys to `Texts`. The entries of the dialog are functions that choose their words by the
 * `enabled` that `PortStatus` passes.
 */
import { type Dictionary, withTexts } from '@/platform/texts';

type SiteSettingTexts = typeof siteSettingTexts;
declare module '@/platform/texts' {
  interface Texts extends SiteSettingTexts {}
}

/**
 * `enabled` is the state before the change, so true gives 'Turn off'. `satisfies` checks the
 * entries but keeps their exact keys, from which `SiteSettingTexts` is derived.
 */
export const siteSettingTexts = {
  'SITE.SETTINGS.NONE': 'Nothing to set here',
  'SITE.SETTINGS.NONE_HINT': 'Your account may see this site, but not change how it is set up.',
  'PORT_STATUS.SECTION_TITLE': 'Local web page',
  'PORT_STATUS.TOGGLE_DESCRIPTION':
    'The collector shows a page with its state to everybody on the network of the site.',
  'PORT_STATUS.LABEL': 'Show the page on port 3000',
  'PORT_STATUS.POPUP.TITLE': ({ enabled }) =>
    enabled ? 'Turn the local web page off?' : 'Turn the local web page on?',
  'PORT_STATUS.POPUP.POPUP_DESCRIPTION': ({ enabled }) =>
    enabled
      ? 'Nobody on the network of the site can open the page of the collector any more.'
      : 'Everybody on the network of the site can open the page of the collector.',
  'PORT_STATUS.POPUP.OK_BUTTON': ({ enabled }) => (enabled ? 'Turn off' : 'Turn on'),
  'PORT_STATUS.NOT_CHANGED': 'The local web page was not changed',
} satisfies Dictionary;

export const translate = withTexts(siteSettingTexts);
