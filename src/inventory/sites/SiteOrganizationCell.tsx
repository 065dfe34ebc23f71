/*
 * Shows the organization of a site, or a button that opens the dialog for assigning one. The store
 * goes before the row of the search, which keeps what it said when it was fetched.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { Button } from '@/kit/Button';
import { openLayer } from '@/kit/layers/openLayer';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { useIsShared } from '../cells/useIsShared';
import { LinkSiteToOrganizationModal } from '../organizations/LinkSiteToOrganizationModal';
import { translate } from '../organizations/organizations.texts';
import { trackItemClick } from '../tracking';

/** The store knows it at once when somebody has assigned the site. */
export function SiteOrganizationCell({ site }: { site: SearchedSite }) {
  // Asked separately, because an absent organization alone would not tell a site without one from
  // a site that the store does not know.
  const isStored = useSelector((state: RootState) => site.id in state.agents.entities);
  const stored = useSelector((state: RootState) =>
    agentsSelectors.selectOrganizationById(state, site.id),
  );
  const isShared = useIsShared(site.id);
  // A stored site without an organization gets the button even if its row still names one; the row
  // counts only for sites that are not stored.
  const organization = isStored ? stored : site.organization;
  if (organization) return <span className="tvx-text-ellipsis">{organization.name}</span>;
  return (
    <Button
      type="option"
      height="small"
      variant="positive"
      right={isShared ? 'CANNOT_EDIT_SHARED_AGENT' : true}
      onClick={() => {
        // The click is tracked before the dialog opens, whether or not anything is assigned in it.
        trackItemClick();
        openLayer(LinkSiteToOrganizationModal, { site });
      }}
    >
      {translate('ASSIGN')}
    </Button>
  );
}
