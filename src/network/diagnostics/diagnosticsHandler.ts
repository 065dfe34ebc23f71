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

export interface SpeedTestResult {
  speedTest: { speed: { download: number; upload: number }; server?: object };
  timestamp?: string;
}

/** What a site's collector can measure on its network; most of it takes a while. */
interface Series<Value> {
  /** Times are seconds since 1970. */
  series: { time: number; value: Value }[];
}

/** Bits per second; index by index the same tests. */
export interface SpeedHistory {
  speedtest: Record<'download' | 'upload', Series<number>>;
}

export const diagnosticsHandler = {
  getNetworkInfo: (agent_id: number) => info.get<Finding<object>>({ agent_id }),
  startRouteTest: (agent_id: number, destination: string, count: number) =>
    route.get<Finding<object>>({ agent_id, destination, count }),
  getTestServer: (agent_id: number) => testServer.get<Finding<object>>({ agent_id }),
  startSpeedTest: (agent_id: number, server_id: string | number) =>
    speed.get<Finding<SpeedTestResult>>({ agent_id, server_id }),
  getLatestSpeedTest: (agent_id: number, lifetime?: AbortSignal) =>
    latestSpeed.get<Finding<SpeedTestResult>>({ agent_id }, undefined, lifetime),
  getConnectionLog: (agent_id: number) => connectionLog.get<Finding<object>>({ agent_id }),
  /** Both ends count in seconds. */
  getRouteHistory: (agent_id: number, from: number, to: number) =>
    routeHistory.get<object>({ agent_id, from, to }),
  getSpeedHistory: (agent_id: number, from: number, to: number) =>
    speedHistory.get<SpeedHistory>({ agent_id, from, to }),
};
