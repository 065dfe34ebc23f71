import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Badge } from '../Badge';
import { Button } from '../Button';
import type { Column } from './column';
import { Table } from './Table';
import type { RowId } from './useRows';

export const entry: GalleryEntry = {
  name: 'Table',
  use: 'For many things with the same facts, to compare, sort and filter. For a few, or on a phone first: rows.',
  examples: { 'Columns of every kind': Devices },
};

interface Device {
  id: number;
  name: string;
  site: string;
  isOnline: boolean;
  uptime: number;
  loss: number | undefined;
  delay: number | undefined;
}

const names = ['Core switch', 'Ward 2 switch', '<img src=x onerror=alert(1)>', 'X-ray switch'];
const sites = ['Harbour Clinic', 'Westgate Clinic', 'Parkside Clinic'];

const devices: Device[] = Array.from({ length: 1000 }, (_, id) => {
  const isOnline = id % 7 > 0;
  return {
    id,
    name: `${names[id % names.length]} ${id}`,
    site: sites[id % sites.length] ?? '',
    isOnline,
    uptime: 100 - ((id * 37) % 900) / 100,
    loss: isOnline ? ((id * 13) % 50) / 10 : undefined,
    delay: isOnline ? ((id * 17) % 190) / 10 : undefined,
  };
});

const columns: Column<Device>[] = [
  {
    id: 'name',
    title: 'Device',
    value: ({ name }) => name,
    filter: 'text',
    pinned: 'left',
    width: 200,
  },
  {
    id: 'status',
    title: 'Status',
    value: ({ isOnline }) => (isOnline ? 'Online' : 'Offline'),
    filter: 'choice',
    cell: ({ isOnline }) => (
      <Badge variant={isOnline ? 'success' : 'negative'} iconName={isOnline ? 'online' : 'offline'}>
        {isOnline ? 'Online' : 'Offline'}
      </Badge>
    ),
  },
  { id: 'site', title: 'Site', value: ({ site }) => site, filter: 'choice' },
  {
    id: 'uptime',
    title: 'Uptime 7 days',
    value: ({ uptime }) => uptime,
    text: ({ uptime }) => `${uptime.toFixed(2)}%`,
    isFigure: true,
  },
  {
    id: 'loss',
    title: 'Loss',
    value: ({ loss }) => loss,
    text: ({ loss }) => (loss === undefined ? '' : `${loss.toFixed(1)}%`),
    isFigure: true,
  },
  {
    id: 'delay',
    title: 'Delay',
    value: ({ delay }) => delay,
    text: ({ delay }) => (delay === undefined ? '' : `${delay.toFixed(1)} ms`),
    isFigure: true,
  },
];

function Devices() {
  const [selected, setSelected] = useState<RowId[]>([]);
  const [open, setOpen] = useState<RowId>();
  return (
    <div style={{ display: 'grid', height: 560 }}>
      <Table
        aria-label="Devices"
        columns={columns}
        data={devices}
        hasMultiSort
        isDragEnabled
        columnActions={['RENAME_COLUMN', 'PIN_COLUMN', 'DELETE_COLUMN']}
        selected={selected}
        onSelect={setSelected}
        actions={
          <Button height="small" variant="negative" onClick={() => setSelected([])}>
            Remove from table
          </Button>
        }
        openRow={open}
        onCellClick={({ id }) => setOpen(id)}
        isDimmed={({ isOnline }) => !isOnline}
      />
    </div>
  );
}
