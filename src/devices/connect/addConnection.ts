import { isSecure } from '@/domain/devices/c2eProtocols';
import type { Device } from '@/domain/devices/Device';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { translate } from './connect.texts';
import { NewConnection } from './NewConnection';
import { openConnection } from './openConnection';

/** The service keeps them as one short text. */
const LONGEST = 395;

interface AddOptions {
  protocol?: 'tcp';
  onKept?: () => void;
  onTunnel?: (address: string) => void;
}

/** Asks for a port of a device, keeps the way there and opens it. */
export function addConnection(device: Device, { protocol, ...told }: AddOptions = {}): void {
  if (device.getCustomC2eServicesAsJSONString().length > LONGEST) {
    void inject('tvxPopup').alert({
      forceOpening: true,
      iconClass: 'notice2',
      title: translate('DEVICE.DETAILS.CONNECT.CONNECTIONS_NUMBER_LIMIT.TITLE'),
      subTitle: translate('DEVICE.DETAILS.CONNECT.CONNECTIONS_NUMBER_LIMIT.SUBTITLE'),
    });
    return;
  }
  openLayer(NewConnection, {
    deviceId: device.id,
    deviceName: device.enriched_name,
    ...(protocol && { protocol }),
    onConnect(service, port) {
      track('CONNECT_CREATE_REMOTE_CONNECTION', { protocol: service });
      // A second row for the same port would only confuse.
      const known = device.c2eServices.find((one) => one.service === service && one.port === port);
      const added = { service, port, method: 'custom', isSecure: isSecure(service) } as const;
      void openConnection(device, known ?? added, { isNew: !known, ...told });
    },
  });
}
