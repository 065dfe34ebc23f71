/*
 * Shows the page of one documentation system. It asks for the connected services and looks for the
 * one that belongs to this system; whether it is found decides everything below. With a
 * connection, the header gets its tabs and the chosen one is shown; without, there is only the
 * form to connect. The chosen tab is also passed to the request, so that the answer is renewed
 * when people switch.
 */
import { useAnswer } from '@/api/useAnswer';
import { TabsHeader } from '@/components/header/TabsHeader';
import { Loaded } from '@/components/Loaded';
import { useSelectedTab } from '@/components/useSelectedTab';
import type { ExternalIntegration } from '@/domain/people/externalIntegrations';
import { connectedServices } from '@/domain/people/externalIntegrationsInit';
import { translate as translateIntegrations } from '@/integrations/integrations.texts';
import { ConnectForm } from './connection/ConnectForm';
import { ConnectionCard } from './connection/ConnectionCard';
import { translate as translateLabel } from './documentation.labels.texts';
import { translate } from './documentation.texts';
import type { DocumentationSystem } from './documentationSystems';
import { FieldMappingPage } from './fields/FieldMappingPage';
import { LinkedSites } from './sites/LinkedSites';
import { useDocumentationSystem } from './useDocumentationSystem';
import './DocumentationSystemPage.css';

const TABS = [
  { key: 'sites', label: translate('DOCUMENTATION.SITES') },
  { key: 'fields', label: translate('EXTERNAL_INTEGRATIONS.IT_GLUE.MATCH_FIELDS.TAB') },
  { key: 'edit_integration', label: translate('DOCUMENTATION.CONNECTION') },
] as const;

/**
 * Taken from `TABS`, so a tab added there is a valid key here at once.
 */
type Tab = (typeof TABS)[number]['key'];

/** A documentation system: its connection and, once it is there, what is kept the same in both places. */
export function DocumentationSystemPage() {
  const system = useDocumentationSystem();
  // The page opens on the linked sites unless another of these keys is selected.
  const [tab, selectTab] = useSelectedTab<Tab>(
    TABS.map(({ key }) => key),
    'sites',
  );
  // Somebody else may have connected it, or removed the connection.
  const reply = useAnswer(connectedServices(), { since: tab });
  // The services go by the system's id in capitals. This is undefined while no answer has come as
  // well as when nothing is connected, so the header shows no tabs in either case.
  const connection = reply.answer?.find(
    ({ serviceName }) => serviceName === system.id.toUpperCase(),
  );
  // The role and label of a tab panel are set only together with the tabs; a panel without tabs
  // would mislead screen readers.
  return (
    <div className="tvx-documentation">
      <TabsHeader
        data-testid="header-banner"
        title={system.name}
        icon={system.iconName}
        hint={translateLabel('DOCUMENTATION.TITLE')}
        path={[
          {
            label: translateIntegrations('EXTERNAL_INTEGRATIONS.SECTION_TITLE'),
            to: 'app.external_integrations',
          },
        ]}
        tabs={connection ? TABS : []}
        selected={tab}
        onSelect={selectTab}
      />
      <div
        className="tvx-documentation__tab"
        {...(connection && {
          role: 'tabpanel',
          'aria-label': TABS.find(({ key }) => key === tab)?.label,
        })}
      >
        <Loaded reply={reply}>
          {() =>
            connection ? (
              <ConnectedTab system={system} connection={connection} tab={tab} />
            ) : (
              <ConnectForm system={system} />
            )
          }
        </Loaded>
      </div>
    </div>
  );
}

interface ConnectedTabProps {
  system: DocumentationSystem;
  /**
   * Already found by the page, so its absence needs no handling here.
   */
  connection: ExternalIntegration;
  tab: Tab;
}

function ConnectedTab({ system, connection, tab }: ConnectedTabProps) {
  if (tab === 'fields') return <FieldMappingPage system={system} />;
  if (tab === 'edit_integration') return <ConnectionCard system={system} connection={connection} />;
  // The sites are what is left once the other two keys are ruled out; a new tab would land here
  // too until it gets a line of its own.
  return <LinkedSites system={system} />;
}
