import { changedFields } from '@/kit/form/changedFields';
import { sameValues } from '@/platform/live';
import { inTurn } from './inTurn';
import { ChangedMeanwhile, DeletedMeanwhile } from './meanwhile';
import { savedAnyway } from './savedAnyway';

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

/**
 * Changes one thing in a record that the service only takes whole. It is read as it is now, changed and
 * written in one go, so that nobody's change undoes what a colleague, or the press before, has changed
 * meanwhile. Resolves with what was written, also when its answer was lost and it is stored.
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
  return inTurn(name, async () => {
    const current = await read();
    if (current === undefined) throw new DeletedMeanwhile(`There is no ${name} any more`);
    const record = change(current);
    await savedAnyway(save(record), async () => holdsChange(current, record, await read()));
    return record;
  });
}

/**
 * True when what was changed is stored. Where nothing was, or only what the service never tells, such as a
 * password, nobody knows.
 */
function holdsChange<RecordType>(
  before: RecordType,
  sent: RecordType,
  stored: RecordType | undefined,
): boolean {
  const now = fieldsOf(stored);
  const changes = Object.entries(changedFields(fieldsOf(before), fieldsOf(sent)));
  const told = changes.filter(([name]) => name in now);
  return (
    told.length > 0 && told.every(([name, value]) => sameValues(value, Reflect.get(now, name)))
  );
}

/** A text or a list is compared as a whole. */
const fieldsOf = (record: unknown): object =>
  typeof record === 'object' && record && !Array.isArray(record) ? record : { record };
