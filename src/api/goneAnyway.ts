import { isFailure } from './failure';

/** For deletions: what a colleague has deleted meanwhile is gone all the same. */
export async function goneAnyway<Answer>(deletion: Promise<Answer>): Promise<Answer | undefined> {
  try {
    return await deletion;
  } catch (error) {
    if (!isFailure(error, 404)) throw error;
    return undefined;
  }
}
