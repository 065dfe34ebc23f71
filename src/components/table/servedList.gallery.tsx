/*
 * Draws a device list for the gallery that leaves searching, filtering, sorting and paging to the
 * service. The view kept by `useServedList` goes through `searchVariables` into the GraphQL query,
 * and one page of rows comes back with the total count. The same `list` object feeds the table and
 * the delete action, which therefore share one selection. Details open beside the table through
 * `useRowPanels`, with `SidePanelProvider` around the whole list.
 */
import { useEffect, useState } from 'react';
import { searchQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { KeyValueRow, Summary, Value } from '@/kit/rows/KeyValueRow';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { deviceHandler } from '@/requests/devices/deviceHandler';
import { openSampleSite } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { SidePanelFrame } from '../sidePanel/SidePanelFrame';
import { SidePanelProvider } from '../sidePanel/SidePanelProvider';
import { useRowPanels } from '../sidePanel/useRowPanels';
import { DeleteSelected } from './DeleteSelected';
import { type ServedColumn, ServedTable } from './ServedTable';
import { searchVariables } from './searchVariables';
import { type ListView, useServedList } from './useServedList';

export const entry: GalleryEntry = {
  name: 'A list that the service searches',
  use: 'For what an account may have thousands of: the service searches, filters, sorts and pages it. Rows stay selected from page to page.',
  examples: { 'All devices: search, select, remove': SignedIn },
  isDrawnOnce: true,
};

/**
 * Mirrors the fields selected under `data` in `DEVICES`. The reply is only declared to have this
 * type, so a field added here but not in the query would be undefined at run time.
 */
interface FoundDevice {
  id: number;
  agent_id: number;
  agent_name: string;
  name: string;
  status: string;
  vendor: string | null;
  main_ip_address: string | null;
}

/** A file of its own, beside the screen. */
const DEVICES = `query searchedDevices(
  $from: Int
  $size: Int
  $filters: DeviceSearchFilters
  $sorting: [SortingFilter]
) {
  devices(from: $from, size: $size, filters: $filters, sorting: $sorting) {
    data { id agent_id agent_name name status vendor main_ip_address }
    hits_count
  }
}`;

/**
 * No columns are passed to `searchVariables`, so filters and sorting send the column ids as field
 * names. Each id that can be filtered or sorted by must therefore be a field of the service; a
 * column with `toRule` or `sortFields` would have no effect until the columns are passed here too.
 */
const searchedDevices = question('searchedDevices', async (lifetime, view: ListView) => {
  const { data } = await searchQuery<{ devices: { data: FoundDevice[]; hits_count: number } }>({
    query: DEVICES,
    variables: searchVariables(view),
    lifetime,
  });
  // `count` covers all pages, not just these rows: `useServedList` divides it by the page size, so
  // 250 hits at 100 a page make 3 pages.
  return { rows: data.devices.data, count: data.devices.hits_count };
});

const statuses = [
  { value: 'ONLINE', label: 'Online' },
  { value: 'OFFLINE', label: 'Offline' },
];

const columns: ServedColumn<FoundDevice>[] = [
  {
    id: 'name',
    title: 'Device',
    value: ({ name }) => name,
    filter: 'text',
    pinned: 'left',
    width: 240,
  },
  { id: 'agent_name', title: 'Site', value: (device) => device.agent_name, filter: 'text' },
  {
    id: 'status',
    title: 'Status',
    value: ({ status }) => status,
    filter: { choices: statuses },
    // Every status other than exactly `ONLINE` gets the offline badge.
    cell: ({ status }) =>
      status === 'ONLINE' ? (
        <Badge variant="success" iconName="online">
          Online
        </Badge>
      ) : (
        <Badge variant="negative" iconName="offline">
          Offline
        </Badge>
      ),
  },
  { id: 'vendor', title: 'Make', value: ({ vendor }) => vendor, filter: 'text' },
  {
    id: 'main_ip_address',
    title: 'IP address',
    value: (device) => device.main_ip_address,
    sort: false,
  },
  {
    id: 'details',
    title: '',
    width: 56,
    pinned: 'right',
    cell: (device) => <ShowDetails device={device} />,
  },
];

/** Opens the details of its row beside the table. */
function ShowDetails({ device }: { device: FoundDevice }) {
  const panels = useRowPanels();
  // The element is made with the row and handed over on a press, so it holds the device as the row
  // last rendered it.
  const panel = (
    <SidePanelFrame title={device.name} onClose={panels.close}>
      <Card p="md">
        <KeyValueRow>
          <Summary>IP address</Summary>
          <Value>{device.main_ip_address ?? '–'}</Value>
        </KeyValueRow>
      </Card>
    </SidePanelFrame>
  );
  return (
    <Button
      type="navigation"
      height="small"
      aria-label={`Details of ${device.name}`}
      onClick={() => panels.open('DEVICE_DETAILS', device.id, panel)}
    >
      <SvgIcon iconName="more" />
    </Button>
  );
}

/** Every site has its "Access point". */
const nameOf = ({ name, agent_name }: FoundDevice) => `${name}, ${agent_name}`;

function Devices() {
  // Without a `view` pair the hook keeps the view in its own state, not in the address. The order
  // by name holds until the chosen view has a `sortBy` of its own.
  const list = useServedList(searchedDevices, {
    initial: { sortBy: [{ id: 'name', desc: false }] },
  });
  // The selection can reach over several pages, so the question is worded from `list.selected` and
  // not from the visible rows. Its subtitle has one line per device, with the site added because
  // names repeat between sites. `deleteDevice` likewise takes the site's id along with the
  // device's.
  return (
    <ServedTable
      aria-label="All devices"
      search="Search devices"
      list={list}
      columns={columns}
      openRow={useRowPanels().openRow}
      actions={
        <DeleteSelected
          list={list}
          remove={({ agent_id, id }) => deviceHandler.deleteDevice(agent_id, id, 'remove')}
          asks={{
            title: list.selected.length === 1 ? 'Delete this device?' : 'Delete these devices?',
            subTitle: list.selected.map(nameOf).join('\n'),
          }}
          done="EDIT_COLUMN.DELETED"
          refused="EDIT_COLUMN.NOT_DELETED"
          nameOf={({ name }) => name}
          siteOf={({ agent_name }) => agent_name}
          renews={[searchedDevices]}
        />
      }
    />
  );
}

function SignedIn() {
  const [isReady, setReady] = useState(false);
  // Until this resolves, the spinner stands in for the list, so the first search waits for the
  // sample site.
  useEffect(() => void openSampleSite().then(() => setReady(true)), []);
  return isReady ? (
    <div style={{ display: 'flex', height: 620 }}>
      <SidePanelProvider>
        <Devices />
      </SidePanelProvider>
    </div>
  ) : (
    <Spinner />
  );
}
