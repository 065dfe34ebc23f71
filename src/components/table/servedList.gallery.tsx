import { useEffect, useState } from 'react';
import { searchQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { useWrite } from '@/api/useWrite';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { Spinner } from '@/kit/Spinner';
import { agentSettingsHandler } from '@/requests/sites/siteSettingHandlers';
import { openSampleSite } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { type ServedColumn, ServedTable } from './ServedTable';
import { searchVariables } from './searchVariables';
import { type ListView, useServedList } from './useServedList';

export const entry: GalleryEntry = {
  name: 'A list that the service searches',
  use: 'For what an account may have thousands of: the service searches, filters, sorts and pages it. Rows stay selected from page to page.',
  examples: { 'All sites: search, select, switch alerts off': SignedIn },
  isDrawnOnce: true,
};

interface FoundSite {
  id: number;
  display_name: string;
  status: { value: string };
  organization: { name: string } | null;
  counters: { devices: number };
  settings: { alert: { level: string } };
}

/** A file of its own, beside the screen. */
const SITES = `query searchedSites(
  $from: Int
  $size: Int
  $filters: AgentSearchFilters
  $sorting: [SortingFilter]
) {
  agents(from: $from, size: $size, filters: $filters, sorting: $sorting) {
    data {
      id
      display_name
      status { value }
      organization { name }
      counters { devices }
      settings { alert { level } }
    }
    hits_count
  }
}`;

const searchedSites = question('searchedSites', async (lifetime, view: ListView) => {
  const { data } = await searchQuery<{ agents: { data: FoundSite[]; hits_count: number } }>({
    query: SITES,
    variables: searchVariables(view),
    lifetime,
  });
  return { rows: data.agents.data, count: data.agents.hits_count };
});

const isOnline = (site: FoundSite) => site.status.value === 'ONLINE';

const columns: ServedColumn<FoundSite>[] = [
  {
    id: 'display_name',
    title: 'Site',
    value: (site) => site.display_name,
    filter: 'text',
    pinned: 'left',
    width: 240,
  },
  {
    id: 'status.value',
    title: 'Status',
    value: (site) => site.status.value,
    filter: {
      choices: [
        { value: 'ONLINE', label: 'Online' },
        { value: 'OFFLINE', label: 'Offline' },
      ],
    },
    cell: (site) => (
      <Badge
        variant={isOnline(site) ? 'success' : 'negative'}
        iconName={isOnline(site) ? 'online' : 'offline'}
      >
        {isOnline(site) ? 'Online' : 'Offline'}
      </Badge>
    ),
  },
  {
    id: 'organization.name',
    title: 'Organization',
    value: (site) => site.organization?.name,
    filter: 'text',
  },
  {
    id: 'counters.devices',
    title: 'Devices',
    value: (site) => site.counters.devices,
    isFigure: true,
  },
  {
    id: 'alerts',
    title: 'Alerts',
    value: (site) => (site.settings.alert.level === 'NONE' ? 'Off' : 'On'),
    sort: false,
  },
];

function Sites() {
  const list = useServedList(searchedSites, {
    initial: { sortBy: [{ id: 'display_name', desc: false }] },
  });
  return (
    <ServedTable
      aria-label="Sites"
      search="Search sites"
      list={list}
      columns={columns}
      isDimmed={(site) => !isOnline(site)}
      actions={<SwitchOff sites={list.selected} />}
    />
  );
}

function SwitchOff({ sites }: { sites: readonly FoundSite[] }) {
  const switching = useWrite(
    () => Promise.all(sites.map(({ id }) => agentSettingsHandler.setAgentAlertLevel(id, 'NONE'))),
    { failed: 'SOMETHING_WENT_WRONG', renews: [searchedSites] },
  );
  return (
    <Button height="small" loading={switching.isBusy} onClick={() => void switching.run()}>
      Switch alerts off
    </Button>
  );
}

function SignedIn() {
  const [isReady, setReady] = useState(false);
  useEffect(() => void openSampleSite().then(() => setReady(true)), []);
  return isReady ? (
    <div style={{ display: 'grid', height: 620 }}>
      <Sites />
    </div>
  ) : (
    <Spinner />
  );
}
