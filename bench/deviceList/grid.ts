import { AllCommunityModule, createGrid, type GridApi, ModuleRegistry } from 'ag-grid-community';
import './grid.css';

interface DeviceText {
  name: string;
  kind: string;
  status: string;
  since: string;
  address: string;
  location: string;
}

declare global {
  /** Set by the measurement before it presses "Devices". */
  var devices: DeviceText[];
}

ModuleRegistry.registerModules([AllCommunityModule]);
const area = document.querySelector('#area') as HTMLElement;
const icon = document.querySelector('template')?.content as DocumentFragment;
let grid: GridApi<DeviceText> | undefined;

function text(tag: string, content: string): HTMLElement {
  const element = document.createElement(tag);
  element.textContent = content;
  return element;
}

function box(className: string, ...parts: Node[]): HTMLElement {
  const element = text('div', '');
  element.className = className;
  element.append(...parts);
  return element;
}

/** The cells hold what the application's do: an icon, a name over the kind of device, a badge. */
document.querySelector('#open')?.addEventListener('click', () => {
  grid = createGrid(area, {
    rowData: globalThis.devices,
    rowHeight: 51,
    // Its rows count as sorted when they stand, not when they have stopped moving.
    animateRows: false,
    rowSelection: { mode: 'multiRow' },
    columnDefs: [
      {
        field: 'name',
        headerName: 'Device',
        flex: 1.7,
        initialSort: 'asc',
        cellRenderer: ({ data }: { data: DeviceText }) =>
          box(
            'cell',
            icon.cloneNode(true),
            box('lines', text('b', data.name), text('small', data.kind)),
          ),
      },
      {
        field: 'status',
        headerName: 'Status',
        width: 164,
        cellRenderer: ({ data }: { data: DeviceText }) =>
          box('cell', text('mark', data.status), text('small', data.since)),
      },
      { field: 'address', headerName: 'IP address', width: 128 },
      { field: 'location', headerName: 'Location', flex: 1.3 },
    ],
  });
});
document.querySelector('#leave')?.addEventListener('click', () => grid?.destroy());
