import { cameFrom } from '@/components/cameFrom';
import { inject } from '@/platform/injector';
import { siteLists } from '../siteLists';

/**
 * From a site that was just opened to the list of sites, with what was searched and chosen there: who
 * goes through the sites with problems comes back between any two of them.
 */
export function wayBackToSites(): ReturnType<typeof cameFrom> {
  const to = siteLists.find(inject('canOpen'));
  return cameFrom(siteLists) ?? (to ? { to, params: {} } : undefined);
}
