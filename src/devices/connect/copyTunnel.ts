import { inject } from '@/platform/injector';
import { translate } from './connect.texts';

/** The address of a tunnel, for a client of one's own. */
export const copyTunnel = (address: string): void =>
  void inject('utilsService').copyOnClipboard(
    address,
    translate('DEVICE.DETAILS.CONNECT.TCP_CONNECTION.CLICK_TO_COPY_HOST_DONE.TITLE'),
    translate('DEVICE.DETAILS.CONNECT.TCP_CONNECTION.CLICK_TO_COPY_HOST_DONE.DESCRIPTION'),
    'clipboard',
  );
