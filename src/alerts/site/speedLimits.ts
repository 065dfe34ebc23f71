/*
 * Reads and stores the speeds below which the internet of a site counts as slow. Stored values are
 * in bits, the answers in Mb/s, and toSpeeds and toBits convert between them. When a side is
 * missing, the question proposes limits from past speed tests and stores them. Both ways of saving
 * go through changeThresholds, which works on the freshly read record.
 */
import { changeRecord } from '@/api/changeRecord';
import { logFailure } from '@/api/failure';
import { question } from '@/api/question';
import { changeAnswer } from '@/api/sessionAnswers';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import type { SpeedTestThreshold } from '@/requests/sites/agentRecord';
import { agentSettingsHandler } from '@/requests/sites/siteSettingHandlers';
import { proposeThresholds, type Speeds, toBits, toMegabits } from './speeds';

const DAYS = 30;

/** In Mb/s; 0 while none is set and there is nothing to go by. */
export const speedThresholds = question(
  'speedThresholds',
  async (_lifetime, siteId: number): Promise<Speeds> => {
    // Awaited first, since the threshold is read from the same service on the next line.
    await inject('agentService').getAgentSettings(siteId);
    const stored = toSpeeds(inject('agentService').getSpeedTestThreshold(siteId));
    // A 0 on either side counts as not set, so one missing limit is enough to go on.
    if (stored.download && stored.upload) return stored;

    const to = now();
    // setDate takes zero and negative days and steps back over the end of a month.
    const from = new Date(to).setDate(new Date(to).getDate() - DAYS);
    // The history is asked for in seconds, while proposeThresholds gets the same range in
    // milliseconds.
    const seconds = [from, to].map((time) => Math.round(time / 1000)) as [number, number];
    const history = await inject('netToolsService').getSpeedTestHistory(...seconds);
    const proposed = proposeThresholds(history, from, to);
    return proposed ? fillThresholds(siteId, proposed) : stored;
  },
);

const toSpeeds = ({ download, upload }: SpeedTestThreshold): Speeds => ({
  download: toMegabits(download ?? 0),
  upload: toMegabits(upload ?? 0),
});

/** Both are kept as one: a colleague may have set the other meanwhile. */
function changeThresholds(
  siteId: number,
  change: (thresholds: SpeedTestThreshold) => SpeedTestThreshold,
): Promise<SpeedTestThreshold> {
  return changeRecord(
    `speed limits of site ${siteId}`,
    async () => (await agentSettingsHandler.getAgentSettings(siteId)).speed_test_threshold ?? {},
    change,
    (thresholds) => inject('agentService').setSpeedTestThreshold(thresholds, siteId),
  );
}

export async function saveThreshold(
  siteId: number,
  name: keyof Speeds,
  speed: number,
): Promise<void> {
  // The order of the spreads matters: zeros, then what is stored, then the new limit. With nothing
  // stored, a download of 50.5 gives 50,500,000 and an upload of 0.
  const saved = await changeThresholds(siteId, (thresholds) => ({
    download: 0,
    upload: 0,
    ...thresholds,
    [name]: toBits(speed),
  }));
  changeAnswer(speedThresholds(siteId), (known) => ({ ...known, [name]: toSpeeds(saved)[name] }));
}

/**
 * Stores what nobody has set yet. Nobody has asked for this either: when it is refused, the next visit
 * tries again.
 */
export async function fillThresholds(siteId: number, proposed: Speeds): Promise<Speeds> {
  try {
    // With || a stored 0 is filled too, while a limit that is set stays.
    const filled = await changeThresholds(siteId, ({ download, upload }) => ({
      download: download || toBits(proposed.download),
      upload: upload || toBits(proposed.upload),
    }));
    return toSpeeds(filled);
  } catch (error) {
    logFailure('The speeds that count as slow were not saved', error);
    return proposed;
  }
}
