/*
 * Names the systems that a site is connected with as badges in one table cell, and opens a panel
 * with the same list. The site's keys are matched with the catalogue once, here, so the badges and
 * the panel can't disagree.
 */
import { useAnswer } from '@/api/useAnswer';
import { MultiBadgeCell } from '@/kit/table/cells/MultiBadgeCell';
import { NoItemsNode } from '@/kit/table/cells/NoItemsNode';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { PanelCell } from '../cells/PanelCell';
import type { ListedSite } from '../listedRows';
import { SiteSoftwareIntegrationsPanel } from './SiteSoftwareIntegrationsPanel';
import { integrationsOf, softwareIntegrations } from './softwareIntegrations';

interface SiteSoftwareIntegrationsCellProps {
  site: ListedSite & Pick<SearchedSite, 'software_integrations' | 'ip_address'>;
}

/** The outside systems that a site is connected with. */
export function SiteSoftwareIntegrationsCell({ site }: SiteSoftwareIntegrationsCellProps) {
  const { answer, hasFailed } = useAnswer(softwareIntegrations());
  // The list stays empty until the question is answered or has failed. After a failure without an
  // answer, integrationsOf gives names without kinds, and the panel then shows one card for all.
  const integrations =
    answer || hasFailed ? integrationsOf(site.software_integrations, answer) : [];
  return (
    <PanelCell
      panelId="AGENT_SOFTWARE_INTEGRATIONS_PANEL"
      row={site.id}
      panel={(close) => (
        <SiteSoftwareIntegrationsPanel site={site} integrations={integrations} onClose={close} />
      )}
      hasValue={integrations.length > 0}
      data-testid="SiteSoftwareIntegrationCell"
    >
      <MultiBadgeCell items={integrations.map(({ name }) => name)} noItemsNode={<NoItemsNode />} />
    </PanelCell>
  );
}
