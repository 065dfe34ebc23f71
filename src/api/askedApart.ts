import { logFailure } from './failure';

/**
 * A service that does not know one name refuses the whole query. What a screen can do without is
 * therefore asked for by itself, and is missing then.
 */
export async function askedApart<Answer>(
  what: string,
  answer: Promise<Answer>,
): Promise<Answer | undefined> {
  try {
    return await answer;
  } catch (error) {
    logFailure(`${what} goes without some details`, error);
    return undefined;
  }
}
