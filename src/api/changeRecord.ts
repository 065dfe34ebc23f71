import { sameValues } from '@/platform/live';
import type { TextKey } from '@/platform/texts';

/** What a person wants to change is no longer there. */
export class DeletedMeanwhile extends Error {
  override readonly name = 'DeletedMeanwhile';
}

/** A colleague has changed it since it was shown, so the person has not seen what the change would undo. */
export class ChangedMeanwhile extends Error {
  override readonly name = 'ChangedMeanwhile';

  constructor(
    message: string,
    readonly text: TextKey = 'KIT.CHANGED_MEANWHILE',
  ) {
    super(message);
  }
}

/**
 * Called right before something is replaced or taken away: nobody undoes what they have not seen.
 *
 *   const stored = await readSiteLink(system, siteId);
 *   refuseUnseen(`The link of site ${siteId}`, stored?.organizationUid, [shown, undefined]);
 */
export function refuseUnseen<Stored>(
  name: string,
  /** Read just now. */
  stored: Stored,
  /** What the person has seen, and what an earlier try has left if nobody heard that it was accepted. */
  expected: readonly Stored[],
  /** Shows what is stored, where the questions that the write renews don't. */
  show?: () => void,
): void {
  if (expected.some((one) => sameValues(one, stored))) return;
  show?.();
  throw new ChangedMeanwhile(`${name} is another one by now`);
}

const underWay = new Map<string, Promise<unknown>>();

/**
 * Changes one thing in a record that the service only takes whole. It is read as it is now, changed and
 * written in one go, so that nobody's change undoes what a colleague, or the press before, has changed
 * meanwhile. Resolves with what was written.
 *
 *   write(() => changeRecord(`alert ${id}`, () => readAlert(id),
 *     (alert) => ({ ...alert, events: [...alert.events, event] }), saveAlert), { failed });
 */
export function changeRecord<RecordType>(
  /** Names the record: changes to the same one wait for each other. */
  name: string,
  /** Nothing, when it was deleted. */
  read: () => Promise<RecordType | undefined>,
  /** A function of the record, never of what the screen remembers of it. */
  change: (record: RecordType) => RecordType,
  save: (record: RecordType) => Promise<unknown>,
): Promise<RecordType> {
  const before = underWay.get(name) ?? Promise.resolve();
  const turn = before
    .catch(() => {})
    .then(async () => {
      const current = await read();
      if (current === undefined) throw new DeletedMeanwhile(`There is no ${name} any more`);
      const record = change(current);
      await save(record);
      return record;
    });
  underWay.set(name, turn);
  const forget = () => {
    if (underWay.get(name) === turn) underWay.delete(name);
  };
  turn.then(forget, forget);
  return turn;
}
