/*
 * Puts the application's own table on a page with the same rows and buttons as the ag-grid one.
 * Opening mounts `LargeTable` in a new root and leaving unmounts it, so rows and selection start
 * afresh each time.
 */
import '@/kit/base.css';
import { useEffect, useState } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import type { Column } from '@/kit/table/column';
import { Table } from '@/kit/table/Table';
import { COLUMNS, changeRows, type Figures, makeRows } from './rows';

const first = makeRows();
/**
 * The kinds follow `makeRows`: columns 0, 3, 6 and so on hold texts, the others figures.
 */
const columns = COLUMNS.map(
  (id, at): Column<Figures> => ({
    id,
    title: id,
    value: (row) => row[id],
    // Each row has another text there: as many choices as rows.
    filter: id === 'value3' ? 'choice' : 'text',
    width: 130,
    pinned: at === 0 ? 'left' : undefined,
    isFigure: at % 3 > 0,
  }),
);
let root: Root | undefined;

const button = (id: string) => document.querySelector(`#${id}`);

function LargeTable() {
  const [rows, setRows] = useState(first);
  const [selected, setSelected] = useState<Figures[]>([]);
  // The buttons stand outside React, so their listeners are added by hand. `select` takes the rows
  // of its own render, which is why a change of `rows` aborts the old listeners and adds new ones.
  useEffect(() => {
    const listening = new AbortController();
    const onPress = (id: string, run: () => void) =>
      button(id)?.addEventListener('click', run, { signal: listening.signal });
    onPress('select', () => setSelected(rows));
    onPress('change', () => setRows(changeRows));
    return () => listening.abort();
  }, [rows]);
  return (
    <Table
      aria-label="Figures"
      columns={columns}
      data={rows}
      selected={selected}
      onSelect={setSelected}
    />
  );
}

button('open')?.addEventListener('click', () => {
  root = createRoot(document.querySelector('#area') as HTMLElement);
  root.render(<LargeTable />);
});
button('leave')?.addEventListener('click', () => root?.unmount());
