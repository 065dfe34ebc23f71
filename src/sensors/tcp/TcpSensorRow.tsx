import { useDevice } from '@/devices/detail/DeviceHost';
import type { TcpSensor } from '@/domain/devices/sensors/tcpSensor';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { SvgIcon } from '@/kit/SvgIcon';
import { ReadingAge } from '../ReadingAge';
import { translate } from './tcp.texts';
import { nameOfSensor } from './tcpNames';

interface TcpSensorRowProps {
  tcpSensor: TcpSensor;
  /** Called by the button that deletes; without it there is none. */
  onDeleteTcpSensor?: (sensor: TcpSensor) => Promise<void>;
}

/** One watched port, and whether anything answered there the last time. */
export function TcpSensorRow({ tcpSensor, onDeleteTcpSensor }: TcpSensorRowProps) {
  const { description, port, status, lastUpdate } = tcpSensor;
  const name = nameOfSensor(tcpSensor);
  // While its site is offline nobody knows how it is now.
  const isFormer = useDevice((device) => device.getAgent()?.isOnline() === false);
  return (
    <CardRow
      name={name}
      hint={
        <>
          {description}
          {description && lastUpdate && ' · '}
          {lastUpdate && <ReadingAge time={lastUpdate} />}
        </>
      }
    >
      {!status && <Badge>{translate('DEVICE.DETAILS.VIGILS.NOT_TRIED', { port })}</Badge>}
      {status === 'ONLINE' && (
        <Badge {...(!isFormer && { variant: 'success', iconName: 'online' })}>
          {translate(`DEVICE.DETAILS.VIGILS.${isFormer ? 'WAS_ONLINE' : 'ONLINE'}`, { port })}
        </Badge>
      )}
      {status && status !== 'ONLINE' && (
        <Badge {...(!isFormer && { variant: 'negative', iconName: 'offline' })}>
          {translate('DEVICE.DETAILS.VIGILS.OFFLINE', { port })}
        </Badge>
      )}
      {onDeleteTcpSensor && (
        <Button
          type="navigation"
          aria-label={translate('DEVICE.DETAILS.VIGILS.REMOVE_TCP_SERVICE', { name })}
          onClick={() => void onDeleteTcpSensor(tcpSensor)}
        >
          <SvgIcon iconName="delete" />
        </Button>
      )}
    </CardRow>
  );
}
