import { useState } from 'react';
import { StateLink } from '@/components/StateLink';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import type { AgentState } from '@/store/agentState';
import { SupportChat } from './chat/SupportChat';
import { SiteCondition } from './SiteCondition';
import { SiteTabs } from './SiteTabs';
import { wayBackToSites } from './wayBack';
import './SiteHeader.css';

/** Which site is open, how it is, and where to go from here. */
export function SiteHeader({ site }: { site: AgentState }) {
  const [wayBack] = useState(wayBackToSites);
  return (
    <header className="tvx-site-header">
      <nav className="tvx-site-header__path" aria-label={translate('SITE.PATH')}>
        {wayBack && (
          <StateLink {...wayBack} className="tvx-site-header__up">
            <SvgIcon iconName="arrow-back" />
            <span>{translate('SITES.TITLE')}</span>
          </StateLink>
        )}
        <SvgIcon iconName="chevron-right" size="tiny" />
        <span aria-current="location">{site.displayName}</span>
      </nav>
      <div className="tvx-site-header__title">
        <h1 title={site.displayName}>{site.displayName}</h1>
        <SiteCondition site={site} />
        <SupportChat siteName={site.displayName} />
      </div>
      <SiteTabs />
    </header>
  );
}
