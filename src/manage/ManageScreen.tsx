import './manage.labels.texts';
import { Activity } from 'react';
import { TabsHeader } from '@/components/header/TabsHeader';
import { ScreenPart } from '@/components/ScreenPart';
import { useSelectedTab } from '@/components/useSelectedTab';
import { translate } from './manage.texts';
import './ManageScreen.css';

const tabs = [
  {
    key: 'device',
    label: 'Devices',
    load: async () => (await import('./devices/ManageDevices')).ManageDevices,
  },
  {
    key: 'agent',
    label: 'Sites',
    load: async () => (await import('./sites/ManageSites')).ManageSites,
  },
] as const;

const keys = tabs.map(({ key }) => key);

/** Finds devices and sites over the whole account, and changes many of them at once. */
export function ManageScreen() {
  const [selected, select] = useSelectedTab(keys, 'device');
  return (
    <div className="tvx-manage">
      <TabsHeader
        title={translate('SIDEMENU.ASSETS.MANAGE')}
        tabs={tabs}
        selected={selected}
        onSelect={select}
      />
      {tabs.map(({ key, label, load }) => (
        // What is found and selected in a tab waits there while the other one shows.
        <Activity key={key} mode={key === selected ? 'visible' : 'hidden'}>
          <div role="tabpanel" aria-label={label} className="tvx-manage__tab">
            <ScreenPart load={load} />
          </div>
        </Activity>
      ))}
    </div>
  );
}
