/*
 * Draws a button that opens a page of the user guide in the external browser. The given link wins
 * over the general one, and without either there is no button. The width of the window decides
 * between an icon alone and an icon with a name.
 */
import '@/kit/layers/layers.texts';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { externalBrowser } from '@/platform/externalBrowser';
import { MOBILE_LAYOUT_BREAKPOINT } from '@/platform/platformDetector';
import { translate } from '../components.texts';
import { guideFor } from './guideFor';

interface UserGuideButtonProps {
  userGuideLink?: string | undefined;
  /** It stands on dark ground. */
  isDarkMode?: boolean | undefined;
}

/** Opens what the user guide says about a screen, or its first page. */
export function UserGuideButton({ userGuideLink, isDarkMode = false }: UserGuideButtonProps) {
  const isPhone = useMediaQuery(`(width < ${MOBILE_LAYOUT_BREAKPOINT}px)`);
  const link = guideFor(userGuideLink);
  // Stands below the media query hook, which has to run on every render.
  if (!link) return null;
  const icon = <SvgIcon iconName="help" size="small" />;
  const name = translate('POPUP.USER_GUIDE');
  // On a phone the icon becomes the content and the written name goes, so aria-label keeps the
  // button named.
  return (
    <Button
      type="navigation"
      className={isDarkMode ? 'tvx-night' : undefined}
      aria-label={name}
      leftIcon={!isPhone && icon}
      onClick={() => externalBrowser.openUrl(link)}
    >
      {isPhone ? icon : name}
    </Button>
  );
}
