import { useWrite } from '@/api/useWrite';
import type { TcpService } from '@/domain/organizations/tcpServiceTable';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { SvgIcon } from '@/kit/SvgIcon';
import { addingTcpSensor, addTcpSensor, type TcpPlace } from './changeTcpSensors';
import { translate } from './tcp.texts';

interface TcpServiceRowProps {
  place: TcpPlace;
  tcpService: TcpService;
  /** Its port is watched already, for whatever service. */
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
      {isWatched ? (
        <Badge variant="success" iconName="tick">
          {translate('DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.ADDED')}
        </Badge>
      ) : (
        <Button
          type="option"
          variant="positive"
          loading={isBusy}
          aria-label={translate('DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.ADD', { name })}
          onClick={() => void run()}
        >
          <SvgIcon iconName="plus" />
        </Button>
      )}
    </CardRow>
  );
}
