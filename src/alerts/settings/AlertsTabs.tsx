/*
 * Draws the header with the tabs and, below it, the part that belongs to the selected one. The
 * selection comes from useSelectedTab, which gets the offered keys and the one to fall back on.
 * The header also holds the portal target into which the shown part puts its main button.
 */
import { TabsHeader } from '@/components/header/TabsHeader';
import { ScreenPart } from '@/components/ScreenPart';
import { useMediaQuery } from '@/components/useMediaQuery';
import { useSelectedTab } from '@/components/useSelectedTab';
import { PortalTarget } from '@/kit/layers/Portal';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { isNativeApp } from '@/platform/platformDetector';
import type { AlertsMenu, AlertsTab } from './alertsMenu';
import { translate } from './settings.labels.texts';
import './AlertsTabs.css';

interface AlertsTabsProps {
  tabs: AlertsTab[];
  /** For who was not sent to one of them. */
  first: AlertsMenu;
}

/** The tabs of the alert settings, each in its own address. */
export function AlertsTabs({ tabs, first }: AlertsTabsProps) {
  const keys = tabs.map(({ menu }) => menu);
  const [selected, select] = useSelectedTab(keys, first);
  // Undefined if no tab matches; the panel then stays empty and has no label.
  const shown = tabs.find(({ menu }) => menu === selected);
  // The native app gets the short labels at any width.
  const isPhone = useMediaQuery('(max-width: 700px)') || isNativeApp();
  // Kept in the order of tabs, because the header pairs them by index; a tab without a count
  // function gives undefined.
  const counts = useLive(() => tabs.map(({ count }) => count?.(inject('userService').getUser())));

  return (
    <div className="tvx-alert-settings">
      <TabsHeader
        title={translate('ALERTS_SETTINGS.TITLE')}
        tabs={tabs.map(({ menu, label, shortLabel = label }, index) => ({
          key: menu,
          label: translate(isPhone ? shortLabel : label),
          count: counts[index],
        }))}
        selected={selected}
        onSelect={select}
      >
        <PortalTarget name="alert-settings" />
      </TabsHeader>
      <div
        role="tabpanel"
        aria-label={shown && translate(shown.label)}
        className="tvx-alert-settings__content"
      >
        {shown && <ScreenPart key={shown.menu} load={shown.component} />}
      </div>
    </div>
  );
}
