import { AllCommunityModule, createGrid, type GridApi, ModuleRegistry } from 'ag-grid-community';
import { COLUMNS, type Figures, makeRows } from './rows';

ModuleRegistry.registerModules([AllCommunityModule]);
const rows = makeRows();
let grid: GridApi<Figures> | undefined;

document.querySelector('#open')?.addEventListener('click', () => {
  grid = createGrid<Figures>(document.querySelector('#area') as HTMLElement, {
    rowData: rows,
    rowHeight: 50,
    // Its rows count as sorted when they stand, not when they have stopped moving.
    animateRows: false,
    rowSelection: { mode: 'multiRow' },
    columnDefs: COLUMNS.map((field, at) => ({
      field,
      width: 130,
      pinned: at === 0 ? 'left' : null,
      filter: 'agTextColumnFilter',
      floatingFilter: true,
      // It filters with each letter, like the application.
      filterParams: { debounceMs: 0 },
    })),
  });
});
document.querySelector('#leave')?.addEventListener('click', () => grid?.destroy());
