import { useWrite } from '@/api/useWrite';
import type { TcpService } from '@/domain/organizations/tcpServiceTable';
import { Badge } from '@/kit/Badge';
import { CardRow } from '@/kit/cards/CardRow';
import { AddMark } from '../AddMark';
import type { SensorPlace } from '../sensorPlace';
import { addingTcpSensor, addTcpSensor } from './changeTcpSensors';

interface TcpServiceRowProps {
  place: SensorPlace;
  tcpService: TcpService;
  /** The port is watched already, maybe for another service. */
  isWatched: boolean;
}

/** A service of the catalogue, with the button that watches it on its usual port. */
export function TcpServiceRow({ place, tcpService, isWatched }: TcpServiceRowProps) {
  const { name, description, defaultPort } = tcpService;
  const { run, isBusy } = useWrite(
    () => addTcpSensor(place, tcpService, defaultPort),
    addingTcpSensor(place),
  );
  return (
    <CardRow name={name} hint={description}>
      <Badge>{String(defaultPort)}</Badge>
      <AddMark name={name} isAdded={isWatched} isAdding={isBusy} onAdd={() => void run()} />
    </CardRow>
  );
}
