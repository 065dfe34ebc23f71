/*
 * Runs measurements through diagnosticsHandler for the site that is open, and keeps the latest
 * network info and speed test in one shared data object. Most methods unwrap the answer with
 * _extractResultFromPromise, so a missing result becomes a rejection; the latest speed test and
 * the histories treat missing values as normal. Methods that write to data note the site before
 * they wait and compare it afterwards: the caller still gets its result, but data isn't filled
 * with figures of a site that was left.
 */
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import {
  diagnosticsHandler,
  type Finding,
  type NetworkInfo,
  type PingHistory,
  type Series,
  type SpeedHistory,
  type SpeedTestResult,
  type TestServer,
} from './diagnosticsHandler';
import { calculateTimeSeriesAverage, calculateTimeSeriesMax } from './timeSeriesFigures';

declare module '@/platform/injector' {
  interface Services {
    netToolsService: ReturnType<typeof createNetToolsService>;
  }
}

/** The collector gave no answer. */
export const NO_RESPONSE = 'ERROR_204_NO_RESPONSE';

interface Figure<Value> {
  value?: Value | undefined;
}

/**
 * Built anew on each call, so a reset never shares its objects with an earlier one.
 */
const noSpeedTest = () => ({
  download: {} as Figure<number>,
  upload: {} as Figure<number>,
  timestamp: {} as Figure<string>,
  server: {} as Figure<TestServer>,
});

const noNetworkInfo = () => ({
  internet_access: {
    ip: { address: null, name: null },
    provider: { country: null, descr: null, inetum: null, netname: null },
  },
  local_network: { interfaces: null, servers: { dhcp: null, dns: null, gateway: null } },
  stats: null,
});

/** One that the service lacks has no points; the others stay. */
const asSeries = <Value>(told: Series<Value> | null | undefined): Series<Value> => ({
  series: told?.series ?? [],
});

/**
 * Failed requests are logged and thrown on unchanged. NO_RESPONSE is thrown after the catch, so it
 * isn't logged here; it is a plain string, not an Error, and callers have to compare it as such.
 */
async function _extractResultFromPromise<Result>(
  answer: Promise<Finding<Result>>,
): Promise<Result> {
  const { result } = await answer.catch((error) => {
    logFailure('_extractResultFromPromise ERROR', error);
    throw error;
  });
  if (!result) throw NO_RESPONSE;
  return result;
}

/** Measurements on the network of the open site. */
export function createNetToolsService() {
  const data = {
    lastSpeedTest: noSpeedTest(),
    /** Whether the site was ever tested; undefined until the service has told. */
    isTested: undefined as boolean | undefined,
    netInfo: noNetworkInfo() as NetworkInfo,
  };
  // Read anew on each call, because the open site can change; 0 stands for no open site.
  const siteId = () => inject('agentService').getCurrentAgentID() ?? 0;
  /** Many results don't name the server; the one that was found before the test did it then. */
  let foundServer: TestServer | undefined;

  // The result's own server counts only if it has a siteName, otherwise usedServer is taken. The
  // time falls back to the end in the stats when no timestamp is given.
  const keep = (
    { speedTest: { speed, server }, stats }: SpeedTestResult,
    timestamp?: string,
    usedServer?: TestServer,
  ) => {
    data.isTested = true;
    data.lastSpeedTest = {
      download: { value: speed?.download },
      upload: { value: speed?.upload },
      timestamp: { value: timestamp ?? stats?.end },
      server: { value: server?.location?.siteName ? server : usedServer },
    };
  };

  return {
    data,
    calculateTimeSeriesAverage,
    calculateTimeSeriesMax,
    _extractResultFromPromise,

    async fetchNetworkInfo(): Promise<{ info: NetworkInfo }> {
      const site = siteId();
      const record = await _extractResultFromPromise(diagnosticsHandler.getNetworkInfo(site));
      // Some collectors wrap it once more.
      const info = record.info ?? record;
      // The info is returned either way; only the shared copy depends on the site still being
      // open.
      if (siteId() === site) data.netInfo = info;
      return { info };
    },
    fetchNetworkHistory: () =>
      _extractResultFromPromise(diagnosticsHandler.getConnectionLog(siteId())),
    startMtrTest: (destination: string, count: number) =>
      _extractResultFromPromise(diagnosticsHandler.startRouteTest(siteId(), destination, count)),
    async fetchSpeedTestServer(): Promise<TestServer> {
      foundServer = await _extractResultFromPromise(diagnosticsHandler.getTestServer(siteId()));
      return foundServer;
    },

    /** A test takes half a minute: until it ends, another site may have been opened. */
    async startSpeedTest(serverId: string | number): Promise<SpeedTestResult> {
      const site = siteId();
      // Picked before the wait, so a server found meanwhile can't be credited with this test. The
      // comparison is strict: an id of 7 doesn't match '7', and then no server is filled in.
      const server = foundServer?.id === serverId ? foundServer : undefined;
      const answer = diagnosticsHandler.startSpeedTest(site, serverId);
      const result = await _extractResultFromPromise(answer);
      if (siteId() === site) keep(result, result.timestamp, server);
      return result;
    },
    async fetchLatestSpeedTest(lifetime?: AbortSignal): Promise<Finding<SpeedTestResult>> {
      const site = siteId();
      // Clears the old figures before asking, so they don't stand for the new site meanwhile.
      // Setting isTested to undefined also prepares the check after the wait.
      Object.assign(data, { lastSpeedTest: noSpeedTest(), isTested: undefined });
      const answer = await diagnosticsHandler.getLatestSpeedTest(site, lifetime);
      // It was undefined before the wait, so another value means that a speed test or another read
      // has filled it since. This older answer must not overwrite that.
      const hasNewer = data.isTested !== undefined;
      if (siteId() !== site || hasNewer) return answer;
      // An answer without a result means never tested, which is false. A rejected request gets no
      // further than the await and leaves isTested undefined.
      if (answer.result) keep(answer.result, answer.timestamp);
      else data.isTested = false;
      return answer;
    },
    getLastSpeedTest: () => data.lastSpeedTest,
    async getMtrHistory(from: number, to: number): Promise<PingHistory> {
      // Without mtr in the answer, ping_average still becomes a series with no points.
      const { mtr, ...answer } = await diagnosticsHandler.getRouteHistory(siteId(), from, to);
      return { ...answer, mtr: { ...mtr, ping_average: asSeries(mtr?.ping_average) } };
    },
    async getSpeedTestHistory(from: number, to: number): Promise<SpeedHistory> {
      const { speedtest, ...answer } = await diagnosticsHandler.getSpeedHistory(siteId(), from, to);
      // A missing speedtest gives three empty series, so callers can read each of them without a
      // check.
      const { download, upload, server } = speedtest ?? {};
      return {
        ...answer,
        speedtest: {
          ...speedtest,
          download: asSeries(download),
          upload: asSeries(upload),
          server: asSeries(server),
        },
      };
    },
  };
}
