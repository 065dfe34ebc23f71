/*
 * Draws one row for a device that is known by its id and the moment it was first seen. Name,
 * maker, address and link come from one live read of the device service. When that read finds
 * nothing, a button takes the place of the link and opens a popup.
 */
import '@/components/banners/banners.texts';
import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import { CardRow } from '@/kit/cards/CardRow';
import { SquareSvgIcon } from '@/kit/cards/TintedIcon';
import { momentText } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './security.texts';

/** A device that joined the site, also when it has left since. */
export function DiscoveredDevice({ deviceId, firstSeen }: { deviceId: number; firstSeen: string }) {
  const { timezone, link, name, maker, ip } = useLive(() => {
    const one = inject('deviceService').getDevice(deviceId);
    // Each field copes with a missing device by itself, so the hint then shrinks to the first-seen
    // text, as empty parts are filtered out before joining.
    return {
      timezone: inject('agentService').getCurrentAgent()?.timezone,
      link: one && deviceLink(one),
      name: one?.enriched_name,
      maker: one?.enriched_vendor?.name,
      ip: one?.ip,
    };
  });

  const time = momentText(firstSeen, timezone);
  return (
    <CardRow
      mark={<SquareSvgIcon iconName="new-devices" color="dark-blue" />}
      name={
        link ? (
          <StateLink {...link}>{name}</StateLink>
        ) : (
          <button type="button" className="tvx-findings__gone" onClick={tellThatItLeft}>
            {translate('SECURITY.DEVICE_DISCOVERY.GONE')}
          </button>
        )
      }
      hint={[maker, ip, translate('SECURITY.DEVICE_DISCOVERY.FIRST_SEEN', { time })]
        .filter(Boolean)
        .join(' · ')}
    />
  );
}

/**
 * The row reads this constant while rendering, after the module has run, so it may stand below its
 * user.
 */
const tellThatItLeft = () =>
  inject('tvxPopup').alert({
    popupId: 'tvx-no-device-popup',
    type: 'positive',
    title: translate('SECURITY.DEVICE_DISCOVERY.NO_DEVICE_POPUP.TITLE'),
    subTitle: translate('SECURITY.DEVICE_DISCOVERY.NO_DEVICE_POPUP.SUBTITLE'),
    okText: translate('OK_GOT_IT'),
  });
