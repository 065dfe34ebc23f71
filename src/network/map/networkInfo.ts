/*
 * Asks the injected service how the site's network is connected, and gives the answer a type in
 * which each part may be missing.
 */
import { question } from '@/api/question';
import { inject } from '@/platform/injector';

interface NetworkInfo {
  internet_access?: {
    ip?: { address?: string | null; name?: string | null };
    provider?: { country?: string | null; descr?: string | null };
  };
  local_network?: {
    servers?: Partial<Record<'dhcp' | 'dns' | 'gateway', string[] | null>>;
  };
}

/** How the site reaches the Internet, as its collector found out. */
export const networkInfo = question('networkInfo', async (_lifetime, _siteId: number) => {
  const found = await inject('netToolsService').fetchNetworkInfo();
  // The answer may come wrapped in "info" or bare. The cast checks nothing at run time.
  return ('info' in found ? found.info : found) as NetworkInfo;
});
