/*
 * Lays out a site's integrations in a side panel, as a rule with one card for each kind. When they
 * have no kind, a single card takes them all instead.
 */
import { RowPanel } from '../panels/RowPanel';
import { type PanelSite, SitePanelHeader } from '../panels/SitePanelHeader';
import { translate } from './integrations.texts';
import { SoftwareIntegrationKindCard } from './SoftwareIntegrationKindCard';
import {
  type Integration,
  type IntegrationKind,
  softwareIntegrationsTypes,
} from './softwareIntegrations';

interface SiteSoftwareIntegrationsPanelProps {
  site: PanelSite;
  integrations: readonly Integration[];
  onClose: () => void;
}

/**
 * The order of the keys is the order of the cards.
 */
const KINDS = Object.keys(softwareIntegrationsTypes) as IntegrationKind[];

/** What a site is connected with, of each kind, and the way to where that is settled. */
export function SiteSoftwareIntegrationsPanel({
  site,
  integrations,
  onClose,
}: SiteSoftwareIntegrationsPanelProps) {
  const of = (kind?: IntegrationKind) => integrations.filter((one) => one.kind === kind);
  // One entry without a kind is enough to drop the cards by kind, since integrationsOf gives a
  // kind to all entries or to none.
  const unsorted = of(undefined);
  // OTHER_INTEGRATION has no link to connect a system, so its card would be bare when empty; the
  // other kinds keep theirs.
  return (
    <RowPanel
      title={translate('SITE_INTEGRATIONS.TITLE')}
      onClose={onClose}
      header={<SitePanelHeader site={site} />}
      data-testid="agentSoftwareIntegrationsPanel"
    >
      {unsorted.length > 0 && (
        <SoftwareIntegrationKindCard agentId={site.id} integrations={unsorted} />
      )}
      {unsorted.length === 0 &&
        KINDS.filter((kind) => kind !== 'OTHER_INTEGRATION' || of(kind).length > 0).map((kind) => (
          <SoftwareIntegrationKindCard
            key={kind}
            agentId={site.id}
            kind={kind}
            integrations={of(kind)}
          />
        ))}
    </RowPanel>
  );
}
