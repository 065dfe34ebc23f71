import { inject } from '@/platform/injector';

interface Way {
  to: string;
  params: Record<string, unknown>;
}

const lists = ['app.sitesExplorer', 'app.overview'];

/**
 * From a site that was just opened to the list of sites, with what was searched and chosen there: who
 * goes through the sites with problems comes back between any two of them.
 */
export function wayBackToSites(): Way | undefined {
  const opening = inject('router').globals.successfulTransitions.peekTail();
  const before = opening?.from().name ?? '';
  if (opening && lists.includes(before)) return { to: before, params: opening.params('from') };
  const to = lists.find(inject('canOpen'));
  return to ? { to, params: {} } : undefined;
}
