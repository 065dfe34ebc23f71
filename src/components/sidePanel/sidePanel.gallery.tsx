/*
 * Shows a table of two switches with a panel for the details of a row beside it. The button in a
 * row opens the panel through `useRowPanels`, with the id of the switch as its record. The
 * provider draws the content, and the table reads that id back as `openRow` to mark the row.
 */
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { KeyValueRow, Summary, Value } from '@/kit/rows/KeyValueRow';
import { SvgIcon } from '@/kit/SvgIcon';
import type { Column } from '@/kit/table/column';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { TableWrapper } from '../table/TableWrapper';
import { SidePanelFrame } from './SidePanelFrame';
import { SidePanelProvider } from './SidePanelProvider';
import { useRowPanels } from './useRowPanels';

export const entry: GalleryEntry = {
  name: 'Side panel',
  use: 'For the details of a row while its table stays at hand. For a question or a form: a modal.',
  examples: { 'Beside a table': BesideTable },
  isDrawnOnce: true,
};

interface Switch {
  id: number;
  name: string;
  mac: string;
}

const switches: Switch[] = [
  { id: 1, name: 'Core switch', mac: '94:F1:28:6A:0C:40' },
  { id: 2, name: 'Edge gateway <b>port 2</b>', mac: '94:F1:28:6A:0C:41' },
];

const columns: Column<Switch>[] = [
  { id: 'name', title: 'Name', value: ({ name }) => name },
  {
    id: 'details',
    title: '',
    width: 56,
    pinned: 'right',
    // A component instead of a bare button, since the hook that opens the panel has to be called
    // in one.
    cell: (device) => <ShowDetails device={device} />,
  },
];

function ShowDetails({ device }: { device: Switch }) {
  const panels = useRowPanels();
  return (
    <Button
      type="navigation"
      height="small"
      aria-label={`Details of ${device.name}`}
      onClick={() => panels.open('SWITCH', device.id, <SwitchDetails device={device} />)}
    >
      <SvgIcon iconName="more" />
    </Button>
  );
}

/**
 * Drawn by the provider beside the table, yet still inside its contexts, so the same hook reaches
 * the manager here. `close` gets no id and closes whichever panel is open.
 */
function SwitchDetails({ device }: { device: Switch }) {
  const { close } = useRowPanels();
  return (
    <SidePanelFrame title={device.name} onClose={close}>
      <Card p="md">
        <KeyValueRow>
          <Summary>MAC</Summary>
          <Value>{device.mac}</Value>
        </KeyValueRow>
      </Card>
    </SidePanelFrame>
  );
}

/** The application's frame has the place for the panel around every screen. */
function BesideTable() {
  // The provider puts its children and the panel next to each other without a box of its own, so
  // this flex row sets them side by side. `minWidth: 0` lets the table get narrower than its
  // content when the panel takes room.
  return (
    <div style={{ position: 'relative', display: 'flex', height: 320, overflow: 'hidden' }}>
      <SidePanelProvider>
        <div style={{ flex: 1, minWidth: 0 }}>
          <Switches />
        </div>
      </SidePanelProvider>
    </div>
  );
}

/**
 * Has to stand inside the provider: called in `BesideTable`, the hook would look for a manager
 * above it.
 */
function Switches() {
  return (
    <TableWrapper
      aria-label="Switches"
      columns={columns}
      data={switches}
      openRow={useRowPanels().openRow}
    />
  );
}
