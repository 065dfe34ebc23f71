import { siteResource } from '@/requests/sites/siteResource';

const seconds = (count: number) => ({ timeout: count * 1000 });
const info = siteResource('/network/info/latest', { get: seconds(30) });
const route = siteResource('/network/mtr', { get: seconds(120) });
const testServer = siteResource('/network/ndt-server', {
  get: { ...seconds(60), parameters: { timeout: 5, maximum_attempts: 6 } },
});
const speed = siteResource('/network/speed-test', { get: seconds(120) });
const latestSpeed = siteResource('/network/speed-test/latest', { get: seconds(120) });
const connectionLog = siteResource('/logs/connection', { get: seconds(15) });
const routeHistory = siteResource('/history/network/mtr', { get: seconds(15) });
const speedHistory = siteResource('/history/network/speedtest', { get: seconds(15) });

/** What a collector found out, or nothing when it did not answer. */
export interface Finding<Result> {
  result?: Result | null;
  timestamp?: string;
}

/** Where a speed is measured. */
export interface TestServer {
  id?: string | number;
  location?: { siteName?: string; state?: string };
}

export interface SpeedTestResult {
  /** Bits per second. */
  speedTest: { speed?: { download?: number; upload?: number } | null; server?: TestServer };
  stats?: { end?: string };
  timestamp?: string;
}

export interface Series<Value> {
  /** Times are seconds since 1970. */
  series: { time: number; value: Value }[];
}

/** Bits per second, 0 where nothing was measured; index by index the same tests. */
export interface SpeedHistory {
  speedtest: Record<'download' | 'upload', Series<number>> & {
    /** The names of the servers. */
    server?: Series<string | null>;
  };
}

/** Milliseconds to the Internet. */
export interface PingHistory {
  mtr: { ping_average: Series<number> };
}

/** A router on the way; one that doesn't answer has no host. Times are milliseconds. */
export interface Hop {
  hop?: number;
  host?: string | null;
  /** Percent. */
  loss?: number | null;
  best?: number | null;
  avg?: number | null;
  worst?: number | null;
}

export interface RouteResult {
  mtr?: Hop[];
}

/** What the collector knows of its network and of the line to the Internet. */
export interface NetworkInfo {
  internet_access?: {
    ip?: { address?: string | null; name?: string | null };
    provider?: {
      country?: string | null;
      descr?: string | null;
      inetum?: string | null;
      netname?: string | null;
    };
  };
  local_network?: {
    interfaces?: { name: string; address?: string | null }[] | null;
    servers?: Partial<Record<'dhcp' | 'dns' | 'gateway', string[] | null>>;
  };
}

/** What a site's collector can measure on its network; most of it takes a while. */
export const diagnosticsHandler = {
  getNetworkInfo: (agent_id: number) =>
    info.get<Finding<NetworkInfo & { info?: NetworkInfo }>>({ agent_id }),
  startRouteTest: (agent_id: number, destination: string, count: number) =>
    route.get<Finding<RouteResult>>({ agent_id, destination, count }),
  getTestServer: (agent_id: number) => testServer.get<Finding<TestServer>>({ agent_id }),
  startSpeedTest: (agent_id: number, server_id: string | number) =>
    speed.get<Finding<SpeedTestResult>>({ agent_id, server_id }),
  getLatestSpeedTest: (agent_id: number, lifetime?: AbortSignal) =>
    latestSpeed.get<Finding<SpeedTestResult>>({ agent_id }, undefined, lifetime),
  getConnectionLog: (agent_id: number) => connectionLog.get<Finding<object>>({ agent_id }),
  /** Both ends count in seconds. */
  getRouteHistory: (agent_id: number, from: number, to: number) =>
    routeHistory.get<PingHistory>({ agent_id, from, to }),
  getSpeedHistory: (agent_id: number, from: number, to: number) =>
    speedHistory.get<SpeedHistory>({ agent_id, from, to }),
};
