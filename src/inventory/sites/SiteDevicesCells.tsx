/*
 * Draws two counts of a site's devices, each in a cell that leads to the device list with matching
 * filters in the link. Both read the counters that came with the row of the search.
 */
import { figure } from '@/platform/figures';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { LeadingCell } from '../cells/LeadingCell';
import { translate } from '../inventory.texts';
import './siteCells.css';

/**
 * The cells need just the id and the counters, so a caller can pass less than a whole row.
 */
interface CountedSite {
  site: Pick<SearchedSite, 'id' | 'counters'>;
}

/** Leads to the important devices, of which only those offline show when there are some. */
export function SiteImportantOfflineDevicesCell({ site: { id, counters } }: CountedSite) {
  // Absent counters count as 0. With 2 of 5 offline the cell shows a bold "2 of 5" and links with
  // `display_offline: true`; with none it shows a plain "0 of 5" and links with `false`.
  const offline = counters?.important_devices_offline ?? 0;
  return (
    <LeadingCell
      to="app.agent.devices"
      params={{ agentId: id, display_vital: true, display_offline: offline > 0 }}
      buttonText={translate('VIEW_DETAILS')}
      data-testid="important-offline-devices-cell"
      buttonTestId="important-offline-devices-view-details-button"
    >
      <span>
        {offline > 0 ? <b className="tvx-some-offline">{figure(offline)}</b> : offline}
        {` of ${figure(counters?.important_devices ?? 0)}`}
      </span>
    </LeadingCell>
  );
}

/** Leads to the devices that are online. */
export const SiteOnlineDevicesCell = ({ site: { id, counters } }: CountedSite) => (
  <LeadingCell
    to="app.agent.devices"
    params={{ agentId: id, display_online: true }}
    buttonText={translate('VIEW_DETAILS')}
    data-testid="online-devices-cell"
    buttonTestId="online-devices-view-details-button"
  >
    {figure(counters?.devices_online ?? 0)}
  </LeadingCell>
);
