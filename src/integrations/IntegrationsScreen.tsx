/*
 * Offers up to two tabs, services and scripts, depending on the rights of the user, and loads the
 * content of the selected one through its load function. The tabpanel role is set only when there
 * is more than one tab.
 */
import './integrations.labels.texts';
import { useState } from 'react';
import { TabsHeader } from '@/components/header/TabsHeader';
import { ScreenPart } from '@/components/ScreenPart';
import { useSelectedTab } from '@/components/useSelectedTab';
import { maySeeIntegrations, mayWriteScripts } from '@/domain/people/userRights';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { translate } from './integrations.texts';
import './IntegrationsScreen.css';

const loadServices = async () => (await import('./ConnectableServices')).ConnectableServices;

/** The outside services that the account works with, and the scripts that teach it new devices. */
export function IntegrationsScreen() {
  // Worked out once on mounting, so rights that change later show only when the screen is mounted
  // anew.
  const [tabs] = useState(offeredTabs);
  const [selected, select] = useSelectedTab(
    tabs.map(({ key }) => key),
    tabs[0]?.key ?? 'services',
  );
  // Undefined when no tab is offered or the selected key is not among them; the panel then stays
  // empty.
  const shown = tabs.find(({ key }) => key === selected);
  return (
    <div className="tvx-integrations">
      <TabsHeader
        title={translate('SIDEMENU.SETUP.SERVICES_DRIVERS')}
        tabs={tabs}
        selected={selected}
        onSelect={select}
      />
      <div
        className="tvx-integrations__tab"
        {...(tabs.length > 1 && { role: 'tabpanel', 'aria-label': shown?.label })}
      >
        {shown && <ScreenPart key={selected} load={shown.load} />}
      </div>
    </div>
  );
}

function offeredTabs() {
  const user = inject('userService').getUser();
  const [loadScripts] = slot('scriptLibrary');
  const services = { key: 'services', label: translate('INTEGRATIONS.SERVICES') } as const;
  const scripts = {
    key: 'scripted_integrations',
    label: translate('INTEGRATIONS.SCRIPTS'),
  } as const;
  // The rights are compared with true because their answer need not be a boolean. Scripts also
  // need an entry in the slot, of which the first is taken.
  return [
    ...(maySeeIntegrations(user) === true ? [{ ...services, load: loadServices }] : []),
    ...(mayWriteScripts(user) === true && loadScripts ? [{ ...scripts, load: loadScripts }] : []),
  ];
}
