import { MessageBanner } from '@/kit/messages/MessageBanner';
import { translate } from '../../banners/banners.texts';

/** What is particular to the devices of a maker; most have nothing. */
export function InformativeBar({ type }: { type: string }) {
  return (
    type === 'WYRESTORM' && (
      <MessageBanner
        variant="warning"
        className="tvx-wyrestorm-banner"
        titleIconName="icon-alert-stroke"
        titleText={translate('DEVICE.DETAILS.WYRESTORM.BANNER.TITLE')}
        description={translate('DEVICE.DETAILS.WYRESTORM.BANNER.MESSAGE')}
      />
    )
  );
}
