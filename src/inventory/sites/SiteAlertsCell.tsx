/*
 * Shows the names of the shared alerts of a site as badges, in one of two ways. On a site of one's
 * own the cell leads to the alerts screen; on a shared one a click explains whose they are.
 */
import { MultiBadgeCell } from '@/kit/table/cells/MultiBadgeCell';
import { NoItemsNode } from '@/kit/table/cells/NoItemsNode';
import { WithHoverCell } from '@/kit/table/cells/WithHoverCell';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { explainForeignAlerts, useAlertNames } from '../cells/alertNames';
import { LeadingCell } from '../cells/LeadingCell';
import { useIsShared } from '../cells/useIsShared';
import { translate } from '../inventory.texts';
import { trackItemClick } from '../tracking';

/** The shared alerts that watch a site. Those of a colleague's site are the colleague's. */
export function SiteAlertsCell({ site }: { site: SearchedSite }) {
  const { id, display_name, event_profile_ids } = site;
  const isShared = useIsShared(id);
  // Called before the branch, as React needs the same hooks in each render. A missing list of ids
  // is taken as empty.
  const { names } = useAlertNames(event_profile_ids ?? [], isShared);
  if (!isShared) {
    // The button is left out when there are no names to look at.
    return (
      <LeadingCell
        to="app.agent.alerts"
        params={{ agentId: id }}
        buttonText={names.length > 0 ? translate('VIEW_DETAILS') : undefined}
      >
        <MultiBadgeCell items={names} noItemsNode={<NoItemsNode />} />
      </LeadingCell>
    );
  }
  // Opens nothing of the site itself; the explanation names the site by its display name.
  function explain() {
    trackItemClick();
    explainForeignAlerts(display_name);
  }
  return (
    <WithHoverCell onClick={explain}>
      <MultiBadgeCell items={names} />
    </WithHoverCell>
  );
}
