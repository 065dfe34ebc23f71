/*
 * Draws one way into a device as a row, with buttons that depend on the state found in its Way.
 * The buttons copy the address of a tunnel, open the connection, or close or remove it; the work
 * itself is done by copyTunnel, openConnection, closeTunnel and removeConnection. The row keeps no
 * state of its own about the connection, so it changes when its parent passes a new Way. The line
 * under the name comes from hintOf.
 */
import { useMediaQuery } from '@/components/useMediaQuery';
import { c2eProtocols } from '@/domain/devices/c2eProtocols';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from './connect.texts';
import { copyTunnel } from './copyTunnel';
import { openConnection } from './openConnection';
import { closeTunnel, removeConnection } from './removeConnection';
import type { Way } from './ways';
import './ConnectionRow.css';

interface ConnectionRowProps {
  way: Way;
  /** Whether its tunnel is open is not known yet. */
  isUnknown?: boolean;
  /** Marked among many: rows that changed places would slip away under the pointer. */
  isLatest?: boolean;
}

/** One way into a device: opens it, and ends what stays open. */
export function ConnectionRow({ way, isUnknown = false, isLatest = false }: ConnectionRowProps) {
  // The address needs the room.
  const isPhone = useMediaQuery('(max-width: 767px)');
  // An address brings the copy button, and a tunnel that is open takes away the connect button.
  // The cross closes an open tunnel, otherwise it removes a custom connection; it is absent while
  // connecting, so that nothing is removed halfway.
  const { deviceId, deviceName, service, isConnecting, isTunnelOpen, isPageOpen, address, right } =
    way;
  const { port, isSecure, method } = service;
  const protocol = c2eProtocols[service.service];
  // A service without an entry in c2eProtocols has neither name nor label to show, so its row is
  // left out.
  if (!protocol) return null;

  // Looks the device up at the press and does nothing if it is gone. The action starts within the
  // same press, which openConnection needs for its window. No options are passed, so the
  // connection counts as one that the device already has.
  const withDevice = (act: typeof openConnection | typeof closeTunnel) => () => {
    const device = inject('deviceService').getDevice(deviceId);
    if (device) void act(device, service);
  };

  return (
    <CardRow
      mark={<span className="tvx-connection__protocol">{protocol.name}</span>}
      name={protocol.label}
      hint={hintOf(way, isLatest)}
    >
      {address && (
        <Button
          aria-label={translate('CONNECT.COPY')}
          leftIcon={!isPhone && <SvgIcon iconName="clipboard" size={2} />}
          onClick={() => copyTunnel(address)}
        >
          {isPhone ? <SvgIcon iconName="clipboard" /> : translate('CONNECT.COPY')}
        </Button>
      )}
      {!isTunnelOpen && (
        <Button
          aria-label={translate(isPageOpen ? 'CONNECT.OPEN_AGAIN' : 'CONNECT.CONNECT_TO', {
            name: deviceName,
            port,
          })}
          loading={isConnecting || (isUnknown && !isSecure)}
          right={right}
          onClick={withDevice(openConnection)}
        >
          {translate(isPageOpen ? 'CONNECT.OPEN' : 'CONNECT.TITLE')}
        </Button>
      )}
      {(isTunnelOpen || method === 'custom') && !isConnecting && (
        <Button
          type="navigation"
          aria-label={
            isTunnelOpen
              ? translate('CONNECT.CLOSE', { port })
              : translate('CONNECT.REMOVE', { name: protocol.name, port })
          }
          onClick={withDevice(isTunnelOpen ? closeTunnel : removeConnection)}
        >
          <SvgIcon iconName="close" />
        </Button>
      )}
    </CardRow>
  );
}

/**
 * The first match wins: a known address, then a tunnel whose address is unknown here, then the
 * plain port with at most one state behind it.
 */
function hintOf(way: Way, isLatest: boolean) {
  const { service, isTunnelOpen, isPageOpen, address } = way;
  const { port, isSecure } = service;
  if (address) {
    // Expects one colon: relay4.example.test:41872 becomes the host and 41872. The wbr lets a
    // narrow row break before the colon.
    const [host, tunnelPort] = address.split(':');
    return (
      <>
        <b className="tvx-connection__address">
          {host}
          <wbr />:{tunnelPort}
        </b>{' '}
        {translate('CONNECT.TUNNEL_TO', { port })}
      </>
    );
  }
  if (isTunnelOpen) return translate('CONNECT.TUNNEL_ELSEWHERE', { port });
  // A page that is still open outranks recent use. With neither, the value is false and a secure
  // service shows instead that it opens in a window.
  const state = isPageOpen ? 'CONNECT.STILL_OPEN' : isLatest && 'CONNECT.LATEST';
  return (
    <>
      {translate('CONNECT.PORT', { port })}
      {state && ` · ${translate(state)}`}
      {isSecure && !state && (
        <span className="tvx-connection__where"> · {translate('CONNECT.IN_WINDOW')}</span>
      )}
    </>
  );
}
