/*
 * Draws the button that opens the panel of actions for one site. The opener is bound to the site's
 * id and hands the panel the function that closes it.
 */
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { ActionsButton } from '../cells/ActionsButton';
import { usePanelOpener } from '../cells/usePanelOpener';
import { SiteActionsPanel } from './SiteActionsPanel';

export function SiteActionsCell({ site }: { site: SearchedSite }) {
  const show = usePanelOpener('AGENT_ACTIONS_PANEL', site.id);
  return (
    <ActionsButton
      row={site.id}
      name={site.display_name}
      onClick={() => show((close) => <SiteActionsPanel site={site} onClose={close} />)}
    />
  );
}
