import { pause, sessionLifetime } from '@/platform/lifetime';
import { isLateAnswer, logFailure } from './failure';

/** Whoever saves has waited for an answer already. */
const PATIENCE = 10_000;

/** For saves whose answer was lost: what the service has stored is saved all the same. */
export async function savedAnyway<Answer, Stored>(
  saving: Promise<Answer>,
  /** Reads again what was to be changed; false or nothing, unless it holds what was sent. */
  findStored: () => Promise<Stored | false | undefined>,
): Promise<Answer | Stored> {
  try {
    return await saving;
  } catch (error) {
    if (!isLateAnswer(error)) throw error;
    const stored = await Promise.race([
      findStored(),
      pause(PATIENCE, sessionLifetime.signal),
    ]).catch((reason) => logFailure('What was sent was not found again', reason));
    if (!stored) throw error;
    return stored;
  }
}
