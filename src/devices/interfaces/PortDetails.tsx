/*
 * Puts together the card of one port: a status badge, a close button, the devices at the port,
 * facts on power and speed, and the traffic history. The time since when the device is away is
 * worked out once and then steers both the badge and the marked stretch in the history. The facts
 * and the history are handed to DevicesAtPort as its children.
 */
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import { fromNow } from '@/platform/dates';
import { Fact } from '../detail/Fact';
import { DevicesAtPort } from './DevicesAtPort';
import { translate } from './interfaces.texts';
import { PortHistory } from './PortHistory';
import { portLook, statusText } from './PortMark';
import { speedText } from './portColumns';
import { isMissing, type ShownPort } from './readPorts';
import './PortDetails.css';

interface PortDetailsProps {
  port: ShownPort;
  /**
   * Also runs when the link of the port has changed, so the card closes after a change.
   */
  onClose: () => void;
}

/** One port: what is plugged in, its power and speed, and what passes through it over time. */
export function PortDetails({ port, onClose }: PortDetailsProps) {
  const { index, number, name, plugged } = port;
  // Set only for a missing port whose device has a known start of absence. A missing port without
  // that time keeps the plain status text and no negative badge.
  const since = isMissing(port) ? plugged?.since : undefined;
  // The port's name becomes a hint only if it adds something: port 5 named "Port 5" or just "5"
  // gets none.
  const title = translate('DEVICE.INTERFACES.PORT', { number });
  return (
    <TitledCard
      title={title}
      hint={name !== title && name !== number && name}
      className="tvx-port-details"
      actions={
        <>
          <Badge
            variant={since ? 'negative' : port.operation === 'operation-up' ? 'success' : 'neutral'}
            iconName={portLook(port)?.icon}
          >
            {since
              ? translate('DEVICE.INTERFACES.DOWN_FOR', {
                  span: fromNow(since, { withoutSuffix: true }),
                })
              : statusText(port)}
          </Badge>
          <Button
            type="navigation"
            aria-label={translate('DEVICE.INTERFACES.CLOSE', { number })}
            onClick={onClose}
          >
            <SvgIcon iconName="close" />
          </Button>
        </>
      }
    >
      <DevicesAtPort port={port} onChanged={onClose}>
        <dl>
          {port.poe.state !== 'no-poe' && (
            <Fact name={translate('DEVICE.INTERFACES.POE')}>{poeText(port.poe)}</Fact>
          )}
          <Fact name={translate('DEVICE.INTERFACES.LINK_SPEED')}>
            {port.operation === 'operation-up'
              ? speedText(port)
              : translate('DEVICE.INTERFACES.NO_LINK')}
          </Fact>
        </dl>
        {index !== undefined && (
          <PortHistory index={index} number={number} missingSince={since ?? undefined} />
        )}
      </DevicesAtPort>
    </TitledCard>
  );
}

/**
 * The order of the checks matters: off comes first, then no reading, then a reading with or
 * without its share. 7 watts at 5 percent gives "7 W, 5% of the switch", and 0 watts is still a
 * reading and gives "0 W". The caller leaves out "no-poe", which has no text of its own here and
 * would read as a port with power on.
 */
function poeText({ state, watts, percentage }: ShownPort['poe']): string {
  if (state === 'poe-off') return translate('DEVICE.INTERFACES.POE_OFF');
  if (watts === undefined) return translate('DEVICE.INTERFACES.POE_IDLE');
  return percentage === undefined
    ? translate('DEVICE.INTERFACES.WATTS', { watts })
    : translate('DEVICE.INTERFACES.WATTS_OF_ALL', { watts, percentage });
}
