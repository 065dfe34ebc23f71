/*
 * Turns the options of one notice into the kit's message banner, with an optional close button, a
 * mail link to support and up to two buttons. It keeps no state: pressing a button only runs its
 * callback, so whoever passes onCloseButton has to take the notice away. By default that callback
 * does nothing.
 */
import { Box } from '@/kit/Box';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { translate } from '../../banners/banners.texts';
import type { MessageBannerOptions } from '../../banners/messageBannerListService';
import { TvxButton } from '../TvxButton';

/** One notice. Its texts are plain, and never cut. */
export function TvxMessageBanner({
  bannerType = 'positive',
  title = '',
  message,
  mainButtonLabel,
  mainButtonCallback,
  secondaryButtonType = 'control',
  secondaryButtonLabel,
  secondaryButtonCallback,
  showContactSupport = false,
  showCloseButton = true,
  onCloseButton = () => {},
}: MessageBannerOptions) {
  // Whatever is not negative gets the success look and a tick. The main button receives bannerType
  // itself, so there the types can still look different.
  const isNegative = bannerType === 'negative';
  // The callbacks of the two lower buttons run without the click event, and one that is missing
  // makes the press do nothing. The box around them is left out when neither has a label, so it
  // adds no empty gap.
  return (
    <MessageBanner
      variant={isNegative ? 'negative' : 'success'}
      titleIconName={isNegative ? 'warning' : 'tick'}
      titleText={title}
      titleTextThreshold={Number.POSITIVE_INFINITY}
      description={message}
      descriptionTextThreshold={Number.POSITIVE_INFINITY}
      button={
        showCloseButton
          ? { iconName: 'close', label: translate('CLOSE'), onClick: onCloseButton }
          : undefined
      }
    >
      {showContactSupport && (
        <a href={`mailto:${translate('SUPPORT_MAIL')}`}>{translate('BANNER.CONTACT_SUPPORT')}</a>
      )}
      {(mainButtonLabel || secondaryButtonLabel) && (
        <Box gap="sm" mt="sm" flexWrap="wrap">
          {secondaryButtonLabel && (
            <TvxButton
              type={secondaryButtonType}
              label={secondaryButtonLabel}
              onClick={() => secondaryButtonCallback?.()}
            />
          )}
          {mainButtonLabel && (
            <TvxButton
              type={bannerType}
              label={mainButtonLabel}
              onClick={() => mainButtonCallback?.()}
            />
          )}
        </Box>
      )}
    </MessageBanner>
  );
}
