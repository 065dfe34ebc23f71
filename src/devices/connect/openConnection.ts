/*
 * Opens a connection to a device, either as a page in a window or as a tunnel whose address is
 * handed to the caller. openConnection leads the way: it keeps a new connection on the device,
 * reuses what is still open, and otherwise requests a session. Sessions are saved in the browser,
 * where validPage finds them again. Each run is registered under its service and port, so a second
 * press cannot start the same work twice. When no address comes back, a new connection is taken
 * off the device again.
 */
import { logFailure } from '@/api/failure';
import { write } from '@/api/write';
import { tellDemo } from '@/components/tellDemo';
import { c2eProtocols } from '@/domain/devices/c2eProtocols';
import type { Device } from '@/domain/devices/Device';
import type { C2eService } from '@/domain/devices/remoteConnections';
import { isDemo } from '@/platform/demo';
import { deviceC2eHandler } from '@/requests/devices/deviceAccessHandlers';
import { siteActivity } from '@/sites/activity/activityRequests';
import { isRunning, whileRunning } from '../actions/runningActions';
import { isMainInterfaceOffline } from '../merged/isMerged';
import { translate } from './connect.texts';
import { connectionTraffic, deviceConnections, siteConnections } from './connectionsQuestion';
import { explainBlocked, explainFailure, tellMainInterface } from './explainFailure';
import { relayPage, tunnelAddress } from './relayAddress';
import { presentSecond, savedSession, saveSession } from './savedSessions';
import { openSessionWindow } from './sessionWindow';
import { openTunnel, tellOpenElsewhere } from './tunnels';

/** The service does not say how long its pages last. */
const PAGES_LAST = 600;

interface ConnectionOptions {
  /** It is added to the device first, and taken away again when it can't be opened. */
  isNew?: boolean;
  /** The device has it now. */
  onKept?: () => void;
  /** Host and port of a tunnel, for a client of one's own. */
  onTunnel?: (address: string) => void;
}

/**
 * Together with the device id this is the key of the running work, for example "connect ssh 22".
 * Different ports of one device can therefore be opened side by side.
 */
const workOf = ({ service, port }: C2eService) => `connect ${service} ${port}` as const;

export const isConnecting = ({ id }: Device, service: C2eService): boolean =>
  isRunning(workOf(service), id);

/** Opens a way into a device, in a window of its own or as a tunnel. Call it at the press itself. */
export async function openConnection(
  device: Device,
  service: C2eService,
  { isNew = false, onKept, onTunnel }: ConnectionOptions = {},
): Promise<void> {
  // These three checks come before the window is opened, so that none of them leaves an empty
  // window behind.
  if (isDemo()) return tellDemo(translate('CONNECT.DEMO_HINT'));
  if (isMainInterfaceOffline(device)) return tellMainInterface();
  if (isConnecting(device, service)) return;
  // Opened before the first await, because browsers let a window open only within the press.
  // Tunnels need none.
  const shown = service.isSecure ? waitingWindow(device, service) : undefined;

  await whileRunning(workOf(service), device.id, async () => {
    // If the device did not take the connection, there is nothing to forget, and only the waiting
    // window has to go.
    if (isNew && !(await keep(device, service))) return shown?.close();
    onKept?.();
    if (!service.isSecure) {
      // A second session would stay open where nobody could close it.
      const isTold = await write(() => device.updateConnectionsStatus(), {
        failed: 'CONNECT.NOT_OPENED',
      });
      // Asked after the update, so that a tunnel opened elsewhere is found too. With an address
      // the tunnel is used again; without one people are told that it is open elsewhere.
      const open = openTunnel(device, service.port);
      if (open?.address) return onTunnel?.(open.address);
      if (open) return tellOpenElsewhere(service.port);
      // Without an answer a tunnel might be open unseen, so no session is requested.
      if (!isTold) return isNew ? forget(device, service) : undefined;
    }
    // Keeps isNew, because a new connection is forgotten after the failure and must be added
    // again. onKept has already run by then.
    const again = () => void openConnection(device, service, { isNew, onTunnel });
    let isExplained = false;
    const address =
      validPage(device, service) ??
      (await requestSession(device, service, (error) => {
        isExplained = explainFailure(error, { device, service, shown, again });
        return isExplained;
      }));
    // A tunnel gives its address to the caller. For a page, a falsy result of show means that no
    // window could open; the retry leaves out isNew, since the device keeps the connection, and
    // finds the saved page through validPage.
    if (address) {
      if (!shown) onTunnel?.(address);
      else if (!(await shown.show(address)))
        explainBlocked(() => void openConnection(device, service));
      return;
    }
    // An explained failure has already closed the window or written its reason there; closing it
    // here would take that reason away.
    if (!isExplained) shown?.close();
    // Nobody waits for it: who tries again comes after it.
    if (isNew) void forget(device, service);
  });
}

const waitingWindow = ({ enriched_name: name }: Device, { service, port }: C2eService) =>
  openSessionWindow(
    translate('CONNECT.CONNECTING_TO', { name }),
    translate('CONNECT.PATIENCE', { protocol: c2eProtocols[service]?.name, port }),
  );

const keep = (device: Device, service: C2eService) =>
  write(() => device.createCustomConnection(service), { failed: 'CONNECT.NOT_KEPT' });

/**
 * Failures are caught and logged here, so callers need not wait for it or handle an error.
 */
const forget = (device: Device, service: C2eService) =>
  device
    .deleteCustomService(service)
    .catch((error) => logFailure('The connection that was never open stays', error));

/** What was opened a moment ago still leads there, unless the service has closed it. */
export function validPage(device: Device, service: C2eService): string | undefined {
  // Without a timeout the 0 is never later than now, so a tunnel or a missing session gives
  // undefined. A page opened at second 1000 lasts until 1600: it is used again at 1599, but not at
  // 1600.
  const { id, url, timeout = 0 } = savedSession(device, service);
  // Only a listed session with another status counts as closed. If the list is missing or does not
  // hold the session, the timeout alone decides.
  const isClosed = device.latestConnections?.some(
    (session) => session.id === id && session.status !== 'ACTIVE',
  );
  return timeout > presentSecond() && !isClosed ? relayPage(url) : undefined;
}

async function requestSession(
  device: Device,
  service: C2eService,
  explains: (error: unknown) => boolean,
): Promise<string | undefined> {
  const schema = c2eProtocols[service.service]?.request;
  // Set only at the very end of the callback, so it stays undefined after any failure and the
  // caller gets no address.
  let opened: { id: string; address: string } | undefined;
  await write(
    async () => {
      const { sessionId, connection } = await deviceC2eHandler.openC2eConnection(
        device.agent_id,
        device.id,
        { schema, port: service.port, authentication: 'RSA' },
      );
      const url = connection?.link ?? '';
      const address = service.isSecure ? relayPage(url) : tunnelAddress(url);
      // Thrown before anything is saved, so that a useless link is handled like a failed request
      // and is not found again later.
      if (!address) throw new Error('The link of the session leads nowhere');
      // Only pages get an end. A tunnel is saved without one and so outlasts the clearing of ended
      // links.
      const timeout = service.isSecure ? { timeout: presentSecond() + PAGES_LAST } : {};
      saveSession(device, service, { id: sessionId, url, ...timeout });
      opened = { id: sessionId, address };
    },
    {
      failed: 'CONNECT.NOT_OPENED',
      explains,
      renews: [deviceConnections, siteConnections, connectionTraffic, siteActivity],
      tracks: ['CONNECT_OPEN_REMOTE_CONNECTION', { protocol: schema }],
    },
  );
  // Awaited, so that the attempt to store the session on the device is over before the address is
  // handed out.
  if (opened && !service.isSecure) await keepTunnel(device, service, opened.id);
  return opened?.address;
}

/** Without its session nobody could close it after a reload. */
async function keepTunnel(device: Device, service: C2eService, id: string): Promise<void> {
  // Marks the connection as open at once, without waiting for the next update. If the device does
  // not know it yet, the values go into an empty object and are dropped.
  Object.assign(device.findConnection('tcp', service.port) ?? {}, { id, isActive: true });
  await write(() => device.createCustomConnection({ ...service, id }), {
    failed: 'CONNECT.SESSION_NOT_KEPT',
    renews: [deviceConnections, siteConnections],
  });
}
