import type { User } from '@/domain/people/User';
import { inject } from '@/platform/injector';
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

/**
 * A tab that a link opens gets nothing of this tab's storage: in it the person would be themselves again,
 * unasked. One that the page opens gets a copy.
 */
export function openTabsAsSameUser(page: Document): void {
  const open = (event: MouseEvent) => {
    const hasKey = event.ctrlKey || event.metaKey || event.shiftKey;
    // The right button opens the browser's own menu, whatever key is held.
    const opensTab = event.button === 1 || (event.button === 0 && hasKey);
    const link = (event.target as Element).closest?.<HTMLAnchorElement>('a[href^="#"]');
    if (!link || !opensTab || !inject('userService').getUser().getImpersonator()) return;
    event.preventDefault();
    const opened = window.open(link.href);
    // Asked for as `noopener` it would get no copy.
    if (opened) opened.opener = null;
  };
  // Layers keep their events to themselves.
  page.addEventListener('click', open, true);
  page.addEventListener('auxclick', open, true);
}
