import { ScreenStrip } from '@/components/ScreenStrip';
import { StateLink } from '@/components/StateLink';
import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';

interface SilenceBannerProps {
  icon: IconName;
  title: string;
  hint: string;
  /** Where people switch them on, if they may go there. */
  way: { label: string; state: string; params?: Record<string, unknown> };
  isInPlace?: boolean | undefined;
}

/** Nobody is told of some things, because alerts are off as a whole. */
export function SilenceBanner({ icon, title, hint, way, isInPlace }: SilenceBannerProps) {
  return (
    <ScreenStrip
      variant="notice"
      iconName={icon}
      firstRow={title}
      secondRow={hint}
      isInPlace={isInPlace}
    >
      {inject('canOpen')(way.state) && (
        <StateLink to={way.state} params={way.params ?? {}}>
          {way.label}
        </StateLink>
      )}
    </ScreenStrip>
  );
}
