/*
 * Turns one trouble into a DetailBanner, choosing its wording, colours and button by the kind.
 * Where the remedy is an action on the device, the button appears only if possibleActions offers
 * it. Other kinds lead to the host at the far end or to an explanation, and some are mere words.
 */
import { inject } from '@/platform/injector';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { labelOf, possibleActions, runAction } from '../detail/possibleActions';
import { DetailBanner } from './DetailBanner';
import type { Trouble } from './deviceTroubles';
import { explainError } from './explainError';
import { translate } from './trouble.texts';

/** The device answers, but something about it needs a look. */
const warning = {
  tvxIconId: 'warning',
  tvxColor: 'notice',
  hasBannerMessageIcon: true,
  isLinkButton: true,
} as const;

/** One trouble in words, with the way to do something about it. */
export function TroubleBanner(trouble: Trouble) {
  const host = useDeviceHost();
  /** The actions that a trouble may lead to, with their names. */
  const actions = useDevice((device) =>
    possibleActions(device)
      .filter(({ id, edits }) => id === 'delete' || edits === 'address')
      .map((action) => ({ id: action.id, label: labelOf(action, device) })),
  );
  // Undefined if the device can not be deleted now. The banner for DOWN then has no label, and so
  // no button.
  const remove = actions?.find(({ id }) => id === 'delete');
  // The filter above lets through only 'delete' and what edits the address, so anything that is
  // not 'delete' is a way to choose an address. The first one is taken.
  const chooseAddress = actions?.find(({ id }) => id !== 'delete');

  // The kind also narrows the type: since, host, port and address are read only in the cases that
  // have them.
  switch (trouble.kind) {
    case 'DOWN':
      return (
        <DetailBanner
          backgroundColor="offline-opaque-10"
          bannerMessage={translate('DEVICE.THIS_DEVICE_WENT_DOWN')}
          bannerTime={trouble.since}
          buttonLabel={remove?.label}
          isLinkButton
          tvxColor="offline"
          tvxIconId="delete"
          callback={() => void runAction('delete', host)}
        />
      );
    // These three differ only in their text, whose key ends in the kind: NO_POWER reads
    // 'DEVICE.TROUBLE.NO_POWER'. The id is that of the host, so the button leaves this device and
    // opens the other one.
    case 'HOST_DOWN':
    case 'NO_POWER':
    case 'STILL_POWERED': {
      const { id, name } = trouble.host;
      return (
        <DetailBanner
          bannerMessage={translate(`DEVICE.TROUBLE.${trouble.kind}`, { name, port: trouble.port })}
          buttonLabel={translate('DEVICE.TROUBLE.OPEN_HOST', { name })}
          isLinkButton
          tvxColor="light-blue"
          callback={() => inject('deviceNavigationService').goToDevice(id, 'info')}
        />
      );
    }
    // The message stands even if no action edits the address; then just the button is missing. The
    // callback checks again because it is passed in either case.
    case 'NO_MAIN_ADDRESS':
      return (
        <DetailBanner
          {...warning}
          bannerMessage={translate('DEVICE.TROUBLE.NO_MAIN_ADDRESS', { address: trouble.address })}
          buttonLabel={chooseAddress && translate('DEVICE.TROUBLE.CHOOSE_ADDRESS')}
          callback={() => chooseAddress && void runAction(chooseAddress.id, host)}
        />
      );
    // No label is given, so these are shown without a button.
    case 'SITE_OFFLINE':
    case 'RESTARTING':
      return <DetailBanner bannerMessage={translate(`DEVICE.TROUBLE.${trouble.kind}`)} />;
    // Takes the kinds without a case of their own, such as ERROR and NOT_REFRESHED. A new kind
    // ends up here as well and needs a text under 'DEVICE.TROUBLE.' with its name.
    default:
      return (
        <DetailBanner
          {...warning}
          bannerMessage={translate(`DEVICE.TROUBLE.${trouble.kind}`)}
          buttonLabel={translate('HOW_TO_FIX')}
          callback={() => explainError(host.deviceId)}
        />
      );
  }
}
