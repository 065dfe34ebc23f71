import { MessageBanner } from '@/kit/messages/MessageBanner';
import type { IconName } from '@/kit/SvgIcon';

interface InformativeBannerProps {
  icon: IconName;
  type?: 'WARNING' | 'ALERT' | undefined;
  title: string;
  subtitle: string;
}

/** Something about a screen that a person should know before going on. */
export function InformativeBanner({ icon, type, title, subtitle }: InformativeBannerProps) {
  return (
    <MessageBanner
      variant={type === 'WARNING' ? 'positive' : 'negative'}
      titleIconName={icon}
      titleText={title}
      description={subtitle}
    />
  );
}
