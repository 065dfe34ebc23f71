/*
 * Shows the security findings of a site as badges in a cell that leads to its security screen. The
 * texts of the columns are imported for their effect alone, as no name is taken from them.
 */
import '../columns.texts';
import { isOnline } from '@/domain/sites/siteStatus';
import { MultiBadgeCell } from '@/kit/table/cells/MultiBadgeCell';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { LeadingCell } from '../cells/LeadingCell';
import { translate } from '../inventory.texts';
import { findingsOf } from './siteCounts';

interface SiteSecurityIssuesCellProps {
  site: Pick<SearchedSite, 'id' | 'status' | 'counters'>;
}

/** Everything of an offline site is grey but its status. */
export function SiteSecurityIssuesCell({ site }: SiteSecurityIssuesCellProps) {
  // The badges are negative while the site is online and neutral otherwise. A site without
  // findings gets a text in place of badges, but keeps the button.
  return (
    <LeadingCell
      to="app.agent.security"
      params={{ agentId: site.id }}
      buttonText={translate('INVENTORY_DASHBOARD.SITES.REVIEW')}
      data-testid="securityIssuesCell"
    >
      <MultiBadgeCell
        items={findingsOf(site)}
        BadgeProps={{ variant: isOnline(site.status) ? 'negative' : 'neutral' }}
        noItemsNode={<span>{translate('INVENTORY_DASHBOARD.SITES.NO_ISSUES')}</span>}
      />
    </LeadingCell>
  );
}
