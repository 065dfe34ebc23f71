/*
 * Draws what the popup of a marker holds: the site's name, the reasons for its state and a link.
 * The site is looked up in the store by its id, so the text follows its news while the popup is
 * open, whereas the colour comes from SitesMap.
 */
import { useSelector } from 'react-redux';
import { StateLink } from '@/components/StateLink';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { useLive } from '@/platform/live';
import type { HealthColor } from '../list/siteHealth';
import { siteReason } from '../list/siteReason';
import { translate } from '../sites.texts';

/** What a marker tells about its site; a tap on it opens the site. */
export function SitePopup({ siteId, color }: { siteId: number; color: HealthColor }) {
  const site = useSelector((state: RootState) => agentsSelectors.selectById(state, siteId));
  // Hooks must run on each render, so this comes before the return for a missing site and needs
  // its own check.
  const reason = useLive(() => (site ? siteReason(site, color) : []));
  if (!site) return null;
  return (
    <StateLink to="app.agent" params={{ agentId: siteId }} className="tvx-site-popup">
      <b>{site.displayName}</b>
      {reason.map((line) => (
        <span key={line} className={`tvx-site-popup__reason--${color}`}>
          {line}
        </span>
      ))}
      <span className="tvx-is-link">{translate('SITES.OPEN')}</span>
    </StateLink>
  );
}
