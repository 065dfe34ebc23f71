/*
 * Offers the remote connections of a device as buttons, together with one that adds another. What
 * is shown is a small extract of the device, made by useDevice. The device itself is fetched only
 * at a press, so the actions work on its current state.
 */
import { canReach } from '@/devices/actions/actionRights';
import { addConnection } from '@/devices/connect/addConnection';
import { isConnecting, openConnection } from '@/devices/connect/openConnection';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { c2eProtocols } from '@/domain/devices/c2eProtocols';
import type { Device } from '@/domain/devices/Device';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { translate as translateKit } from '@/kit/kit.texts';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate as translateNetworks } from '../networks/networks.texts';
import { translate } from './deviceTable.texts';
import '../panels/PanelBadges.css';

/**
 * With twelve ways there are ten buttons and one that leads to the 'info' tab for the rest. With
 * exactly ten that extra button is left out.
 */
const SHOWN = 10;

/** The ways into a device from outside: each opens at a press. */
export function RemoteConnectionsCard() {
  const { deviceId, selectTab } = useDeviceHost();
  // A button is named by protocol and port. A service that c2eProtocols does not list goes by its
  // own key instead, so it still gets a name.
  const shown = useDevice((device) => ({
    isDummy: device.isDummy,
    right: canReach(device),
    ways: device.c2eServices.map((service) => ({
      name: `${c2eProtocols[service.service]?.name ?? service.service} ${service.port}`,
      isConnecting: isConnecting(device, service),
    })),
  }));
  // Nothing is drawn for a dummy or while there is no device to show. The hooks stand above this
  // line because they have to run at each render.
  if (!shown || shown.isDummy) return null;
  // Makes a click handler out of an action. If the device is gone by the time of the press, the
  // handler does nothing.
  const withDevice = (act: (device: Device) => unknown) => () => {
    const device = inject('deviceService').getDevice(deviceId);
    if (device) void act(device);
  };
  return (
    <TitledCard
      title={translate('DEVICE_ACTIONS.CONNECT')}
      hint={translate('DEVICE_ACTIONS.CONNECT_HINT')}
    >
      <div className="tvx-panel-badges">
        {shown.ways.slice(0, SHOWN).map(({ name, isConnecting }, index) => (
          <Button
            key={name}
            type="option"
            height="small"
            right={shown.right}
            loading={isConnecting}
            data-testid={`action-${name}`}
            onClick={withDevice((device) => {
              // The buttons are cut from the start of the list, so a button's index is also its
              // place in c2eServices. A list that has become too short gives undefined, and
              // nothing is opened.
              const service = device.c2eServices[index];
              return service && openConnection(device, service);
            })}
          >
            {name}
          </Button>
        ))}
        {shown.ways.length > SHOWN && (
          <Button type="option" height="small" variant="positive" onClick={() => selectTab('info')}>
            {translateNetworks('SEE_ALL')}
          </Button>
        )}
        <Button
          type="option"
          height="small"
          variant="positive"
          right={shown.right}
          leftIcon={<SvgIcon iconName="plus" size={1} />}
          onClick={withDevice((device) => addConnection(device))}
        >
          {translateKit('KIT.ADD')}
        </Button>
      </div>
    </TitledCard>
  );
}
