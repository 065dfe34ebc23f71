/*
 * Puts ag-grid on a page whose buttons open it, select its rows, change them and take it away. The
 * buttons share `rows` and `grid`: a change builds on the rows of the one before, and the optional
 * calls do nothing until the grid has been opened.
 */
import { AllCommunityModule, createGrid, type GridApi, ModuleRegistry } from 'ag-grid-community';
import { COLUMNS, changeRows, type Figures, makeRows } from './rows';

ModuleRegistry.registerModules([AllCommunityModule]);
const first = makeRows();
let rows = first;
let grid: GridApi<Figures> | undefined;

document.querySelector('#open')?.addEventListener('click', () => {
  // Drops the changes of the round before.
  rows = first;
  grid = createGrid<Figures>(document.querySelector('#area') as HTMLElement, {
    rowData: rows,
    // With an id per row the grid matches new data to the rows it has, so the selection outlasts a
    // change.
    getRowId: ({ data }) => String(data.id),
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
document.querySelector('#select')?.addEventListener('click', () => grid?.selectAll());
document.querySelector('#change')?.addEventListener('click', () => {
  rows = changeRows(rows);
  grid?.setGridOption('rowData', rows);
});
document.querySelector('#leave')?.addEventListener('click', () => grid?.destroy());
