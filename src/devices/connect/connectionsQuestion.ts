import { logFailure } from '@/api/failure';
import { question } from '@/api/question';
import { inject } from '@/platform/injector';
import { c2eUsageHandler } from '@/requests/sites/siteConnectionHandlers';

/**
 * Which connections are open; the device or site itself learns it. Answers whether the service has told:
 * who asks again and again stops after a failure.
 */
export const deviceConnections = question('deviceConnections', (_lifetime, deviceId: number) =>
  isTold(inject('deviceService').getDevice(deviceId)),
);
export const siteConnections = question('siteConnections', (_lifetime, siteId: number) =>
  isTold(inject('agentService').getAgent(siteId)),
);

async function isTold(whose?: { updateConnectionsStatus(): Promise<unknown> }): Promise<boolean> {
  try {
    await whose?.updateConnectionsStatus();
    return true;
  } catch (error) {
    logFailure('Nobody tells which connections are open', error);
    return false;
  }
}

const GIGABYTE = 1_000_000_000;

/** How much of the traffic that a site may have through remote connections is used. */
export const connectionTraffic = question('connectionTraffic', async (lifetime, siteId: number) =>
  usageOf(await c2eUsageHandler.getAgentC2eUsage(siteId, lifetime)),
);

export function usageOf({ current, limit }: { current: number; limit: number }) {
  const percentage = limit > 0 ? Math.ceil((current * 100) / limit) : current > 0 ? 100 : 0;
  return { percentage, isExceeded: percentage >= 100, limit: limit / GIGABYTE };
}
