import { question } from '@/api/question';
import { inject } from '@/platform/injector';

/** The tools ask for the open site; it stands here so that each has an answer of its own. */
export const networkInfo = question(
  'networkInfo',
  async (_lifetime, _siteId: number) => (await inject('netToolsService').fetchNetworkInfo()).info,
);
