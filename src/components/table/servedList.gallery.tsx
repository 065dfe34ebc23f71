import { useEffect, useState } from 'react';
import { searchQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { writeAll } from '@/api/writeAll';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { Spinner } from '@/kit/Spinner';
import { inject } from '@/platform/injector';
import { deviceHandler } from '@/requests/devices/deviceHandler';
import { openSampleSite } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { type ServedColumn, ServedTable } from './ServedTable';
import { searchVariables } from './searchVariables';
import { type ListView, useServedList } from './useServedList';

export const entry: GalleryEntry = {
  name: 'A list that the service searches',
  use: 'For what an account may have thousands of: the service searches, filters, sorts and pages it. Rows stay selected from page to page.',
  examples: { 'All devices: search, select, remove': SignedIn },
  isDrawnOnce: true,
};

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

const searchedDevices = question('searchedDevices', async (lifetime, view: ListView) => {
  const { data } = await searchQuery<{ devices: { data: FoundDevice[]; hits_count: number } }>({
    query: DEVICES,
    variables: searchVariables(view),
    lifetime,
  });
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
];

function Devices() {
  const list = useServedList(searchedDevices, {
    initial: { sortBy: [{ id: 'name', desc: false }] },
  });
  return (
    <ServedTable
      aria-label="All devices"
      search="Search devices"
      list={list}
      columns={columns}
      isDimmed={({ status }) => status !== 'ONLINE'}
      actions={<RemoveDevices devices={list.selected} onRemoved={list.select} />}
    />
  );
}

interface RemoveDevicesProps {
  devices: readonly FoundDevice[];
  /** Gets those that are still there. */
  onRemoved: (left: readonly FoundDevice[]) => void;
}

/** Every site has its "Access point". */
const nameOf = ({ name, agent_name }: FoundDevice) => `${name}, ${agent_name}`;

/** Asks first. What is refused is named with the reasons, and stays selected. */
function RemoveDevices({ devices, onRemoved }: RemoveDevicesProps) {
  const [isBusy, setBusy] = useState(false);

  async function askAndRemove() {
    const isSure = await inject('tvxPopup').confirm({
      type: 'negative',
      iconClass: 'delete',
      title: devices.length === 1 ? 'Remove this device?' : `Remove ${devices.length} devices?`,
      subTitle: devices.map(nameOf).join('\n'),
      okText: 'Remove',
      okType: 'tvx-destructive',
    });
    if (!isSure) return;
    setBusy(true);
    const { failed } = await writeAll(
      devices,
      ({ agent_id, id }) => deviceHandler.deleteDevice(agent_id, id, 'remove'),
      { failed: 'SOMETHING_WENT_WRONG', nameOf, renews: [searchedDevices] },
    );
    setBusy(false);
    onRemoved(failed.map(({ item }) => item));
  }

  return (
    <Button height="small" variant="negative" loading={isBusy} onClick={() => void askAndRemove()}>
      Remove
    </Button>
  );
}

function SignedIn() {
  const [isReady, setReady] = useState(false);
  useEffect(() => void openSampleSite().then(() => setReady(true)), []);
  return isReady ? (
    <div style={{ display: 'grid', height: 620 }}>
      <Devices />
    </div>
  ) : (
    <Spinner />
  );
}
