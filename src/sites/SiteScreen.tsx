/*
 * Shows the name and online state of the agent service's current site, read through `useLive`, and
 * draws nothing as long as there is no such site.
 */
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { SiteStatus } from './SiteStatus';
import './SiteScreen.css';

/** The open site. */
export function SiteScreen() {
  const site = useLive(() => {
    const agent = inject('agentService').getCurrentAgent();
    return agent && { name: agent.display_name, isOnline: agent.isOnline() };
  });
  if (!site) return null;
  return (
    <header className="tvx-site-screen">
      <h1>{site.name}</h1>
      <SiteStatus isOnline={site.isOnline} />
    </header>
  );
}
