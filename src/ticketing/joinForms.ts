import { changedFields } from '@/kit/form/changedFields';
import { sameValues } from '@/platform/live';
import { hasNewCredentials, toForm, withoutChosenAnew } from './connectionForm';
import { type Connection, choicesOf, isMissing, type TicketSystem } from './ticketSystem';

interface Joined {
  form: Connection;
  /** Both have changed the same, or one has chosen something for what the other has replaced. */
  isDisputed: boolean;
  /** What stands in the place of what was changed here as well. */
  theirs: Connection;
}

/** Lays what somebody has changed over the connection as it is by now, so that a colleague's choices stay. */
export function joinForms(
  system: TicketSystem,
  opened: Connection,
  form: Connection,
  stored: Connection,
  /** Sent without an answer: who goes back from it has changed something, too. */
  unsure = opened,
): Joined {
  const isRenewed = hasNewCredentials(system, opened, form);
  const { chosenFor = {}, holdSeveral = [] } = system;
  const known = toForm(system, stored);
  const own = { ...changedFields(opened, form), ...changedFields(unsure, form) };
  const isOutdated = (name: string) => !sameValues(known[name], opened[name]);
  const joined = { ...known, ...own };

  for (const name of holdSeveral) {
    if (name in own) joined[name] = joinMembers(opened[name], form[name], known[name]);
  }
  let isLost = false;
  for (const [name, base] of Object.entries(chosenFor)) {
    if (base in own) joined[name] = form[name];
    else if (name in own && isOutdated(base)) {
      joined[name] = known[name];
      isLost = true;
    }
  }
  const replaced = Object.keys(own).filter(
    (name) =>
      isOutdated(name) &&
      !sameValues(known[name], joined[name]) &&
      !holdSeveral.includes(name) &&
      !((chosenFor[name] ?? '') in own) &&
      !(isRenewed && system.chosenAnew?.includes(name)),
  );
  const isIncomplete = choicesOf(system).some(
    (choice) => isMissing(choice, joined) && !isMissing(choice, form),
  );
  return {
    form: isRenewed ? withoutChosenAnew(system, joined) : joined,
    isDisputed: replaced.length > 0 || (!isRenewed && (isLost || isIncomplete)),
    theirs: Object.fromEntries(replaced.map((name) => [name, known[name]])),
  };
}

function joinMembers(opened: unknown, form: unknown, known: unknown): object {
  const [before, after] = [{ ...(opened as object) }, { ...(form as object) }];
  const gone = Object.keys(before).filter((name) => !(name in after));
  return {
    ...(known as object),
    ...changedFields(before, after),
    ...Object.fromEntries(gone.map((name) => [name, undefined])),
  };
}
