/*
 * Draws the card of a transmitter or receiver, with its restart, its factory settings and windows
 * for further facts. One useDevice call derives what the card needs, while the windows get
 * productFacts or streamFacts as readers and run them anew. Rights to restart and restore depend
 * on the controller, which is looked up through hostOf.
 */
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { openInformation } from '../controls/InformationWindow';
import { productFacts } from '../controls/productFacts';
import { RebootRow } from '../controls/RebootRow';
import { WindowRow } from '../controls/WindowRow';
import { translate } from '../panels.texts';
import { openEndpoints } from './EndpointsWindow';
import { canAskHost, canRebootEndpoint, endpointKind, hostOf } from './endpointHost';
import { restoreFactorySettings } from './restoreFactorySettings';
import { streamFacts } from './streamFacts';

/** What sends sound and pictures into the network, or plays them. */
export function MatrixEndpoint() {
  const { deviceId } = useDeviceHost();
  // `restoring` is the right to restore, not a sign that it is under way. It is asked without an
  // ability, so a controller that can be reached is enough. The facts of the stream are counted
  // here and then discarded, since their window reads them again.
  const device = useDevice((device) => ({
    kind: endpointKind(device),
    restoring: canAskHost(device),
    hasStream: streamFacts(device).length > 0,
    controllerId: hostOf(device)?.controller.id,
  }));
  if (!device) return null;
  const { kind, restoring, hasStream, controllerId } = device;
  // The kind is part of the key, as in DEVICE.DETAILS.WYRESTORM.RECEIVER.PARAMETERS_TILE, so such
  // texts are needed for both kinds.
  const parameters = translate(`DEVICE.DETAILS.WYRESTORM.${kind}.PARAMETERS_TILE`);
  const stream = translate('DEVICE.DETAILS.WYRESTORM.STREAM');

  // Needs the full device, whereas the outer `device` holds derived values only, so it is fetched
  // at the click.
  function restore() {
    const device = inject('deviceService').getDevice(deviceId);
    if (device) void restoreFactorySettings(device);
  }
  // Without a controller the row of endpoints is left out, but the restore button stays, with the
  // reason as its hint.
  return (
    <TitledCard title={translate(`DEVICE.DETAILS.WYRESTORM.${kind}.TITLE`)}>
      <ul>
        <RebootRow canReboot={canRebootEndpoint} />
        <CardRow
          name={translate('DEVICE.DETAILS.WYRESTORM.RESTORE.LABEL')}
          hint={restoring !== true && translate(restoring)}
        >
          <Button height="small" right={restoring} onClick={restore}>
            {translate('DEVICE.DETAILS.WYRESTORM.RESTORE.NOW')}
          </Button>
        </CardRow>
        <WindowRow
          name={parameters}
          onClick={() => openInformation({ deviceId, title: parameters, read: productFacts })}
        />
        {hasStream && (
          <WindowRow
            name={stream}
            onClick={() => openInformation({ deviceId, title: stream, read: streamFacts })}
          />
        )}
        {controllerId !== undefined && (
          <WindowRow
            name={translate('DEVICE.DETAILS.WYRESTORM.ENDPOINTS')}
            onClick={() => openEndpoints({ controllerId, presentId: deviceId })}
          />
        )}
      </ul>
    </TitledCard>
  );
}
