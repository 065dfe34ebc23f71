import type { User } from '@/domain/people/User';
import { tabStorage } from '@/platform/tabStorage';

const KEPT = 'tarvex.actingAs';

/** A reload must not turn somebody into the person behind them, unnoticed. */
export function keepActingAs(user: User): void {
  const person = user.getImpersonator();
  if (person) tabStorage.set(KEPT, { personId: person.id, alias: String(user.id) });
  else forgetActingAs();
}

export const forgetActingAs = () => tabStorage.remove(KEPT);

/** Whom this tab's person acts as; others may have signed in since. */
export function actingAs(personId: number): string | undefined {
  const kept = tabStorage.get<{ personId: number; alias: string }>(KEPT);
  return kept?.personId === personId ? kept.alias : undefined;
}
