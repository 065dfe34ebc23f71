import { memo } from 'react';
import { StateLink } from '@/components/StateLink';
import type { AgentState } from '@/domain/sites/agentState';
import { Highlighted } from '@/kit/Highlighted';
import { useLive } from '@/platform/live';
import { translate } from '../sites.texts';
import { ChatStatusIcon } from './ChatStatusIcon';
import { HealthMark } from './HealthMark';
import { importantDevicesLink } from './importantDevicesLink';
import type { HealthColor } from './siteHealth';
import { siteReason } from './siteReason';
import './SiteRow.css';

interface SiteRowProps {
  site: AgentState;
  color: HealthColor;
  /** Known better than from the site itself. */
  reason?: string | undefined;
  /** What the site was found by. */
  searchText?: string | undefined;
}

/** One site: how it is and why, in words. It opens the site; its figures open the devices behind them. */
export const SiteRow = memo(function SiteRow({
  site,
  color,
  reason,
  searchText = '',
}: SiteRowProps) {
  // "Offline for 42 mins" grows older without any news.
  const lines = useLive(() => (reason ? [reason] : siteReason(site, color)));
  const devices = importantDevicesLink(site);
  const text = lines.map((line) => <span key={line}>{line}</span>);
  const look = `tvx-site-row__reason tvx-site-row__reason--${color}`;
  return (
    <div className="tvx-site-row">
      <HealthMark color={color} />
      <div className="tvx-site-row__names">
        <StateLink
          to="app.agent"
          params={{ agentId: site.id }}
          className="tvx-site-row__name tvx-two-lines"
          title={site.displayName}
        >
          <Highlighted text={site.displayName} search={searchText} />
        </StateLink>
        <small>
          {site.organization?.name ? (
            <Highlighted text={site.organization.name} search={searchText} />
          ) : (
            translate('SITES.NO_ORGANIZATION')
          )}
        </small>
      </div>
      <ChatStatusIcon siteId={site.id} />
      {devices ? (
        <StateLink {...devices} className={look}>
          {text}
        </StateLink>
      ) : (
        <span className={look}>{text}</span>
      )}
    </div>
  );
});
