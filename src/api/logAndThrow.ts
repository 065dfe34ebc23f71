import { isFailure, logFailure } from './failure';

/** Puts a failure into the log, in the words that the support searches for, and passes it on. */
export function logAndThrow(what: string, error: unknown): never {
  logFailure(what, error);
  throw error;
}

/** The same, with the status of the answer behind the words. */
export const logStatusAndThrow = (what: string) => (error: unknown) =>
  logAndThrow(`${what}${isFailure(error) ? error.status : ''}`, error);
