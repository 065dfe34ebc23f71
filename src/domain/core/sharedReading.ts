import { askForLatest, type Subject } from './acceptedWrites';

/**
 * Reads what the application keeps as a whole, such as the channels of an account. Who asks meanwhile shares
 * the answer; one that is older than an accepted write is not kept but asked for again.
 */
export function sharedReading<Answer, Kept>(
  subject: Subject,
  read: () => Promise<Answer>,
  keep: (answer: Answer) => Kept,
): (isForced?: boolean) => Promise<Kept> {
  let underWay: Promise<Kept> | undefined;
  return (isForced = false) => {
    if (underWay && !isForced) return underWay;
    const reading = askForLatest(subject, read)
      .then(keep)
      .finally(() => {
        if (underWay === reading) underWay = undefined;
      });
    underWay = reading;
    return reading;
  };
}
