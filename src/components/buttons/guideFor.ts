import { translate } from '../components.texts';

/** What the user guide says about a screen, or its first page; empty while there is no guide. */
export const guideFor = (userGuideLink: string | undefined): string =>
  userGuideLink || translate('USER_GUIDE_URL');
