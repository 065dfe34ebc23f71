/*
 * Surrounds the screens of the open site with its header, banners and status bar, and leaves the
 * screen itself to UIView. It draws them only when the store has the site and agentService holds
 * the same id as the address; otherwise SiteElsewhere takes the place.
 */
import { UIView, useCurrentStateAndParams } from '@uirouter/react';
import { useSelector } from 'react-redux';
import { AgentAlertDisabledBanner } from '@/alerts/site/AgentAlertDisabledBanner';
import { StripPlace } from '@/components/ScreenStrip';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { SiteElsewhere } from './SiteElsewhere';
import { SiteHeader } from './SiteHeader';
import { SiteStatusBar } from './SiteStatusBar';
import './SiteFrame.css';

/** What all screens of the open site share. Each opening of a site draws it anew. */
export function SiteFrame() {
  const siteId = useOpenSiteId();
  const site = useSelector((state: RootState) => agentsSelectors.selectById(state, siteId));
  const { state: screen } = useCurrentStateAndParams();
  // A screen registered with its own header loses the shared one and the strip below it, but keeps
  // the status bar.
  const hasOwnHeader = slot('states').some(
    ({ name, hasOwnHeader }) => hasOwnHeader && name === screen.name,
  );
  // A site may exist without being the current one: then isOpen and isGone are both false, and
  // SiteElsewhere offers to open it again.
  const { isOpen, isGone } = useLive(() => {
    const { getAgent, getCurrentAgentID } = inject('agentService');
    return { isOpen: getCurrentAgentID() === siteId, isGone: !getAgent(siteId) };
  });
  // The next site loads while the address still names this one, and its devices are there first.
  if (!site || !isOpen) return <SiteElsewhere isGone={isGone} />;
  return (
    <div className="tvx-site-frame">
      {!hasOwnHeader && (
        <>
          <SiteHeader site={site} />
          <StripPlace />
        </>
      )}
      <SiteStatusBar agentId={siteId} />
      {screen.name !== 'app.agent.alerts' && <AgentAlertDisabledBanner agentId={siteId} />}
      <div className="tvx-site-frame__screen">
        <UIView />
      </div>
    </div>
  );
}
