import { Tab, Tabs } from '@/kit/Tabs';
import { translate } from './activity.texts';

interface NavigationTabsProps {
  /** The index of the chosen tab. */
  selected: number;
  onChange: (index: number) => void;
}

/** What is kept about a site: its log, its reports and what was saved as a file. */
export const NavigationTabs = ({ selected, onChange }: NavigationTabsProps) => (
  <Tabs value={selected} onChange={onChange}>
    <Tab label={translate('LOGGING')} width="fit" />
    <Tab label={translate('REPORTS')} width="fit" />
    <Tab label={translate('EXPORTS')} width="fit" />
  </Tabs>
);
