/*
 * Tells people that the backups of this device can be read but not restored, with a button to a
 * guide that opens in the external browser.
 */
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { StatusBanner } from '@/kit/status/StatusBanner';
import { externalBrowser } from '@/platform/externalBrowser';
import { translate } from './backups.texts';
import { guideLink } from './guideLink';

/** Backups are taken, but none can be restored. */
export function ReadOnlyDevice() {
  // There may be no guide to link to; then the banner stands without its button.
  const link = guideLink();
  return (
    <StatusBanner iconName="alert" firstRow={translate('DEVICE.UNLOCK.READ_ONLY_BANNER_TEXT')}>
      {link && (
        <Button
          type="navigation"
          height="small"
          rightIcon={<SvgIcon iconName="open-outside" size={1} />}
          onClick={() => externalBrowser.openUrl(link)}
        >
          {translate('DEVICE.UNLOCK.READ_ONLY_LEARN_MORE')}
        </Button>
      )}
    </StatusBanner>
  );
}
