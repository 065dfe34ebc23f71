import { isFailure } from './failure';

/** For deletions: what a colleague has deleted meanwhile is gone all the same. */
export async function goneAnyway(deletion: Promise<unknown>): Promise<void> {
  try {
    await deletion;
  } catch (error) {
    if (!isFailure(error, 404)) throw error;
  }
}
