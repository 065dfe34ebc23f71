/*
 * Builds the examples of the table for the gallery, with data computed or written here instead of
 * fetched. The thousand devices feed the large table, the one with saved filters, the one in a
 * window and one of the states; the four ports stand for rows with missing values. Rows, ticks and
 * the open row are held by the example around the table, which passes them down as props and gets
 * changes back through callbacks.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Badge } from '../Badge';
import { Button } from '../Button';
import { Card } from '../Card';
import { Input } from '../Input';
import { NewWindow } from '../layers/NewWindow';
import { TwoLineCell } from './cells/TwoLineCell';
import { useCellText } from './cellTexts';
import type { Column } from './column';
import { EnumFilter } from './EnumFilter';
import { Table } from './Table';
import { TableFilterBar } from './TableFilterBar';
import { TableHandlersContext, TableStateContext } from './tableTools';
import type { RowId } from './useRows';

export const entry: GalleryEntry = {
  name: 'Table',
  use: 'For many things with the same facts, to compare, sort and filter. For a few, or on a phone first: rows.',
  examples: {
    'Select, sort, filter; edit, size and drag columns; a click marks the row of a panel': Devices,
    'Low rows, groups, values that are missing': Ports,
    'Filters that can be saved, told above the table': SavedFilters,
    'A filter elsewhere than in a title: several choices, or the exclusive one': OpenFilter,
    'On its way, failed, empty, filtered to nothing, not saved': States,
    'In a window of its own': OwnWindow,
  },
  isDrawnOnce: true,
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

/**
 * Four names go round, so ids 0 and 4 are both a Core switch and the id put after the name tells
 * them apart. The third is written like markup, which React draws as plain letters when it is a
 * string child.
 */
const names = ['Core switch', 'Ward 2 switch', '<img src=x onerror=alert(1)>', 'X-ray switch'];
const sites = [
  'Harbour Clinic',
  'Westgate Clinic',
  'Northern rehabilitation centre for hands and feet, second building',
];

/**
 * The figures follow from the id alone, so each load gives the same rows. Device 1 is online with
 * an uptime of 100 - 37 / 100 = 99.63, a loss of 1.3 and a delay of 1.7. Ids that 7 divides, 0
 * among them, are offline and have neither loss nor delay.
 */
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
    // The value is the name alone; the site drawn under it is no part of it and has a column of
    // its own.
    value: ({ name }) => name,
    cell: ({ name, site }) => <TwoLineCell primary={name} secondary={site} bold />,
    filter: 'text',
    pinned: 'left',
    width: 220,
  },
  {
    id: 'status',
    title: 'Status',
    // Gives the same two words as the badge and not the boolean, so a choice in the filter reads
    // like the cell.
    value: ({ isOnline }) => (isOnline ? 'Online' : 'Offline'),
    filter: 'choice',
    width: 130,
    cell: ({ isOnline }) => (
      <Badge variant={isOnline ? 'success' : 'negative'} iconName={isOnline ? 'online' : 'offline'}>
        {isOnline ? 'Online' : 'Offline'}
      </Badge>
    ),
  },
  {
    id: 'site',
    title: 'Site',
    value: ({ site }) => site,
    filter: { choices: sites.map((site) => ({ value: site, label: site })), isMultiple: true },
  },
  {
    id: 'uptime',
    title: 'Uptime 7 days',
    value: ({ uptime }) => uptime,
    // The unit goes into the text only and the value stays a number. Compared as strings, 100.00%
    // would come before 99.63%.
    text: ({ uptime }) => `${uptime.toFixed(2)}%`,
    isFigure: true,
  },
  {
    id: 'loss',
    title: 'Loss',
    value: ({ loss }) => loss,
    // Offline devices have no figure, and toFixed would throw on undefined, so the text is empty
    // for them.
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
  { id: 'note', title: 'Note', cell: (device) => <Note device={device} />, width: 170 },
];

/** What is typed stays while its row is out of sight. */
function Note({ device: { id, name } }: { device: Device }) {
  // The id makes the key differ from row to row, and the word after it leaves room for another
  // text of the same row.
  const [note, setNote] = useCellText(`${id} note`, '');
  return (
    <Input
      aria-label={`Note about ${name}`}
      value={note}
      onChange={({ target }) => setNote(target.value)}
    />
  );
}

function Devices() {
  const [rows, setRows] = useState(devices);
  // Holds row objects and not ids. The button that removes them compares by identity, which works
  // as long as the ticked objects are the very ones in rows.
  const [selected, setSelected] = useState<Device[]>([]);
  const [open, setOpen] = useState<RowId>();
  return (
    <div style={{ display: 'grid', height: 560 }}>
      <Table
        aria-label="Devices"
        columns={columns}
        data={rows}
        hasMultiSort
        isDragEnabled
        columnActions={['RENAME_COLUMN', 'PIN_COLUMN', 'DELETE_COLUMN']}
        selected={selected}
        onSelect={setSelected}
        actions={
          <Button
            height="small"
            variant="negative"
            onClick={() => setRows(rows.filter((row) => !selected.includes(row)))}
          >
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

/**
 * The figures are optional because a port may have none yet, as ports 3 and 4 show.
 */
interface Port {
  id: number;
  incoming?: number;
  outgoing?: number;
  errors?: number;
}

const ports: Port[] = [
  { id: 1, incoming: 940, outgoing: 412, errors: 0 },
  { id: 2, incoming: 188, outgoing: 41, errors: 3 },
  { id: 3 },
  { id: 4 },
];

/**
 * Makes a column whose id is also the field it reads. Incoming and outgoing name the same group
 * and stand side by side in the list, which lets one title span both; errors has no group.
 */
const figure = (id: 'incoming' | 'outgoing' | 'errors', title: string): Column<Port> => ({
  id,
  title,
  group: id === 'errors' ? undefined : 'Traffic, Mb/s',
  value: (port) => port[id],
  isFigure: true,
  // Errors speaks for all three figures, as a port here has all of them or none. Port 1 with 0
  // errors is no gap, since 0 differs from undefined; port 3 is told as loading and port 4 as
  // without data.
  gap: (port) => {
    if (port.errors !== undefined) return undefined;
    return port.id === 3
      ? { text: 'Fetching the data, up to an hour', isLoading: true }
      : { text: 'No data' };
  },
});

const portColumns: Column<Port>[] = [
  { id: 'id', title: 'Port', value: ({ id }) => id, width: 90 },
  figure('incoming', 'In'),
  figure('outgoing', 'Out'),
  figure('errors', 'Errors'),
];

function Ports() {
  return <Table aria-label="Ports" isDense columns={portColumns} data={ports} />;
}

/**
 * Cut once outside the component, so the table gets the same array at each render.
 */
const fewDevices = devices.slice(0, 20);

/**
 * Both contexts enclose the bar and the table, which have no other link here. Inside the state
 * context the table's own bar leaves out its filter badges.
 */
function SavedFilters() {
  return (
    <TableHandlersContext>
      <TableStateContext>
        <Card p="sm" mb="sm">
          <TableFilterBar
            columns={columns}
            className="tvx-full-width"
            saveButton={<Button height="small">Save as filter</Button>}
          />
        </Card>
        <Table
          aria-label="Devices with filters above"
          animate
          columns={columns}
          data={fewDevices}
          initialFilters={[{ id: 'name', value: 'switch' }]}
        />
      </TableStateContext>
    </TableHandlersContext>
  );
}

/**
 * The exclusive choice can't stand beside the others, while the three tags can be combined.
 */
const tags = [
  { value: 'none', label: 'Not set', isExclusive: true },
  ...['Night shift', 'Core', 'Guests'].map((tag) => ({ value: tag, label: tag })),
];

function OpenFilter() {
  // An array even for a single tag, since several can be chosen. The type is unknown, so whatever
  // the filter hands back is stored as it comes.
  const [chosen, setChosen] = useState<unknown>(['Core']);
  return (
    <Card p="sm" style={{ maxWidth: 260 }}>
      <EnumFilter
        id="tags"
        title="Tags"
        value={chosen}
        onChange={setChosen}
        choices={tags}
        isMultiple
        withDropDownButton={false}
      />
    </Card>
  );
}

/**
 * Undefined data stands for rows on their way, or failed together with hasFailed, while an empty
 * array is an answer without rows. The word pinter is in no device name, so it filters all 1000
 * away. The last table answers a change of its columns with false, which stands for not saved.
 */
function States() {
  const port = portColumns.slice(0, 2);
  return (
    <div className="gallery-columns">
      <Table aria-label="Loading" columns={port} data={undefined} />
      <Table aria-label="Failed" columns={port} data={undefined} hasFailed onTryAgain={() => {}} />
      <Table aria-label="Empty" columns={port} data={[]} />
      <Table
        aria-label="Filtered"
        columns={columns.slice(0, 1)}
        data={devices}
        initialFilters={[{ id: 'name', value: 'pinter' }]}
      />
      <Table
        aria-label="Drag a column"
        columns={portColumns}
        data={ports}
        onColumnsChange={() => Promise.resolve(false)}
      />
    </div>
  );
}

function OwnWindow() {
  const [isOpen, setOpen] = useState(false);
  // Only an element so far: Devices mounts when the window opens and goes when it closes, so rows
  // removed there are back at the next opening.
  const table = <Devices />;
  return (
    <>
      <Button onClick={() => setOpen(true)}>Open the table in a window</Button>
      {isOpen && (
        <NewWindow
          title="Devices"
          placeholder="Open elsewhere"
          onWindowClosed={() => setOpen(false)}
        >
          {table}
        </NewWindow>
      )}
    </>
  );
}
