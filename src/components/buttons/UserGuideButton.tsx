import '@/kit/layers/layers.texts';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { MOBILE_LAYOUT_BREAKPOINT } from '@/platform/platformDetector';
import { translate } from '../components.texts';
import { openUserGuide } from './openUserGuide';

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
      onClick={() => openUserGuide(userGuideLink)}
    >
      {isPhone ? icon : name}
    </Button>
  );
}
