/*
 * Gives the address of a guide by filling its id into a translated text.
 */
import { translate } from '@/components/components.texts';

export const guideOf = ({ guide }: { guide: string }): string =>
  translate('USER_GUIDE_URL', { user_guide_id: guide });
