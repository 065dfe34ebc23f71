import { inject } from '@/platform/injector';
import { siteLists } from '../siteLists';

interface Way {
  to: string;
  params: Record<string, unknown>;
}

/**
 * From a site that was just opened to the list of sites, with what was searched and chosen there: who
 * goes through the sites with problems comes back between any two of them.
 */
export function wayBackToSites(): Way | undefined {
  const opening = inject('router').globals.successfulTransitions.peekTail();
  const before = opening?.from().name ?? '';
  if (opening && siteLists.includes(before)) return { to: before, params: opening.params('from') };
  const to = siteLists.find(inject('canOpen'));
  return to ? { to, params: {} } : undefined;
}
