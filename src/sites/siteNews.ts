import { isGivenUp } from '@/api/failure';
import { askFailedAgain } from '@/api/sessionAnswers';
import { now } from '@/platform/dates';
import { useLive } from '@/platform/live';

const news = { cameAt: 0, isMissing: false };

/** Notes whether a load of all sites came through. */
export async function noteNews<Answer>(load: Promise<Answer>): Promise<Answer> {
  try {
    const answer = await load;
    Object.assign(news, { cameAt: now(), isMissing: false });
    askFailedAgain();
    return answer;
  } catch (error) {
    if (!isGivenUp(error)) news.isMissing = true;
    throw error;
  }
}

/** When the sites were last heard of, once a refresh has failed. */
export const useOutdatedSince = (): number | undefined =>
  useLive(() => (news.isMissing ? news.cameAt : undefined));
