import { logFailure } from '@/api/failure';
import { question } from '@/api/question';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { proposeThresholds, type Speeds, toBits, toMegabits } from './speeds';

const DAYS = 30;

/** In Mb/s; 0 while none is set and there is nothing to go by. */
export const speedThresholds = question(
  'speedThresholds',
  async (_lifetime, siteId: number): Promise<Speeds> => {
    const { download, upload } = inject('agentService').getSpeedTestThreshold(siteId);
    const stored = { download: toMegabits(download ?? 0), upload: toMegabits(upload ?? 0) };
    if (stored.download && stored.upload) return stored;

    const to = now();
    const from = new Date(to).setDate(new Date(to).getDate() - DAYS);
    const seconds = [from, to].map((time) => Math.round(time / 1000)) as [number, number];
    const history = await inject('netToolsService').getSpeedTestHistory(...seconds);
    const proposed = proposeThresholds(history, from, to);
    if (!proposed) return stored;
    // One may have been set by a person already.
    const thresholds = {
      download: stored.download || proposed.download,
      upload: stored.upload || proposed.upload,
    };
    await keepThresholds(siteId, thresholds);
    return thresholds;
  },
);

export const saveThresholds = (siteId: number, { download, upload }: Speeds): Promise<void> =>
  inject('agentService').setSpeedTestThreshold(
    { download: toBits(download), upload: toBits(upload) },
    siteId,
  );

/** Nobody has asked for this one: when it is refused, the next visit tries again. */
export const keepThresholds = (siteId: number, speeds: Speeds): Promise<void> =>
  saveThresholds(siteId, speeds).catch((error) =>
    logFailure('The speeds that count as slow were not saved', error),
  );
