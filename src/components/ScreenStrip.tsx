import { Portal, PortalTarget } from '@/kit/layers/Portal';
import { StatusBanner, type StatusBannerProps } from '@/kit/status/StatusBanner';

/** Stands under the header of a screen, and its tabs: strips from wherever come here. */
export const StripPlace = () => <PortalTarget name="strips" />;

interface ScreenStripProps extends StatusBannerProps {
  /** It is about a part of the screen, such as a side panel, and stays there. */
  isInPlace?: boolean | undefined;
}

/** Tells what lasts while the screen is open: something is down or paused. */
export const ScreenStrip = ({ isInPlace = false, ...props }: ScreenStripProps) => (
  <Portal to="strips" detach={!isInPlace}>
    <StatusBanner {...props} />
  </Portal>
);
