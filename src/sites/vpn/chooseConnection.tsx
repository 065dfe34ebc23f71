/*
 * Asks how to connect to a device and starts addConnection with the answer. The first button
 * leaves the protocol open, the second sets it to tcp. The caller's onCreated goes along as
 * onKept, and showTunnel as onTunnel, which puts the address of a tunnel into a second popup where
 * a click copies it.
 */
import { addConnection } from '@/devices/connect/addConnection';
import { translate as translateConnect } from '@/devices/connect/connect.texts';
import { copyTunnel } from '@/devices/connect/copyTunnel';
import type { Device } from '@/domain/devices/Device';
import { Button } from '@/kit/Button';
import { Label } from '@/kit/Label';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from './vpn.texts';

/** A page in a window, or a tunnel for a client of one's own. */
export function chooseConnection(device: Device, onCreated: () => void): void {
  void inject('tvxPopup').alert({
    type: 'positive',
    popupId: 'newConnectionChoicePopup',
    iconClass: 'click-to-enter',
    title: translate('VPN.NEW_CONNECTION'),
    subTitle: device.enriched_name,
    okText: translate('CANCEL'),
    okType: 'tvx-neutral',
    contentTemplate: ({ closeCurrentPopup }) => {
      // Calling add only makes the click handler, so nothing starts while the popup is drawn.
      // Without a protocol the key is left out of the options altogether instead of being passed
      // as undefined.
      const add = (protocol?: 'tcp') => () => {
        // Closes the choice first, so that it isn't still open when addConnection begins.
        closeCurrentPopup();
        addConnection(device, {
          ...(protocol && { protocol }),
          onKept: onCreated,
          onTunnel: showTunnel,
        });
      };
      return (
        <div className="tvx-choose-connection">
          <Button width="grow" onClick={add()}>
            {translate('VPN.IN_WINDOW')}
          </Button>
          <Button width="grow" onClick={add('tcp')}>
            {translate('VPN.TUNNEL')}
          </Button>
        </div>
      );
    },
  });
}

function showTunnel(address: string): void {
  void inject('tvxPopup').alert({
    forceOpening: true,
    type: 'positive',
    iconClass: 'tick2',
    title: translateConnect('DEVICE.DETAILS.CONNECT.TCP_CONNECTION.TITLE'),
    subTitle: translateConnect('DEVICE.DETAILS.CONNECT.TCP_CONNECTION.SUBTITLE'),
    contentTemplate: (
      <Label isLink onClick={() => copyTunnel(address)}>
        {address} <SvgIcon iconName="clipboard" size={2} />
      </Label>
    ),
  });
}
