/*
 * Serves the live ping over a WebSocket: each message starts a series of pings, sent one by one on
 * a timer. The timer belongs to the connection and ends with the count, a new command or the
 * close.
 */
import type { OpenSocket } from '../core/sockets';
import { delayOf } from '../devices/delays';

interface Command {
  command: string;
  interval_ms: number;
  count: number;
  session_id: number;
  destination: string;
}

const ADDRESS = /^\/wss-api\/v1\/agent\/(\d+)\/live-ping$/;

/** The collector pings a device and tells each result; a device that is down answers nothing. */
export const openSocket: OpenSocket = ({ records, random, now }, { pathname }, socket) => {
  // A path that doesn't match gives NaN, which finds no site, so the socket is declined.
  const site = records.sites.get(Number(ADDRESS.exec(pathname)?.[1]));
  if (!site) return false;

  let timer: ReturnType<typeof setInterval>;
  const stop = () => clearInterval(timer);
  socket.addEventListener('close', stop);
  socket.addEventListener('message', ({ data }) => {
    const { interval_ms, count, session_id, destination }: Command = JSON.parse(String(data));
    const device = [...records.devices.of(site.id).values()].find(({ ip_addresses }) =>
      ip_addresses.includes(destination),
    );
    const noise = random(`ping ${session_id}`);
    let sequence = 0;
    // A new command replaces the running series; without this both timers would go on sending.
    stop();
    timer = setInterval(() => {
      const delay = device && delayOf(records.timeline, device, now());
      const isLost = !delay || noise.fraction() < delay.lost / delay.sent;
      // The cube keeps most values near the minimum: 0.5 becomes 0.125, so between 2 and 10 the
      // result is 3.
      const rtd = isLost ? null : delay.min + noise.fraction() ** 3 * (delay.max - delay.min);
      socket.send(JSON.stringify({ session_id, sequence: ++sequence, destination, rtd }));
      if (sequence >= count) stop();
    }, interval_ms);
  });
  return true;
};
