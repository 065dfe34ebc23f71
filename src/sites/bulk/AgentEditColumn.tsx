/*
 * Shows what the selected sites have in common and lets each property be changed for all of them.
 * The summary is read for the ids of the selection, and every property gets its own value from it.
 * The selection itself, the sites as they were read and the callback go through a context, from
 * which useSiteEdit serves the single properties. A property therefore has to stand inside
 * SelectedSitesContext.
 */
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { SharedAlertsLine } from '@/devices/bulk/SharedAlertsLine';
import { mayUseSharedAlerts } from '@/domain/people/userRights';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { translate } from './bulk.texts';
import { CustomerProperty } from './CustomerProperty';
import type { EditedSite } from './editSites';
import { KeeperProperty } from './KeeperProperty';
import type { SiteChange } from './siteChange';
import type { SiteSummary } from './siteSummary';
import { TimeZoneProperty } from './TimeZoneProperty';
import { SelectedSitesContext, useSiteEdit } from './useSiteEdit';
import { useSiteSummary } from './useSiteSummary';
import '@/devices/bulk/DeviceEditColumn.css';

interface AgentEditColumnProps {
  /** The selected sites. */
  agents: readonly EditedSite[];
  /** The word for them in the titles of its windows, as the texts name it. */
  translationName?: string;
  /** Which of them have taken a change. */
  onAgentsUpdate?: (ids: readonly number[], change: SiteChange) => void;
}

/** What the selected sites have in common, and the way to change it for all of them. */
export function AgentEditColumn({ agents, translationName, onAgentsUpdate }: AgentEditColumnProps) {
  // Only the ids go into the question, so the summary does not depend on the names that the list
  // shows.
  const { summary, hasFailed, askAgain } = useSiteSummary(agents.map(({ id }) => id));
  // A failed reading replaces the whole column, because values that are merely missing would look
  // as if they were still on their way.
  if (hasFailed) return <ErrorPlaceholder show onTryAgainClickCallback={askAgain} />;
  // The column is drawn before the summary is there: the values are then undefined, the loaded
  // sites an empty list, and aria-busy says that it is waiting.
  return (
    <SelectedSitesContext
      value={{ sites: agents, loaded: summary?.sites ?? [], translationName, onAgentsUpdate }}
    >
      <div className="tvx-edit-column" aria-busy={!summary}>
        <h3>{translate('AGENT_SIDE_COLUMN.CUSTOMER')}</h3>
        <dl className="tvx-column-properties">
          <CustomerProperty field="name" value={summary?.name} />
          <CustomerProperty field="last_name" value={summary?.last_name} />
          <CustomerProperty field="email" value={summary?.email} />
          <CustomerProperty field="phone" value={summary?.phone} />
          <CustomerProperty field="mobile_phone" value={summary?.mobile_phone} />
          <CustomerProperty field="contract_id" value={summary?.contract_id} />
          <CustomerProperty field="customer_id" value={summary?.customer_id} />
        </dl>
        <h3>{translate('AGENT_SIDE_COLUMN.SETTINGS')}</h3>
        <dl className="tvx-column-properties">
          <KeeperProperty value={summary?.keeper} />
          <TimeZoneProperty value={summary?.timezone} />
          <SharedAlertsProperty value={summary?.sharedAlerts} />
        </dl>
      </div>
    </SelectedSitesContext>
  );
}

/**
 * Hands the line for shared alerts, which the devices use as well, what it needs for sites: the
 * sites already read, a way to read their alerts now, and the common way to save.
 */
function SharedAlertsProperty({ value }: { value: SiteSummary['sharedAlerts'] | undefined }) {
  // Only a plain true shows the line; any other answer about the right keeps it hidden. It is read
  // live, so the line can appear or go when the user changes.
  const isShown = useLive(() => mayUseSharedAlerts(inject('userService').getUser()) === true);
  const { edit, run, isBusy, loaded } = useSiteEdit();
  // Stands after both hooks, since React needs the same hooks in each rendering, whether the line
  // is shown or not.
  if (!isShown) return null;
  return (
    <SharedAlertsLine
      value={value}
      isBusy={isBusy}
      readItems={() => loaded}
      readNow={graphqlHandler.getAlertsOfSites}
      onChange={edit}
      run={run}
    />
  );
}
