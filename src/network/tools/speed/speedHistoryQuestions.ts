import { question } from '@/api/question';
import { inject } from '@/platform/injector';

/** The tools ask for the open site; it stands here so that each has answers of its own. */
export const speedHistory = question(
  'speedHistory',
  (_lifetime, _siteId: number, from: number, to: number) =>
    inject('netToolsService').getSpeedTestHistory(from, to),
);

export const pingHistory = question(
  'pingHistory',
  (_lifetime, _siteId: number, from: number, to: number) =>
    inject('netToolsService').getMtrHistory(from, to),
);
