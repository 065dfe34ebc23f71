import { buildAddress } from '@/api/address';
import { httpClient } from '@/api/sessionClient';
import type { Agent } from '@/domain/sites/Agent';
import { nativeBridge, platformReady } from '@/platform/nativeBridge';
import { siteLifetime } from './siteLifetime';

/**
 * Whether the phone reaches the site's collector directly, because both are on the same network.
 * Nothing when that can't be known here.
 */
export async function isOnSameNetwork(site: Agent | undefined): Promise<boolean | undefined> {
  const lifetime = siteLifetime.signal;
  await platformReady();
  if (!nativeBridge()?.networkInformation || lifetime.aborted) return undefined;
  if (!site?.listen_on) return false;
  try {
    const url = buildAddress(`http://${site.listen_on}/api/v1/agent/:id`, { id: site.id });
    await httpClient.get(url, { timeout: 1000, isAnonymous: true, lifetime });
    console.info('LAN pairing success');
    return true;
  } catch {
    console.info('LAN pairing failure');
    return lifetime.aborted ? undefined : false;
  }
}
