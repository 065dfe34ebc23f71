import './inventory.labels.texts';
import { useEffect, useState } from 'react';
import { askAllAgain } from '@/api/sessionAnswers';
import { TabsHeader } from '@/components/header/TabsHeader';
import { ScreenPart } from '@/components/ScreenPart';
import { useSidePanelManager } from '@/components/sidePanel/sidePanelManager';
import { useSelectedTab } from '@/components/useSelectedTab';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from './inventory.texts';
import { searchedSites, siteCounters } from './sites/siteQueries';
import { trackInTable } from './tracking';
import './InventoryScreen.css';

const tabs = [
  {
    key: 'sites',
    label: 'Sites',
    load: async () => (await import('./sites/SitesTab')).SitesTab,
    shows: [searchedSites, siteCounters],
  },
] as const;

const keys = tabs.map(({ key }) => key);

/** Everything that the account owns, in tables that filter, compare and change it. */
export function InventoryScreen() {
  const userId = inject('userService').getUser().id;
  const [selected, select] = useSelectedTab(
    keys,
    'sites',
    `tarvex.inventory.lastVisitedTab.${userId}`,
  );
  const { close } = useSidePanelManager();
  // biome-ignore lint/correctness/useExhaustiveDependencies: told for each tab that comes into view
  useEffect(() => trackInTable('LANDING'), [selected]);
  return (
    <div className="tvx-inventory">
      <TabsHeader
        title={translate('SIDEMENU.ASSETS.INVENTORY')}
        tabs={tabs}
        selected={selected}
        onSelect={(tab) => {
          // What it shows belongs to a row of the tab that goes.
          close();
          select(tab);
        }}
      >
        <RefreshButton shows={tabs.flatMap(({ shows }) => shows)} />
      </TabsHeader>
      {tabs.map(
        ({ key, load }) =>
          key === selected && (
            <div key={key} role="tabpanel" className="tvx-inventory__tab">
              <ScreenPart load={load} />
            </div>
          ),
      )}
    </div>
  );
}

function RefreshButton({ shows }: { shows: Parameters<typeof askAllAgain>[0] }) {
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
