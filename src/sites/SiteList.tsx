/*
 * Lists the sites in the store with their count, or shows a hint when there are none. The list
 * selects from the store and draws again when the selection changes; each row gets its site as a
 * prop and links to that site's screen.
 */
import { useSelector } from 'react-redux';
import { StateLink } from '@/components/StateLink';
import { translate } from '@/platform/texts';
import type { AgentState } from '@/store/agentState';
import { agentsSelectors } from '@/store/agentsSelectors';
import { SiteStatus } from './SiteStatus';
import './SiteList.css';

/** The user's sites. */
export function SiteList() {
  const sites = useSelector(agentsSelectors.selectAll);
  return (
    <div className="tvx-site-list tvx-night">
      <h1>{translate('SITES.TITLE')}</h1>
      {sites.length === 0 ? (
        <div className="tvx-site-list__empty">
          <h2>{translate('SITES.EMPTY')}</h2>
          <p>{translate('SITES.EMPTY_HINT')}</p>
        </div>
      ) : (
        <>
          <p className="tvx-site-list__count">
            {translate('SITES.COUNT', { count: sites.length })}
          </p>
          <ul>
            {sites.map((site) => (
              <SiteRow key={site.id} site={site} />
            ))}
          </ul>
        </>
      )}
    </div>
  );
}

/**
 * The link's `agentId` is what the `app.agent` state opens. The status is compared regardless of
 * case, so "online" and "ONLINE" both count as online and any other value as offline. A site
 * without an organization gets a substitute text.
 */
function SiteRow({ site }: { site: AgentState }) {
  return (
    <li>
      <StateLink to="app.agent" params={{ agentId: site.id }} className="tvx-site-list__row">
        <span className="tvx-site-list__names">
          <b>{site.displayName}</b>
          <small>{site.organization?.name ?? translate('SITES.NO_ORGANIZATION')}</small>
        </span>
        <SiteStatus isOnline={site.status.value.toUpperCase() === 'ONLINE'} />
      </StateLink>
    </li>
  );
}
