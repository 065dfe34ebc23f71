import '@/components/banners/banners.texts';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { translate } from '../panels.texts';

/** After a change, until the device tells its addresses again. */
export const AddressesOutdated = () => (
  <MessageBanner
    variant="warning"
    titleIconName="alert"
    titleText={translate('DEVICE.DETAILS.WYRESTORM.BANNER.TITLE')}
    description={translate('PANELS.NETWORK.RESTARTING')}
  />
);
