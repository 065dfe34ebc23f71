import { ScreenStrip } from '@/components/ScreenStrip';
import { translate } from './account.texts';

/** On every screen, as long as the account waits for its deletion. */
export const DeletionNotice = () => (
  <ScreenStrip variant="negative" firstRow={translate('ACCOUNT_DELETION_BANNER')} />
);
