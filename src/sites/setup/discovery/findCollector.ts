import { inject } from '@/platform/injector';
import { pause } from '@/platform/lifetime';
import { isPrivateAddress } from '@/platform/networkAddress';
import { ownPageOf } from '../ownPageOf';

const SHOWN_AFTER = 1000;
const SEARCHED_AGAIN_AFTER = 30_000;

/** One after the other is asked on the phone's own network, until one lets itself be paired. */
async function askAround(lifetime: AbortSignal): Promise<string | undefined> {
  const { getPublicNotConfiguredAgents, attemptAgentPairing } = inject('discoveryService');
  for (const agent of await getPublicNotConfiguredAgents()) {
    const page = agent && ownPageOf(agent);
    if (lifetime.aborted) return undefined;
    if (!page || !isPrivateAddress(agent.private_ip)) continue;
    try {
      await attemptAgentPairing(agent.private_ip, agent.port);
      return page;
    } catch {
      // It belongs to somebody already, or stands in another network.
    }
  }
  return undefined;
}

/** Searches until a collector answers; rejects when nobody waits for it any more. */
export async function findCollector(lifetime: AbortSignal): Promise<string> {
  for (;;) {
    const page = await askAround(lifetime).catch(() => undefined);
    await pause(page ? SHOWN_AFTER : SEARCHED_AGAIN_AFTER, lifetime);
    if (page) return page;
  }
}
