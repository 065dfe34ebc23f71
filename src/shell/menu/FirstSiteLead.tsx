import { useFirstSiteLead } from './useFirstSiteLead';
import { useMenuEntries } from './useMenuEntries';

/** Leads to the first site where the menu, which does so elsewhere, is out of sight. */
export function FirstSiteLead() {
  useFirstSiteLead(useMenuEntries().open);
  return null;
}
