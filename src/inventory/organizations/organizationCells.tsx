/*
 * Draws the cells of the organizations table that are more than plain text. Site counts come from
 * the store, the count of contacts from the organization's own counters. Clicking a name selects
 * the organization for editing, and clicking a count opens a side panel with what was counted.
 * Each cell offers something to click when it is empty as well, except the offline count, which is
 * only shown.
 */
import { createContext, type ReactNode, use } from 'react';
import { useSelector } from 'react-redux';
import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import type { RootState } from '@/domain/core/store';
import type { Organization } from '@/domain/organizations/organizationTable';
import { selectSiteCounts } from '@/domain/organizations/selectSiteCounts';
import { openLayer } from '@/kit/layers/openLayer';
import { NoItemsNode } from '@/kit/table/cells/NoItemsNode';
import { WithHoverCell, WithHoverCellButton } from '@/kit/table/cells/WithHoverCell';
import { figure } from '@/platform/figures';
import { trackItemClick, trackPanelOpen } from '../tracking';
import { AssociateSitesPopup } from './AssociateSitesPopup';
import { OrganizationContactsPanel } from './OrganizationContactsPanel';
import { OrganizationSitesPanel } from './OrganizationSitesPanel';
import { translate } from './organizations.texts';
import '../sites/siteCells.css';

interface OrganizationCellProps {
  organization: Organization;
}

/** How the table draws its columns; those that are missing show their text. */
export const organizationCells: Readonly<
  Record<string, (organization: Organization) => ReactNode>
> = {
  organizationName: (organization) => <OrganizationNameCell organization={organization} />,
  totalSites: (organization) => <OrganizationSitesCell organization={organization} />,
  sitesOffline: (organization) => <OrganizationSitesOfflineCell organization={organization} />,
  contacts: (organization) => <OrganizationContactsCell organization={organization} />,
};

/** Selects one organization alone, which opens what can be changed about it. */
export const EditOrganizationContext = createContext<(organization: Organization) => void>(
  () => {},
);

function OrganizationNameCell({ organization }: OrganizationCellProps) {
  // Outside a provider this is the empty default, and a click would be tracked but select nothing.
  const select = use(EditOrganizationContext);
  function edit() {
    trackItemClick();
    select(organization);
  }
  // An empty name would leave no text to click, so a placeholder offers the same way into editing.
  if (!organization.name) return <NoItemsNode onClick={edit} />;
  return (
    <WithHoverCell
      onClick={edit}
      hoverButton={<WithHoverCellButton>{translate(`${TEXTS}.EDIT`)}</WithHoverCellButton>}
    >
      <b className="tvx-text-ellipsis">{organization.name}</b>
    </WithHoverCell>
  );
}

/**
 * Subscribes the cell to the counts of its organization. useSelector compares by reference, so
 * selectSiteCounts should return the same object while the counts are unchanged, or the cell draws
 * again on every change of the store.
 */
const useCounts = ({ id }: Organization) =>
  useSelector((state: RootState) => selectSiteCounts(state, id));

/**
 * The cells above use this constant too. That works because they read it while rendering, when the
 * module has been evaluated completely.
 */
const TEXTS = 'INVENTORY_DASHBOARD.ORGANIZATIONS';
/**
 * Serves as the name for tracking and as the key under which the panel is opened and closed.
 */
const SITES_PANEL = 'ORGANIZATION_SITES_SIDE_PANEL';
const CONTACTS_PANEL = 'ORGANIZATION_CONTACTS_SIDE_PANEL';

function OrganizationSitesCell({ organization }: OrganizationCellProps) {
  const panels = useRowPanels();
  const { total } = useCounts(organization);
  // With no sites there is nothing to list, so the click leads straight to adding some instead of
  // an empty panel.
  if (total === 0) {
    return <NoItemsNode onClick={() => openLayer(AssociateSitesPopup, { organization })} />;
  }
  function show() {
    trackItemClick();
    trackPanelOpen(SITES_PANEL);
    // Closes by the key used for opening; with another key the panel would stay.
    const onClose = () => panels.close(SITES_PANEL);
    // The organization's id ties the panel to its row. The panel gets the id too, not the
    // organization, and looks up the current entry itself.
    panels.open(
      SITES_PANEL,
      organization.id,
      <OrganizationSitesPanel organizationId={organization.id} onClose={onClose} />,
    );
  }
  return <ReviewedCount count={total} onReview={show} />;
}

function OrganizationSitesOfflineCell({ organization }: OrganizationCellProps) {
  const { offline } = useCounts(organization);
  // A dash stands for zero, so the organizations with a problem stand out.
  return offline > 0 ? <b className="tvx-some-offline">{offline}</b> : '-';
}

/**
 * Unlike the sites, an empty count opens the same panel as a full one, because contacts are added
 * inside it.
 */
function OrganizationContactsCell({ organization }: OrganizationCellProps) {
  const panels = useRowPanels();
  function show() {
    trackItemClick();
    trackPanelOpen(CONTACTS_PANEL);
    const onClose = () => panels.close(CONTACTS_PANEL);
    panels.open(
      CONTACTS_PANEL,
      organization.id,
      <OrganizationContactsPanel organizationId={organization.id} onClose={onClose} />,
    );
  }
  // Missing counters count as 0. Opening the panel reads the contacts and writes their number back
  // into the organization, so this count corrects itself.
  const count = organization.counters?.contacts ?? 0;
  return count > 0 ? (
    <ReviewedCount count={count} onReview={show} />
  ) : (
    <NoItemsNode onClick={show} />
  );
}

/** A count that opens what it counts. */
const ReviewedCount = ({ count, onReview }: { count: number; onReview: () => void }) => (
  <WithHoverCell
    onClick={onReview}
    hoverButton={<WithHoverCellButton>{translate(`${TEXTS}.REVIEW`)}</WithHoverCellButton>}
  >
    <span>{figure(count)}</span>
  </WithHoverCell>
);
