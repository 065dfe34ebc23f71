/*
 * Heads a site with the path back to the list, its name, its condition, the support chat and the
 * tabs.
 */
import { useState } from 'react';
import { Breadcrumbs } from '@/components/Breadcrumbs';
import type { AgentState } from '@/domain/sites/agentState';
import { translate } from '../sites.labels.texts';
import { SupportChat } from './chat/SupportChat';
import { SiteCondition } from './SiteCondition';
import { SiteTabs } from './SiteTabs';
import { wayBackToSites } from './wayBack';
import './SiteHeader.css';

/** Which site is open, how it is, and where to go from here. */
export function SiteHeader({ site }: { site: AgentState }) {
  // Passed uncalled, so React runs it on the first draw only. The link keeps the search the user
  // came from, even as the address changes between screens.
  const [wayBack] = useState(wayBackToSites);
  return (
    <header className="tvx-site-header">
      <Breadcrumbs
        path={wayBack ? [{ ...wayBack, label: translate('SITES.TITLE') }] : []}
        current={site.displayName}
      />
      <div className="tvx-site-header__title">
        <h1 className="tvx-two-lines tvx-two-lines--phone" title={site.displayName}>
          {site.displayName}
        </h1>
        <SiteCondition site={site} />
        <SupportChat siteName={site.displayName} />
      </div>
      <SiteTabs />
    </header>
  );
}
