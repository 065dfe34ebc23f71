/*
 * Draws the card that lists a device's ways in from outside, with buttons that add another port or
 * a TCP tunnel. A selector reduces the device to plain data for the rows, and ConnectionRow draws
 * each of them. Alongside, the card keeps asking which connections are open; until the first
 * answer comes, the rows are told that the state of their tunnels is unknown. Presses on the add
 * buttons go to addConnection.
 */
import { useAnswer } from '@/api/useAnswer';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate as translateAny } from '@/platform/texts';
import { canReach } from '../actions/actionRights';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { addConnection } from './addConnection';
import { ConnectionRow } from './ConnectionRow';
import { translate } from './connect.texts';
import { connectCardId } from './connectCardId';
import { deviceConnections } from './connectionsQuestion';
import { TrafficUsage } from './TrafficUsage';
import { wasUsedRecently, wayInto } from './ways';
import './ConnectCard.css';

const MINUTE = 60_000;

/** The ways into a device from outside. */
export function ConnectCard() {
  const { deviceId } = useDeviceHost();
  const device = useDevice((device) => ({
    siteId: device.agent_id,
    right: canReach(device),
    ways: device.c2eServices.map((service) => ({
      way: wayInto(device, service),
      isLatest: wasUsedRecently(device, service),
    })),
  }));
  // A failed question answers false instead of throwing, and the interval of 0 then ends the
  // asking. Before the first answer the value is undefined, which keeps the minute.
  const { answer: isTold } = useAnswer(deviceConnections(deviceId), {
    every: (isTold) => (isTold === false ? 0 : MINUTE),
    // Nobody has told yet whether a tunnel is open that a colleague has added meanwhile.
    since: device?.ways.filter(({ way }) => !way.service.isSecure).length,
  });
  // Stays below the hooks, which React needs in the same order on every render.
  if (!device) return null;
  // Only true means allowed. Anything else is the key of a reason, shown as the hint, and a plain
  // truth test would take it for permission.
  const isReachable = device.right === true;

  // Called while rendering, it returns the handler for the press. The device is looked up at the
  // press, because addConnection needs the whole device and not the selected data.
  const add = (protocol?: 'tcp') => () => {
    const device = inject('deviceService').getDevice(deviceId);
    if (device) addConnection(device, protocol && { protocol });
  };

  return (
    <TitledCard
      id={connectCardId(deviceId)}
      className="tvx-connect-card"
      title={translate('CONNECT.TITLE')}
      hint={device.right !== true && translateAny(device.right)}
      actions={
        <>
          <Button
            type="option"
            disabled={!isReachable}
            leftIcon={<SvgIcon iconName="plus" size={2} />}
            onClick={add()}
          >
            {translate('CONNECT.OTHER_PORT')}
          </Button>
          <Button
            type="option"
            disabled={!isReachable}
            leftIcon={<SvgIcon iconName="plus" size={2} />}
            onClick={add('tcp')}
          >
            {translate('CONNECT.TCP')}
          </Button>
        </>
      }
    >
      {device.ways.length === 0 && <p>{translate('CONNECT.NOTHING', { isReachable })}</p>}
      <ul hidden={device.ways.length === 0} aria-label={translate('CONNECT.TITLE')}>
        {device.ways.map(({ way, isLatest }) => (
          <ConnectionRow
            key={`${way.service.service} ${way.service.port} ${way.service.method}`}
            way={way}
            isLatest={isLatest}
            isUnknown={isTold === undefined}
          />
        ))}
      </ul>
      <TrafficUsage siteId={device.siteId} />
    </TitledCard>
  );
}
