/*
 * Shows the account's inventory as tabs and draws only the selected one, whose code loads when it
 * is first needed. The user's rights decide whether organizations are among the tabs, and the
 * refresh button asks again for the data of those that are shown. A side panel is tied to a row,
 * so the screen closes it when the tab changes.
 */
import './inventory.labels.texts';
import { useEffect, useState } from 'react';
import type { QuestionKind } from '@/api/question';
import { askAllAgain } from '@/api/sessionAnswers';
import { TabsHeader } from '@/components/header/TabsHeader';
import { ScreenPart } from '@/components/ScreenPart';
import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import { useSelectedTab } from '@/components/useSelectedTab';
import { maySeeOrganizations } from '@/domain/people/userRights';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { deviceCounters, searchedDevices } from './devices/deviceQueries';
import { translate } from './inventory.texts';
import { organizationCounters, searchedOrganizations } from './organizations/organizationQueries';
import { searchedSites, siteCounters } from './sites/siteQueries';
import { trackInTable } from './tracking';
import './InventoryScreen.css';

/**
 * Each entry pairs the loader of a tab with the kinds of questions behind its table and counters;
 * a tab that asks something else must name it here, or a refresh passes it by.
 */
const tabs = [
  {
    key: 'organizations',
    label: translate('INVENTORY_DASHBOARD.TABS.ORGANIZATIONS'),
    load: async () => (await import('./organizations/OrganizationsTab')).OrganizationsTab,
    shows: [searchedOrganizations, organizationCounters],
  },
  {
    key: 'sites',
    label: translate('INVENTORY_DASHBOARD.TABS.SITES'),
    load: async () => (await import('./sites/SitesTab')).SitesTab,
    shows: [searchedSites, siteCounters],
  },
  {
    key: 'devices',
    label: translate('INVENTORY_DASHBOARD.TABS.DEVICES'),
    load: async () => (await import('./devices/DevicesTab')).DevicesTab,
    shows: [searchedDevices, deviceCounters],
  },
] as const;

/** A panel waits for the way back while other screens are open. */
let lastTab: (typeof tabs)[number]['key'] | undefined;

/** Everything that the account owns, in tables that filter, compare and change it. */
export function InventoryScreen() {
  const { userId, hasOrganizations } = useLive(() => {
    const user = inject('userService').getUser();
    return { userId: user.id, hasOrganizations: maySeeOrganizations(user) === true };
  });
  // With organizations there are three tabs, without them two; sites is there in both cases and
  // can serve as the default.
  const shown = tabs.filter(({ key }) => hasOrganizations || key !== 'organizations');
  // The user id in the key keeps the tab remembered for one account apart from another's.
  const [selected, select] = useSelectedTab(
    shown.map(({ key }) => key),
    'sites',
    `tarvex.inventory.lastVisitedTab.${userId}`,
  );
  const { openRow, close } = useRowPanels();
  // Opening a row runs this too, but lastTab then equals selected and the panel stays. With a row
  // open on sites, a switch to devices closes it; a return from another screen to sites does not,
  // as lastTab outlives the component.
  useEffect(() => {
    // What a panel shows belongs to a row of the tab that went.
    if (openRow !== undefined && lastTab !== selected) close();
    lastTab = selected;
  }, [selected, openRow, close]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: told for each tab that comes into view
  useEffect(() => trackInTable('LANDING'), [selected]);
  return (
    <div className="tvx-inventory">
      <TabsHeader
        title={translate('SIDEMENU.ASSETS.INVENTORY')}
        tabs={shown}
        selected={selected}
        onSelect={select}
      >
        <RefreshButton shows={shown.flatMap<QuestionKind>(({ shows }) => [...shows])} />
      </TabsHeader>
      {shown.map(
        ({ key, label, load }) =>
          key === selected && (
            <div key={key} role="tabpanel" aria-label={label} className="tvx-inventory__tab">
              <ScreenPart load={load} />
            </div>
          ),
      )}
    </div>
  );
}

/**
 * Gets the kinds of all shown tabs, not just the selected one: two tabs give four.
 */
function RefreshButton({ shows }: { shows: readonly QuestionKind[] }) {
  const [isBusy, setBusy] = useState(false);
  async function refresh() {
    trackInTable('CLICK_REFRESH_DATA');
    setBusy(true);
    await askAllAgain(shows);
    setBusy(false);
  }
  return (
    <Button
      leftIcon={<SvgIcon iconName="rebooting" size={2} />}
      loading={isBusy}
      onClick={() => void refresh()}
    >
      {translate('REFRESH_DATA')}
    </Button>
  );
}
