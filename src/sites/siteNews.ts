import { isGivenUp } from '@/api/failure';
import { now } from '@/platform/dates';
import { useLive } from '@/platform/live';

const news = { cameAt: 0, isMissing: false };

/** Notes whether a load of all sites came through. */
export async function noteNews<Answer>(load: Promise<Answer>): Promise<Answer> {
  try {
    const answer = await load;
    Object.assign(news, { cameAt: now(), isMissing: false });
    return answer;
  } catch (error) {
    if (!isGivenUp(error)) news.isMissing = true;
    throw error;
  }
}

/** Tells when to try again what has failed: it changes after each successful load of all sites. */
export const useNextNews = (isWaiting: boolean): number | undefined =>
  useLive(() => (isWaiting ? news.cameAt : undefined));

/** When the sites were last heard of, once a refresh has failed. */
export const useOutdatedSince = (): number | undefined =>
  useLive(() => (news.isMissing ? news.cameAt : undefined));
