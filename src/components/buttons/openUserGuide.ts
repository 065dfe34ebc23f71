import { externalBrowser } from '@/platform/externalBrowser';
import { translate } from '../components.texts';

/** What the user guide says about a screen, or its first page. */
export const openUserGuide = (userGuideLink: string | undefined): void =>
  externalBrowser.openUrl(userGuideLink || translate('USER_GUIDE_URL'));
