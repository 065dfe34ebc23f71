import { translate } from '../access/access.texts';

/** The page of the user guide about configurations. */
export const guideLink = (): string => translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.GUIDE_URL');
