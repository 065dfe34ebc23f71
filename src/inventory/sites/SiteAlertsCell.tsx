import { MultiBadgeCell } from '@/kit/table/cells/MultiBadgeCell';
import { NoItemsNode } from '@/kit/table/cells/NoItemsNode';
import { WithHoverCell } from '@/kit/table/cells/WithHoverCell';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { LeadingCell } from '../cells/LeadingCell';
import { translate } from '../inventory.texts';
import { trackItemClick } from '../tracking';

const byName = new Intl.Collator('en', { numeric: true });

/** The shared alerts that watch a site. Those of a colleague's site are the colleague's. */
export function SiteAlertsCell({ site }: { site: SearchedSite }) {
  const { id, display_name, event_profile_ids, access_right } = site;
  const ids = event_profile_ids ?? [];
  const known = useLive(() =>
    (inject('userService').getUser().getEventProfiles() ?? [])
      .filter((profile) => ids.includes(profile.id))
      .map(({ name }) => name),
  );
  const isShared = access_right?.status === 'GRANTED';
  const foreign = isShared ? ids.length - known.length : 0;
  const names =
    foreign > 0
      ? [
          translate('INVENTORY_DASHBOARD.DEVICES.ALERTS_CELL.EXTERNAL_TEAM_PROFILES', {
            count: foreign,
          }),
        ]
      : known.toSorted(byName.compare);
  if (!isShared) {
    return (
      <LeadingCell
        to="app.agent.alerts"
        params={{ agentId: id }}
        buttonText={names.length > 0 ? translate('VIEW_DETAILS') : undefined}
      >
        <MultiBadgeCell items={names} noItemsNode={<NoItemsNode />} />
      </LeadingCell>
    );
  }
  function explain() {
    trackItemClick();
    void inject('tvxPopup').alert({
      title: translate('INVENTORY_DASHBOARD.DEVICES.ALERTS_CELL.NO_ALERTS_POPUP_TITLE'),
      subTitle: translate('INVENTORY_DASHBOARD.DEVICES.ALERTS_CELL.NO_ALERTS_POPUP_MESSAGE', {
        agentName: display_name,
      }),
    });
  }
  return (
    <WithHoverCell onClick={explain}>
      <MultiBadgeCell items={names} />
    </WithHoverCell>
  );
}
