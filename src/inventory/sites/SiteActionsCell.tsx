import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { usePanelOpener } from '../cells/usePanelOpener';
import { translate } from '../inventory.texts';
import { SiteActionsPanel } from './SiteActionsPanel';

/** Opens what can be done for the site, beside the table. */
export function SiteActionsCell({ site }: { site: SearchedSite }) {
  const { openRow } = useRowPanels();
  const show = usePanelOpener('AGENT_ACTIONS_PANEL', site.id);
  return (
    <Button
      type="navigation"
      height="small"
      selected={openRow === site.id}
      aria-label={translate('SITE_ACTIONS.OF', { name: site.display_name })}
      onClick={() => show((close) => <SiteActionsPanel site={site} onClose={close} />)}
    >
      <SvgIcon iconName="more" />
    </Button>
  );
}
