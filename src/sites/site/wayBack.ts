import { cameFrom } from '@/components/cameFrom';
import { inject } from '@/platform/injector';
import { siteLists } from '../siteLists';

/**
 * From a site that was just opened to the list of sites, with what was searched and chosen there, so
 * that people can go through the sites with problems one by one.
 */
export function wayBackToSites(): ReturnType<typeof cameFrom> {
  const to = siteLists.find(inject('canOpen'));
  return cameFrom(siteLists) ?? (to ? { to, params: {} } : undefined);
}
