/*
 * Draws one sensor as a card row: its name, a hint with description and age of the reading, and a
 * badge for the last result. The badge has three cases: no status yet, ONLINE, and any other
 * status, which counts as offline. Whether the state of the site is unknown decides if the result
 * is shown as current or as past. The delete button only hands the sensor to the callback, and
 * asking and deleting are left to the owner of the row.
 */
import { useDevice } from '@/devices/detail/DeviceHost';
import { isStateUnknown } from '@/domain/core/isStateUnknown';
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
  // When this is true the last result can't be taken as current, so both badges lose their colour
  // and icon. ONLINE on port 80 then reads "Was online, port 80", while an offline badge keeps its
  // text.
  const isPast = useDevice((device) => isStateUnknown(device.getAgent()));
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
        <Badge {...(!isPast && { variant: 'success', iconName: 'online' })}>
          {translate(`DEVICE.DETAILS.VIGILS.${isPast ? 'WAS_ONLINE' : 'ONLINE'}`, { port })}
        </Badge>
      )}
      {status && status !== 'ONLINE' && (
        <Badge {...(!isPast && { variant: 'negative', iconName: 'offline' })}>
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
