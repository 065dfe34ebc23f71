/*
 * Draws the page on which the devices of one site are matched with records of a documentation
 * system. The site comes from the agentId of the address, and its link from the list of links of
 * the system. Only when both are found is DeviceMatches drawn with the organization of the link;
 * otherwise NotLinked offers the way back to the sites. The header and MatchProgress stand outside
 * of Loaded, so they don't depend on the reply with the links.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { TabsHeader } from '@/components/header/TabsHeader';
import { Loaded } from '@/components/Loaded';
import { StateLink } from '@/components/StateLink';
import { translate as translateIntegrations } from '@/integrations/integrations.texts';
import { Placeholder } from '@/kit/Placeholder';
import { useLive } from '@/platform/live';
import { translate } from '../documentation.texts';
import { siteLinks } from '../documentationQuestions';
import type { DocumentationSystem } from '../documentationSystems';
import { ownSites } from '../sites/ownSites';
import { useDocumentationSystem } from '../useDocumentationSystem';
import { DeviceMatches } from './DeviceMatches';
import { MatchProgress } from './MatchProgress';
import '../DocumentationSystemPage.css';

/** Which record of the other system each device of a site is. */
export function DeviceMatcherPage() {
  const system = useDocumentationSystem();
  const { params } = useCurrentStateAndParams();
  // Read once, at mounting, so later changes of the parameters don't switch the site under a
  // mounted page. An agentId that is no number gives NaN, which equals no id, and the page ends at
  // NotLinked.
  const [siteId] = useState(() => Number(params.agentId));
  const site = useLive(() => ownSites().find(({ id }) => id === siteId));
  const reply = useAnswer(siteLinks(system.id));
  return (
    <div className="tvx-documentation">
      <TabsHeader
        title={site?.name ?? translate('DOCUMENTATION.SITE')}
        path={[
          {
            label: translateIntegrations('EXTERNAL_INTEGRATIONS.SECTION_TITLE'),
            to: 'app.external_integrations',
          },
          { label: system.name, to: system.state },
        ]}
      />
      <MatchProgress siteId={siteId} />
      <div className="tvx-documentation__tab">
        <Loaded reply={reply}>
          {(links) => {
            // The key below is the organization: if the site gets linked with another one
            // meanwhile, DeviceMatches is mounted anew and its search text starts empty.
            const link = links.find((one) => one.siteId === siteId);
            return site && link ? (
              <DeviceMatches
                key={link.organizationUid}
                system={system}
                siteId={siteId}
                organizationUid={link.organizationUid}
              />
            ) : (
              <NotLinked system={system} />
            );
          }}
        </Loaded>
      </div>
    </div>
  );
}

/** Somebody has removed the link, or the address is an old one. */
function NotLinked({ system }: { system: DocumentationSystem }) {
  return (
    <Placeholder
      role="status"
      iconName="unlink"
      title={translate('DOCUMENTATION.SITE_NOT_LINKED', { documentationName: system.name })}
    >
      <StateLink to={system.state}>{translate('DOCUMENTATION.TO_SITES')}</StateLink>
    </Placeholder>
  );
}
