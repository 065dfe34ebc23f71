import { MenuButton } from '@/components/MenuButton';
import { ScreenPart } from '@/components/ScreenPart';
import { StripPlace } from '@/components/ScreenStrip';
import { useMediaQuery } from '@/components/useMediaQuery';
import { useSelectedTab } from '@/components/useSelectedTab';
import { PortalTarget } from '@/kit/layers/Portal';
import { Tab, Tabs } from '@/kit/Tabs';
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
  const shown = tabs.find(({ menu }) => menu === selected);
  const isPhone = useMediaQuery('(max-width: 700px)') || isNativeApp();
  const counts = useLive(() => tabs.map(({ count }) => count?.(inject('userService').getUser())));

  return (
    <div className="tvx-alert-settings">
      <header className="tvx-alert-settings__header">
        <div className="tvx-alert-settings__title">
          <MenuButton />
          <h1>{translate('ALERTS_SETTINGS.TITLE')}</h1>
          <PortalTarget name="alert-settings" />
        </div>
        <Tabs
          px="none"
          py="none"
          gap="lg"
          aria-label={translate('ALERTS_SETTINGS.TITLE')}
          value={keys.indexOf(selected)}
          onChange={(index) => keys[index] && select(keys[index])}
        >
          {tabs.map(({ menu, label, shortLabel = label }, index) => (
            <Tab key={menu} label={translate(isPhone ? shortLabel : label)}>
              {counts[index] !== undefined && <small>{counts[index]}</small>}
            </Tab>
          ))}
        </Tabs>
      </header>
      <StripPlace />
      <div role="tabpanel" className="tvx-alert-settings__content">
        {shown && <ScreenPart key={shown.menu} load={shown.component} />}
      </div>
    </div>
  );
}
