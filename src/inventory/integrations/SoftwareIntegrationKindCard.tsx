/*
 * Shows the systems of one kind as badges in a card, with a link to connect another one. Each
 * badge asks for its own details, a ticket board or an organization, and grows from the bare name
 * as they arrive. A click leads to the screen that placeOfIntegration finds.
 */
import { useRouter } from '@uirouter/react';
import { useAnswer } from '@/api/useAnswer';
import { Badge } from '@/kit/Badge';
import { ActionBadge } from '@/kit/cards/ActionBadge';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { boardsOfSite } from '@/ticketing/boards/boardQuestions';
import { PanelLink } from '../panels/PanelAction';
import { boardText, documentationOrganization, joined } from './integrationDetails';
import { placeOfIntegration } from './integrationPlaces';
import { translate } from './integrations.texts';
import {
  type Integration,
  type IntegrationKind,
  softwareIntegrationsTypes,
} from './softwareIntegrations';
import '../panels/PanelBadges.css';

interface SoftwareIntegrationKindCardProps {
  agentId: number;
  /** Without it the systems are only named. */
  kind?: IntegrationKind;
  integrations: readonly Integration[];
}

/** The systems of one kind that a site is connected with. */
export function SoftwareIntegrationKindCard({
  agentId,
  kind,
  integrations,
}: SoftwareIntegrationKindCardProps) {
  return (
    <TitledCard
      title={kind ? softwareIntegrationsTypes[kind] : translate('SITE_INTEGRATIONS.UNSORTED')}
    >
      {integrations.length > 0 && (
        <div className="tvx-panel-badges">
          {integrations.map((integration) => (
            <IntegrationBadge key={integration.key} agentId={agentId} integration={integration} />
          ))}
        </div>
      )}
      {kind && kind !== 'OTHER_INTEGRATION' && (
        <ul>
          <PanelLink
            name={translate('SITE_INTEGRATIONS.ADD')}
            iconName="plus"
            to="app.external_integrations"
          />
        </ul>
      )}
    </TitledCard>
  );
}

interface IntegrationBadgeProps {
  agentId: number;
  integration: Integration;
}

/** "Zendesk • Helpdesk": the details follow once they are known. */
function IntegrationBadge({ agentId, integration }: IntegrationBadgeProps) {
  const { key, name, kind } = integration;
  const { stateService } = useRouter();
  // Hooks have to run in the same order at each render, so the condition sits in the argument and
  // not around the call.
  const { answer: boards } = useAnswer(
    kind === 'TICKETING_SYSTEM' ? boardsOfSite(agentId) : undefined,
  );
  const { answer: organization } = useAnswer(
    kind === 'DOCUMENTATION_SYSTEM' ? documentationOrganization(agentId, key) : undefined,
  );
  // Boards are looked up by the key in lower case, ZENDESK as "zendesk", and the first one is
  // taken. Without an answer or an entry the empty list leaves board undefined.
  const [board] = boards?.[key.toLowerCase()] ?? [];
  const text = joined(name, board && boardText(board), organization);

  const place = placeOfIntegration(agentId, integration);
  // A plain badge remains when there is no place for the system, as for one without a kind, or
  // when canOpen refuses the screen.
  if (!place || !inject('canOpen')(place.to)) {
    return (
      <Badge ellipsis title={text}>
        {text}
      </Badge>
    );
  }
  // The cross removes nothing by itself: whichever the icon, a click goes to the screen where the
  // connection is settled.
  return (
    <ActionBadge
      icon={
        kind === 'OTHER_INTEGRATION' ? (
          <SvgIcon iconName="edit" color="dark-gray" />
        ) : (
          <SvgIcon iconName="close" color="offline" />
        )
      }
      onClick={() => void stateService.go(place.to, place.params)}
    >
      {text}
    </ActionBadge>
  );
}
