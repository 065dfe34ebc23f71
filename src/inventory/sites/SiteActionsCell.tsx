import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { translate } from '../inventory.texts';
import { trackItemClick, trackPanelOpen } from '../tracking';
import { SiteActionsPanel } from './SiteActionsPanel';

const PANEL = 'AGENT_ACTIONS_PANEL';

/** Opens what can be done for the site, beside the table. */
export function SiteActionsCell({ site }: { site: SearchedSite }) {
  const panels = useRowPanels();
  function show() {
    trackItemClick();
    trackPanelOpen(PANEL);
    panels.open(
      PANEL,
      site.id,
      <SiteActionsPanel site={site} onClose={() => panels.close(PANEL)} />,
    );
  }
  return (
    <Button
      type="navigation"
      height="small"
      selected={panels.openRow === site.id}
      aria-label={translate('SITE_ACTIONS.OF', { name: site.display_name })}
      onClick={show}
    >
      <SvgIcon iconName="more" />
    </Button>
  );
}
