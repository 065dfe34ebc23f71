import { Button } from '@/kit/Button';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from '../site/siteAlerts.texts';

interface SilenceBannerProps {
  icon: IconName;
  title: string;
  hint: string;
  /** Where people switch them on, if they may go there. */
  screen?: { state: string; params: Record<string, unknown> } | undefined;
}

/** Over settings that have no effect, because alerts are off as a whole. */
export function SilenceBanner({ icon, title, hint, screen }: SilenceBannerProps) {
  const isOffered = screen && inject('canOpen')(screen.state);
  return (
    <MessageBanner variant="warning" titleIconName={icon} titleText={title} description={hint}>
      {isOffered && (
        <Button
          type="option"
          height="small"
          mt="sm"
          onClick={() => inject('router').stateService.go(screen.state, screen.params)}
        >
          {translate('ALERTS.GO_TO_SWITCH')}
        </Button>
      )}
    </MessageBanner>
  );
}
