import '@/kit/layers/layers.texts';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { externalBrowser } from '@/platform/externalBrowser';
import { MOBILE_LAYOUT_BREAKPOINT } from '@/platform/platformDetector';
import { translate } from '../components.texts';

/** Opens what the user guide says about a screen, or its first page. */
export function UserGuideButton({ userGuideLink }: { userGuideLink?: string | undefined }) {
  const isPhone = useMediaQuery(`(width < ${MOBILE_LAYOUT_BREAKPOINT}px)`);
  const icon = <SvgIcon iconName="help" size="small" />;
  const name = translate('POPUP.USER_GUIDE');
  return (
    <Button
      type="navigation"
      aria-label={name}
      leftIcon={!isPhone && icon}
      onClick={() => externalBrowser.openUrl(userGuideLink || translate('USER_GUIDE_URL'))}
    >
      {isPhone ? icon : name}
    </Button>
  );
}
